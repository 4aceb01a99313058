import type { ReactNode } from 'react';
import type { OneFundingDepComponents, PaymentProviderHooks } from '../../core/kit';
import type { FundingSDKAddress } from '../../core/types';
import type { encodeDepositRequest } from '../../operations';

/** A place of the host to which a flow may send the customer. */
export type ExitPoint =
  /** Tells the fate of a transfer that was not seen to end. */
  | { type: 'unsettledWithdrawal' }
  | { type: 'unsettledDeposit' }
  | { type: 'supportArticle'; articleId: string }
  | { type: 'externalUrl'; url: string }
  | { type: 'support' }
  | { type: 'twoFactorSetup' }
  // These end the flow.
  | { type: 'transactions'; transactionId?: string }
  | { type: 'trade'; tradeType: 'convert' }
  /** Paid with what has just arrived in the balance of `paidIn`. */
  | { type: 'trade'; tradeType: 'buy'; asset?: string; paidIn: string }
  | { type: 'markets' };

export interface FundingNotification {
  tone?: 'neutral' | 'positive' | 'negative' | 'warning' | 'info';
  text: string;
  /** `true` takes the tone's own icon. */
  icon?: boolean;
  onPress?: () => void;
}

export interface OneFundingDepHooks extends PaymentProviderHooks {
  /** The callback must keep its identity. */
  useFocusEffect: (effect: () => undefined | (() => void)) => void;
  useNavigateToExitPoint: () => (exitPoint: ExitPoint) => void;
  /** False while nothing but time keeps the customer from it. */
  useMayTradeToday: () => boolean;
  useNavigateToDeposit: () => { isEnabled: boolean; handleNavigateToDeposit: () => void };
  useNotification: () => (notification: FundingNotification) => void;
  useCopyToClipboard: () => {
    isCopied: boolean;
    handleCopyToClipboard: (value?: string) => Promise<void>;
  };
  useShareAddress: () => (
    asset: { name?: string } | undefined,
    address: { address?: string; tag?: string; memo?: string },
  ) => Promise<void>;
  /** For a customer who has chosen none. */
  useSelectedCryptoDepositAddress: () => FundingSDKAddress | undefined;
  useEncodeDepositRequestMutation: () => {
    mutateAsync: (
      request: Parameters<typeof encodeDepositRequest>[0],
    ) => ReturnType<typeof encodeDepositRequest>;
    isPending: boolean;
  };
  usePlaid: () => {
    createPlaidTokenParams: { android_package_name?: string };
    /** Rejects with `ERROR_THIRD_PARTY_FLOW_CLOSED_BY_USER` where the customer leaves. */
    openPlaidAndGetPublicToken: (linkToken: string) => Promise<string>;
  };
  /** The fraud checks hear of what was gathered only where it is submitted. */
  useTelemetricsPartial: () => {
    updateTelemetricsConfig: (flow: 'transaction' | 'payment_method_link') => void;
    submitTelemetrics: () => void;
  };
  /** Where an issuer's 3-D Secure page leads at the end; may be empty. */
  useWorldPay: () => { challengeReturnURL: string };
  /** What the host has to say of a withdrawal before it is sent; amounts include the fee. */
  useWithdrawalGuard: (withdrawal: { asset?: string; amount?: string }) => {
    /** The withdrawal waits for it. */
    isChecking: boolean;
    notice: ReactNode;
    /** False where the customer thinks better of it. */
    ask: () => Promise<boolean>;
  };
  /** The way to a further verification, where one would raise the limits. */
  useGetHigherLimits: () => (() => void) | undefined;
}

export interface OneFundingConfig {
  formatFiatWithCurrencyCode?: boolean;
  isShowCryptoDepositInstructions?: boolean;
  isShowAutoEarnAssetDisclaimer?: boolean;
  /** Only the sister pay app gives it: with it, the limits of its card are listed too. */
  bixoConfig?: { methodNames: { singleCardTransaction: string; cardTransactionsDaily: string } };
}

/** What the host lends to the flows. */
export interface OneFundingDeps {
  components: OneFundingDepComponents;
  hooks: OneFundingDepHooks;
  config: OneFundingConfig;
}
