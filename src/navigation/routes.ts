import type { NavigatorScreenParams } from '@react-navigation/native';
import type { SignInRouterParamList } from '../signIn/routes';

export type HomeTabsParamList = {
  Home: undefined;
  Portfolio: undefined;
};

/** Every route of the root stack with its parameters. */
export type RootParamList = {
  HomeTabs: NavigatorScreenParams<HomeTabsParamList> | undefined;
  SignInRouter: NavigatorScreenParams<SignInRouterParamList> | undefined;
  Account: undefined;
  SignOutSheet: undefined;
  Language: undefined;
  /** `language` is the locale that the customer has just chosen. */
  LanguageDisclaimerSheet: { language: string };
};

export type InfoPopoverPanelParams = {
  title?: string;
  description: string;
  /** The button shows only when both are given. */
  learnMoreText?: string;
  onLearnMore?: () => void;
};

/** Routes that the shell leads to and other features bring. See `useOptionalRoute`. */
export type OptionalParamList = {
  InfoPopoverPanel: InfoPopoverPanelParams;
  Notifications: undefined;
  /** The assistant's chat, which starts with `message` when there is one. */
  Orvax: { message: string } | undefined;
  Trade: { tradeType: 'buy' | 'sell' };
};
