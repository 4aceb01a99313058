/*
 * Connects the ready-made device approval screens to this app's navigation, texts and sign-in
 * handlers. Approval ends in the same success handling as the sign-in form, followed by the
 * passkey promotion. Closing it leads to an exit sheet first, and an expired link leads to a
 * screen of its own.
 */
import {
  ExitSignInBottomSheet,
  SignInVerifyDevice,
  useSignInVerifyDevice,
  VerifyDeviceLinkExpired,
} from '@frontend/security-mobile';
import { useStackNavigation } from '../../base/navigation';
import { promotePasskeyAfterDeviceApproval } from './promotePasskey';
import { REFUSAL_TEXTS } from './refusalTexts';
import { useTranslation } from './texts';
import { useHandleSignInSuccess } from './useHandleSignInSuccess';
import { useRequirePendingSignIn } from './useRequirePendingSignIn';
import { useSignInErrorHandler } from './useSignInErrorHandler';

/**
 * Shared by the optional and the mandatory route, which differ in nothing but this flag.
 */
function DeviceApproval({ isMandatory }: { isMandatory: boolean }) {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'SignInRouter'>();
  const handleSignInSuccess = useHandleSignInSuccess();
  const handleSignInError = useSignInErrorHandler();
  // The token stands for the sign-in that waits for approval; the hook is told only whether there
  // is one.
  useRequirePendingSignIn(Boolean(useSignInVerifyDevice().mintingCheckToken));
  return (
    <SignInVerifyDevice
      isMandatoryDeviceApproval={isMandatory}
      onHandleLinkExpired={() => navigation.replace('VerifyDeviceLinkExpired')}
      onHandleSignInError={(error, credentials) => {
        const { username } = credentials;
        const reason = handleSignInError(
          { error, type: 'username_password', username },
          credentials,
        );
        // The text goes back to SignInVerifyDevice as the callback's result. Without a reason the
        // result is undefined.
        return reason && t(REFUSAL_TEXTS[reason]);
      }}
      onHandleVerifyDeviceSuccess={() =>
        handleSignInSuccess().then(promotePasskeyAfterDeviceApproval)
      }
      onPressClose={() => navigation.navigate('SignInVerifyDeviceExit')}
      onPressSignInAgain={() => navigation.popTo('SignIn', undefined, { merge: true })}
    />
  );
}

export const SignInVerifyDeviceView = () => <DeviceApproval isMandatory={false} />;
export const SignInMandatoryVerifyDeviceView = () => <DeviceApproval isMandatory />;

export function SignInVerifyDeviceExitPanelView() {
  const navigation = useStackNavigation<'SignInRouter'>();
  const { setSignInVerifyDeviceContext } = useSignInVerifyDevice();
  const leave = () => {
    // Drops the waiting sign-in before leaving, so that its context does not outlive the flow.
    setSignInVerifyDeviceContext(null);
    // Replaces the history instead of adding to it, so going back from Home cannot return to the
    // approval.
    navigation.reset({ index: 0, routes: [{ name: 'HomeTabs', params: { screen: 'Home' } }] });
  };
  return <ExitSignInBottomSheet onPressCancel={navigation.goBack} onPressExit={leave} />;
}

/**
 * Closing goes to the home tabs, while the button returns to the existing sign-in screen, keeping
 * its params through `merge`.
 */
export function VerifyDeviceLinkExpiredView() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'SignInRouter'>();
  return (
    <VerifyDeviceLinkExpired
      onPressBackToSignIn={() => navigation.popTo('SignIn', undefined, { merge: true })}
      onPressClose={() => navigation.popTo('HomeTabs')}
      translations={{
        title: t('VERIFY_DEVICE_LINK_EXPIRED.TITLE'),
        text: t('VERIFY_DEVICE_LINK_EXPIRED.TEXT'),
        backToSignInButtonText: t('VERIFY_DEVICE_LINK_EXPIRED.BACK_TO_SIGN_IN_BUTTON_TEXT'),
      }}
    />
  );
}
