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
};
