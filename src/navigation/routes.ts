import type { NavigatorScreenParams } from '@react-navigation/native';

export type HomeTabsParamList = {
  Home: undefined;
  Portfolio: undefined;
};

export type SignInParams = {
  /** Called once the customer is in. */
  onSuccessfulLogin?: () => void;
};

export type SignInRouterParamList = {
  SignIn: SignInParams | undefined;
  SignInTfa: (SignInParams & { tfaMethod?: string; tfaMethodId?: string }) | undefined;
};

/** Every route of the root stack with its parameters. */
export type RootParamList = {
  HomeTabs: NavigatorScreenParams<HomeTabsParamList> | undefined;
  SignInRouter: NavigatorScreenParams<SignInRouterParamList> | undefined;
  Account: undefined;
};
