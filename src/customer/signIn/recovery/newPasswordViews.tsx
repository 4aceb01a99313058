/*
 * Leads a customer who opened a password reset link from the check of that link to a new password.
 * The loading view checks the key from its route and then resets the stack, either to the form or
 * to the invalid-link screen. The form and the master key screen share their outcomes, which reset
 * the stack again. Because of these resets, a step that is over can't be reached by going back.
 */
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  CreateNewPassword,
  CreateNewPasswordInvalidLink,
  CreateNewPasswordLoading,
  CreateNewPasswordMasterKey,
  CreateNewPasswordSuccess,
  SignOutBeforeReset,
} from '@frontend/security-mobile';
import { useSelector } from 'react-redux';
import { useRouteParams, useStackNavigation } from '../../../base/navigation';
import { useTranslation } from '../texts';
import { useSignOutAndLeave } from '../useSignOut';

/**
 * Shows one of two things on the same route. A signed-in customer is first asked to sign out; once
 * the selector reports that nobody is signed in, the view renders again and the check of the link
 * starts with the same `key`.
 */
export function CreateNewPasswordLoadingView() {
  const navigation = useStackNavigation<'SignInRouter'>();
  const { key } = useRouteParams<'CreateNewPasswordLoading'>();
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  // Called before the branch below because React needs hooks to run in the same order on each
  // render, also when nobody is signed in.
  const { signOut, isLoggingOut } = useSignOutAndLeave({ shouldStay: true });

  // Checking the link opens a new session, which would silently replace the customer's.
  if (isAuthenticated) {
    return (
      <SignOutBeforeReset
        isSigningOut={isLoggingOut}
        onClose={() => navigation.popTo('HomeTabs')}
        onSignOut={signOut}
      />
    );
  }
  // On success the checked `key` travels on as a param of the next route, since the reset discards
  // this one. Both resets leave a single route, so going back can't start the check a second time.
  return (
    <CreateNewPasswordLoading
      code={key}
      onError={() => navigation.reset({ routes: [{ name: 'CreateNewPasswordInvalidLink' }] })}
      onSuccess={() =>
        navigation.reset({ routes: [{ name: 'CreateNewPassword', params: { key } }] })
      }
    />
  );
}

/** Either way the link is used up, so there is no form to go back to. */
function useResetOutcomes() {
  const navigation = useStackNavigation<'SignInRouter'>();
  return {
    onPressCreateNewPasswordSuccess: () =>
      navigation.reset({ routes: [{ name: 'CreateNewPasswordSuccess' }] }),
    onInvalidLink: () => navigation.reset({ routes: [{ name: 'CreateNewPasswordInvalidLink' }] }),
  };
}

/**
 * The master key screen is opened on top with `navigate`, so its back button finds this form still
 * there.
 */
export function CreateNewPasswordView() {
  const navigation = useStackNavigation<'SignInRouter'>();
  const outcomes = useResetOutcomes();
  return (
    <CreateNewPassword
      {...outcomes}
      onClose={() => navigation.popTo('HomeTabs')}
      onCreateNewPasswordMasterKey={() => navigation.navigate('CreateNewPasswordMasterKey')}
    />
  );
}

/**
 * Takes the same outcomes as the form below it. Their reset clears both screens at once, where a
 * `replace` would leave the form behind.
 */
export function CreateNewPasswordMasterKeyView() {
  const navigation = useStackNavigation<'SignInRouter'>();
  const outcomes = useResetOutcomes();
  return <CreateNewPasswordMasterKey {...outcomes} onPressBack={navigation.goBack} />;
}

/**
 * Closing names `HomeTabs` instead of going back, because the reset that opened this screen left
 * no route below it in its stack. Asking for a new link replaces this screen with the request
 * form.
 */
export function CreateNewPasswordInvalidLinkView() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'SignInRouter'>();
  return (
    <CreateNewPasswordInvalidLink
      onClose={() => navigation.popTo('HomeTabs')}
      onForgetPasswordPress={() => navigation.replace('SignInForgotPassword')}
      translations={{
        title: t('SIGN_IN.CREATE_NEW_PASSWORD_INVALID_LINK.TITLE'),
        subtitle: t('SIGN_IN.CREATE_NEW_PASSWORD_INVALID_LINK.SUBTITLE'),
        buttonText: t('SIGN_IN.CREATE_NEW_PASSWORD_INVALID_LINK.BUTTON_TEXT'),
      }}
    />
  );
}

/**
 * Setting the password ends here without opening the app's account screens: the customer goes on
 * to the sign-in form, which replaces this screen, or closes it for the home tabs.
 */
export function CreateNewPasswordSuccessView() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'SignInRouter'>();
  return (
    <CreateNewPasswordSuccess
      onClose={() => navigation.popTo('HomeTabs')}
      onPressSignIn={() => navigation.replace('SignIn')}
      translations={{
        title: t('SIGN_IN.CREATE_NEW_PASSWORD_SUCCESS.TITLE'),
        subtitle: t('SIGN_IN.CREATE_NEW_PASSWORD_SUCCESS.SUBTITLE'),
        buttonText: t('SIGN_IN.CREATE_NEW_PASSWORD_SUCCESS.BUTTON_TEXT'),
      }}
    />
  );
}
