import type { IdentityProvider, TfaMethodType } from '@frontend/security-mobile';

export interface SignInParams {
  /** Called once the customer is in. */
  onSuccessfulLogin?: () => void;
}

export interface SignInTfaParams extends SignInParams {
  tfaMethod: TfaMethodType;
  tfaMethodId: string;
  noClose?: boolean;
}

/** The screens of the sign-in stack with their parameters. */
export type SignInRouterParamList = {
  SignIn: SignInParams | undefined;
  SignInTfa: SignInTfaParams;
  SignInTfaChangeMethodPanel: SignInTfaParams;
  SignInVerifyDevice: SignInParams | undefined;
  SignInMandatoryVerifyDevice: SignInParams | undefined;
  SignInVerifyDeviceExit: undefined;
  VerifyDeviceLinkExpired: undefined;
  SignInForgotPassword: undefined;
  SignInForgotPasswordSuccess: undefined;
  SignInForgotUsername: undefined;
  SignInForgotUsernameSuccess: undefined;
  /** `key` is the code in the link of the e-mail. */
  CreateNewPasswordLoading: { key: string };
  CreateNewPassword: { key: string };
  CreateNewPasswordMasterKey: undefined;
  CreateNewPasswordInvalidLink: undefined;
  CreateNewPasswordSuccess: undefined;
  SignInSharedSessionAvailable: undefined;
  SignInAccountAlreadyExists: { provider: IdentityProvider };
  SessionBlocked: undefined;
};

/** Screens that other features bring: ask `hasRoute` before leading to one of them. */
export type NeighbourParamList = {
  AccountCreation: { screen: string; params?: object } | undefined;
  CreatePasscode: { viaSignIn: boolean; viaSignUp: boolean; onPasscodeCreated?: () => void };
};
