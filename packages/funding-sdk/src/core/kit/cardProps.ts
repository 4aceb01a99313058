import type { WorldPayErrorType } from '../constants/worldPay';

/** The card vault's form. The card's number never leaves it. */
export interface CreditCardPciVaultIframeProps {
  /** Opens the form, for some minutes. Until it is there, the fields' places are kept. */
  auth: string | undefined;
  onIframeLoaded: () => void;
  /** What is typed has changed: an earlier token no longer stands for it. */
  onVaultTokenFetching: () => void;
  onVaultTokenReady: (vaultToken: string) => void;
  onError: (errorType: WorldPayErrorType, detail?: unknown) => void;
}

/** The page on which a card's issuer asks the customer for 3-D Secure. */
export interface CardIssuerPageProps {
  url: string;
  title?: string;
  /** The page may be anybody's: what it says proves nothing by itself. */
  onMessage?: (event: { nativeEvent: { data: string } }) => void;
  onError?: () => void;
  /** Browsers don't tell where a foreign page goes. */
  onNavigationStateChange?: (state: { url: string }) => void;
  scrollEnabled?: boolean;
}
