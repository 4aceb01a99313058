import type { ComponentType } from 'react';
import {
  SignInMandatoryVerifyDeviceView,
  SignInVerifyDeviceExitPanelView,
  SignInVerifyDeviceView,
  VerifyDeviceLinkExpiredView,
} from './deviceApprovalViews';
import {
  SessionBlockedView,
  SignInAccountAlreadyExistsView,
  SignInSharedSessionAvailableBottomSheet,
} from './noticeViews';
import {
  SignInForgotPasswordSuccessView,
  SignInForgotPasswordView,
  SignInForgotUsernameSuccessView,
  SignInForgotUsernameView,
} from './recovery/forgottenViews';
import {
  CreateNewPasswordInvalidLinkView,
  CreateNewPasswordLoadingView,
  CreateNewPasswordMasterKeyView,
  CreateNewPasswordSuccessView,
  CreateNewPasswordView,
} from './recovery/newPasswordViews';
import type { SignInRouterParamList } from './routes';
import { SignInScreen } from './SignInScreen';
import { SignInTfaChangeMethodPanelView } from './twoFactor/SignInTfaChangeMethodPanelView';
import { SignInTfaScreen } from './twoFactor/SignInTfaScreen';

/** The routes of the sign-in stack that show as a sheet over the screen before them. */
export const signInPanels = {
  SignInTfaChangeMethodPanel: SignInTfaChangeMethodPanelView,
  SignInVerifyDeviceExit: SignInVerifyDeviceExitPanelView,
  SignInSharedSessionAvailable: SignInSharedSessionAvailableBottomSheet,
};

/** The screens of the sign-in stack, by the names of their routes. */
export const signInScreens: Record<keyof SignInRouterParamList, ComponentType> = {
  SignIn: SignInScreen,
  SignInTfa: SignInTfaScreen,
  SignInVerifyDevice: SignInVerifyDeviceView,
  SignInMandatoryVerifyDevice: SignInMandatoryVerifyDeviceView,
  VerifyDeviceLinkExpired: VerifyDeviceLinkExpiredView,
  SignInForgotPassword: SignInForgotPasswordView,
  SignInForgotPasswordSuccess: SignInForgotPasswordSuccessView,
  SignInForgotUsername: SignInForgotUsernameView,
  SignInForgotUsernameSuccess: SignInForgotUsernameSuccessView,
  CreateNewPasswordLoading: CreateNewPasswordLoadingView,
  CreateNewPassword: CreateNewPasswordView,
  CreateNewPasswordMasterKey: CreateNewPasswordMasterKeyView,
  CreateNewPasswordInvalidLink: CreateNewPasswordInvalidLinkView,
  CreateNewPasswordSuccess: CreateNewPasswordSuccessView,
  SignInAccountAlreadyExists: SignInAccountAlreadyExistsView,
  SessionBlocked: SessionBlockedView,
  ...signInPanels,
};
