/*
 * Collects the screens of the sign-in area in one object, from route name to component. The views
 * move between each other by these names and don't import one another, so this is where a name
 * meets its component. Changing which component belongs to a route needs an edit here only, while
 * a new name also has to be changed wherever it is navigated to.
 */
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
import { SignInRouter } from './SignInRouter';
import { SignInScreen } from './SignInScreen';
import { SignInSharedSessionView } from './sharedSession';
import { SignOutView } from './signOutSheets';
import { SignInTfaChangeMethodPanelView } from './twoFactor/SignInTfaChangeMethodPanelView';
import { SignInTfaScreen } from './twoFactor/SignInTfaScreen';

/**
 * The keys are the names that the views pass to `navigate`, `replace`, `reset` and `popTo`. For
 * example, `replace('SignInForgotPasswordSuccess')` opens `SignInForgotPasswordSuccessView`. A
 * component's own name may differ from its route, as with `SignOutSheet` and `SignOutView`, so
 * look up the key here before renaming either.
 */
export const screens = {
  SignInRouter,
  SignOutSheet: SignOutView,
  SignInSharedSession: SignInSharedSessionView,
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
  SignInTfaChangeMethodPanel: SignInTfaChangeMethodPanelView,
  SignInVerifyDeviceExit: SignInVerifyDeviceExitPanelView,
  SignInSharedSessionAvailable: SignInSharedSessionAvailableBottomSheet,
};
