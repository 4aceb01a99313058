/*
 * Connects the forms for a forgotten password and a forgotten username, and the check-email
 * screens that follow them, to navigation and translations. Both forms take their common texts
 * from one hook and add their own. When the shared form reports success, the view opens the
 * matching check-email screen, and closing that screen returns to the first screen of the stack.
 */
import { CheckEmail, ForgotPassword, SignInForgotUsername } from '@frontend/security-mobile';
import { useStackNavigation } from '../../../base/navigation';
import { useTranslation } from '../texts';

/** The texts that both forms have, below their own beginnings. */
function useFormTexts(prefix: 'SIGN_IN.RESET_PASSWORD_FLOW' | 'SIGN_IN_FORGOT_USERNAME') {
  // Each key is put together from the prefix, so `SIGN_IN_FORGOT_USERNAME` gives
  // `SIGN_IN_FORGOT_USERNAME.TITLE`. A suffix used here must therefore exist under both prefixes
  // in each language, or one of the two forms lacks a text.
  const { t } = useTranslation();
  return {
    title: t(`${prefix}.TITLE`),
    text: t(`${prefix}.TEXT`),
    emailLabel: t(`${prefix}.EMAIL_LABEL`),
    errors: {
      invalidEmailText: t(`${prefix}.INVALID_EMAIL_TEXT`),
      tooManyRequestsText: t(`${prefix}.TOO_MANY_REQUESTS_TEXT`),
      apiErrorText: t(`${prefix}.API_ERROR_TEXT`),
    },
  };
}

/**
 * Success replaces the form, so going back from the check-email screen doesn't show the filled-in
 * form again.
 */
export function SignInForgotPasswordView() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'SignInRouter'>();
  const formTexts = useFormTexts('SIGN_IN.RESET_PASSWORD_FLOW');
  return (
    <ForgotPassword
      onPressBack={navigation.goBack}
      onSignInForgotPasswordSuccess={() => navigation.replace('SignInForgotPasswordSuccess')}
      translations={{
        ...formTexts,
        forgotEmail: t('SIGN_IN.RESET_PASSWORD_FLOW.FORGOT_EMAIL'),
        contactSupport: t('SIGN_IN.RESET_PASSWORD_FLOW.CONTACT_SUPPORT'),
        buttonText: t('SIGN_IN.RESET_PASSWORD_FLOW.BUTTON_TEXT'),
      }}
    />
  );
}

/**
 * `popToTop` drops all screens above the first one of the stack, whichever of them led to the
 * recovery.
 */
export function SignInForgotPasswordSuccessView() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'SignInRouter'>();
  return (
    <CheckEmail
      onClose={() => navigation.popToTop()}
      translations={{
        title: t('SIGN_IN.CHECK_EMAIL.TITLE'),
        subtitle: t('SIGN_IN.CHECK_EMAIL.SUBTITLE'),
        notification: t('SIGN_IN.CHECK_EMAIL.NOTIFICATION'),
        buttonText: t('SIGN_IN.CHECK_EMAIL.BUTTON_TEXT'),
      }}
    />
  );
}

/**
 * Unlike the password form, this one stays in the stack below its success screen, because
 * `navigate` adds a screen where `replace` swaps it. Going back from there returns to the form.
 */
export function SignInForgotUsernameView() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'SignInRouter'>();
  const formTexts = useFormTexts('SIGN_IN_FORGOT_USERNAME');
  return (
    <SignInForgotUsername
      onHandleForgotUsernameSuccess={() => navigation.navigate('SignInForgotUsernameSuccess')}
      onPressBack={navigation.goBack}
      translations={{
        ...formTexts,
        forgotEmailText: t('SIGN_IN_FORGOT_USERNAME.FORGOT_EMAIL_TEXT'),
        sendEmailButtonText: t('SIGN_IN_FORGOT_USERNAME.SEND_EMAIL_BUTTON_TEXT'),
      }}
    />
  );
}

/**
 * Uses the same `CheckEmail` component as the password recovery, but passes no `notification`
 * text. Closing with `popToTop` also removes the form that is still below this screen.
 */
export function SignInForgotUsernameSuccessView() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'SignInRouter'>();
  return (
    <CheckEmail
      onClose={() => navigation.popToTop()}
      translations={{
        title: t('SIGN_IN_FORGOT_USERNAME_SUCCESS.TITLE'),
        subtitle: t('SIGN_IN_FORGOT_USERNAME_SUCCESS.TEXT'),
        buttonText: t('SIGN_IN_FORGOT_USERNAME_SUCCESS.OPEN_EMAIL_APP_BUTTON_TEXT'),
      }}
    />
  );
}
