import type { NavigatorScreenParams } from '@react-navigation/native';
import type { SignInRouterParamList } from '../signIn/routes';

export type HomeTabsParamList = {
  Home: undefined;
  Portfolio: undefined;
};

export type FtueBannerType =
  'ftue-not-verified' | 'ftue-pending-verification' | 'ftue-no-balance' | 'ftue-loss-protection';

/** Every route of the root stack with its parameters. */
export type RootParamList = {
  HomeTabs: NavigatorScreenParams<HomeTabsParamList> | undefined;
  SignInRouter: NavigatorScreenParams<SignInRouterParamList> | undefined;
  Account: undefined;
  SignOutSheet: undefined;
  Language: undefined;
  /** `language` is the locale that the customer has just chosen. */
  LanguageDisclaimerSheet: { language: string };
  FtueFullScreenBanner: { ftueBannerType: FtueBannerType };
  /** `endsAt` is the end of the grace period, in milliseconds since the epoch. */
  GracePeriodNotification: { planName: string; type: 'gracePeriod' | 'clawBack'; endsAt?: number };
  BtcVaultUpsellSheet: undefined;
  MarginCallSheet: undefined;
};

export type InfoPopoverPanelParams = {
  title?: string;
  description: string;
  /** The button shows only when both are given. */
  learnMoreText?: string;
  onLearnMore?: () => void;
};

/** A deposit of one asset, of money by the usual method, or with neither whatever is chosen. */
export type FundingEntry = { assetName?: string; isDefaultFiat?: boolean };

/** Routes that the shell leads to and other features bring. See `useOptionalRoute`. */
export type OptionalParamList = {
  FundingModal: { screen: 'DeeplinkFunding'; params: FundingEntry };
  InfoPopoverPanel: InfoPopoverPanelParams;
  LoanCentre: undefined;
  Notifications: undefined;
  Onboarding: {
    screen: 'KycFlowExecutor';
    params: { flowName: string; screenTransitionEnabled: boolean };
  };
  /** The assistant's chat, which starts with `message` when there is one. */
  Orvax: { message: string } | undefined;
  RewardsHub: undefined;
  Trade: { tradeType: 'buy' | 'sell' };
  VaultIntroScreen: { asset: string };
};
