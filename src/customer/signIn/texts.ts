/*
 * Holds the English wording for signing in and out and hands out the functions that read it.
 * defineTexts takes the table together with tfaTexts from the security package, so the same t also
 * answers for keys that the table lacks, such as TFA.OTHER_2FA_OPTIONS.TITLE. Components get their
 * t from useTranslation, while tellUnheardSignOut, which is no component and can't use a hook,
 * calls the exported t. Screens refer to a text by its key alone, so a wording can change here
 * without touching them, but a renamed key has to change wherever it is asked for.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { tfaTexts } from '@frontend/security-mobile';

/**
 * Some wordings have to stay true for several causes at once. Both texts about a sent e-mail begin
 * with "If this address has an account", because a plain "we've sent it" would tell anyone who
 * types an address whether it belongs to a customer. WRONG_CREDENTIALS likewise doesn't say which
 * of the two entries was wrong. The invalid link's subtitle covers a link that expired, one
 * already used and a check that failed, so it must not name just one of them. In FINRA_DISCLAIMER
 * the numbered tags 0, 1 and 2 mark three separate parts, and a new wording has to keep all three
 * pairs.
 */
export const signInTexts = defineTexts(
  {
    'SESSION_BLOCKED.CONTACT_SUPPORT_BUTTON_TEXT': 'Contact support',
    'SESSION_BLOCKED.HEADING': 'We’ve locked your account',
    'SESSION_BLOCKED.TEXT':
      'To protect it, nobody can sign in for now. Our support team will help you get back in.',
    'SESSION_BLOCKED.TITLE': 'Sign-in blocked',
    'SESSION_ENDED.BODY': 'Sign in again to see your account.',
    'SESSION_ENDED.TITLE': 'Your session has ended',
    'SIGN_IN.CHECK_EMAIL.BUTTON_TEXT': 'Open e-mail app',
    'SIGN_IN.CHECK_EMAIL.NOTIFICATION':
      'Nothing there after a few minutes? Look in your spam folder.',
    'SIGN_IN.CHECK_EMAIL.SUBTITLE':
      'If this address has an account, we’ve sent it a link to choose a new password.',
    'SIGN_IN.CHECK_EMAIL.TITLE': 'Check your e-mail',
    'SIGN_IN.CREATE_NEW_PASSWORD_INVALID_LINK.BUTTON_TEXT': 'Get a new link',
    'SIGN_IN.CREATE_NEW_PASSWORD_INVALID_LINK.SUBTITLE':
      'It has expired or was already used, or we couldn’t check it just now. If you’ve just chosen a new password with it, sign in with that one.',
    'SIGN_IN.CREATE_NEW_PASSWORD_INVALID_LINK.TITLE': 'This link didn’t work',
    'SIGN_IN.CREATE_NEW_PASSWORD_SUCCESS.BUTTON_TEXT': 'Sign in',
    'SIGN_IN.CREATE_NEW_PASSWORD_SUCCESS.SUBTITLE':
      'Use the new one from now on, on all your devices.',
    'SIGN_IN.CREATE_NEW_PASSWORD_SUCCESS.TITLE': 'Your password is changed',
    'SIGN_IN.ENTER_ACTIVATION_CODE': 'Enter the code',
    'SIGN_IN.ERRORS.PASSWORD_MISSING': 'Enter your password.',
    'SIGN_IN.ERRORS.TOO_MANY_REQUESTS': 'Too many attempts. Wait a few minutes, then try again.',
    'SIGN_IN.ERRORS.UNAVAILABLE':
      'Vorlan isn’t answering. Check your connection, then try again in a moment.',
    'SIGN_IN.ERRORS.CLOSED_ACCOUNT':
      'This account has been closed. Contact support if you need its records.',
    'SIGN_IN.ERRORS.UNCONFIRMED_ACCOUNT':
      'Your account isn’t active yet. Open the link in the e-mail we sent you when you signed up.',
    'SIGN_IN.ERRORS.UNKNOWN': 'We couldn’t sign you in. Please try again.',
    'SIGN_IN.ERRORS.USERNAME_MISSING': 'Enter your e-mail or username.',
    'SIGN_IN.ERRORS.WRONG_CREDENTIALS':
      'These don’t match an account. Check your e-mail and your password.',
    'SIGN_IN.FINRA_DISCLAIMER':
      'Stocks are offered by a member of <0>FINRA</0> and <1>SIPC</1>. Crypto assets have no SIPC protection. <2>Read the disclosures</2>.',
    'SIGN_IN.FORGOT_PASSWORD': 'Forgot your password?',
    'SIGN_IN.FORGOT_USERNAME': 'Forgot your username?',
    'SIGN_IN.PASSWORD_LABEL': 'Password',
    'SIGN_IN.RESET_PASSWORD_FLOW.API_ERROR_TEXT':
      'We couldn’t send the e-mail. Check your connection, then try again.',
    'SIGN_IN.RESET_PASSWORD_FLOW.BUTTON_TEXT': 'Send link',
    'SIGN_IN.RESET_PASSWORD_FLOW.CONTACT_SUPPORT': 'Contact support',
    'SIGN_IN.RESET_PASSWORD_FLOW.EMAIL_LABEL': 'E-mail',
    'SIGN_IN.RESET_PASSWORD_FLOW.FORGOT_EMAIL': 'Forgot your e-mail?',
    'SIGN_IN.RESET_PASSWORD_FLOW.INVALID_EMAIL_TEXT': 'Enter an address such as name@example.com.',
    'SIGN_IN.RESET_PASSWORD_FLOW.TEXT':
      'Enter your account’s e-mail address, and we’ll send you a link.',
    'SIGN_IN.RESET_PASSWORD_FLOW.TITLE': 'Reset your password',
    'SIGN_IN.RESET_PASSWORD_FLOW.TOO_MANY_REQUESTS_TEXT':
      'Too many requests. Wait a few minutes, then try again.',
    'SIGN_IN.SAVED_ACCOUNTS': 'Saved accounts',
    'SIGN_IN.SUBMIT': 'Sign in',
    'SIGN_IN.TEXT': 'Sign in to see your portfolio.',
    'SIGN_IN.TITLE': 'Welcome back',
    'SIGN_IN.USERNAME_LABEL': 'E-mail or username',
    'SIGN_IN_FORGOT_USERNAME.API_ERROR_TEXT':
      'We couldn’t send the e-mail. Check your connection, then try again.',
    'SIGN_IN_FORGOT_USERNAME.EMAIL_LABEL': 'E-mail',
    'SIGN_IN_FORGOT_USERNAME.FORGOT_EMAIL_TEXT': 'Forgot your e-mail? Contact support',
    'SIGN_IN_FORGOT_USERNAME.INVALID_EMAIL_TEXT': 'Enter an address such as name@example.com.',
    'SIGN_IN_FORGOT_USERNAME.SEND_EMAIL_BUTTON_TEXT': 'Send e-mail',
    'SIGN_IN_FORGOT_USERNAME.TEXT':
      'Enter your account’s e-mail address, and we’ll send your username there.',
    'SIGN_IN_FORGOT_USERNAME.TITLE': 'Find your username',
    'SIGN_IN_FORGOT_USERNAME.TOO_MANY_REQUESTS_TEXT':
      'Too many requests. Wait a few minutes, then try again.',
    'SIGN_IN_FORGOT_USERNAME_SUCCESS.OPEN_EMAIL_APP_BUTTON_TEXT': 'Open e-mail app',
    'SIGN_IN_FORGOT_USERNAME_SUCCESS.TEXT':
      'If this address has an account, we’ve sent it your username.',
    'SIGN_IN_FORGOT_USERNAME_SUCCESS.TITLE': 'Check your e-mail',
    'SIGN_IN_SHARED_SESSION_AVAILABLE.CONTINUE_BUTTON_TEXT': 'Continue',
    'SIGN_IN_SHARED_SESSION_AVAILABLE.TEXT':
      'When you sign in here, the other Vorlan apps on this phone can use the same sign-in.',
    'SIGN_IN_SHARED_SESSION_AVAILABLE.TITLE': 'One sign-in for all Vorlan apps',
    'SIGN_OUT_BOTTOM_SHEET_SESSION_SHARING.BODY':
      'The Vorlan apps on this phone share one sign-in, so you’ll be signed out of each of them.',
    'SIGN_OUT_BOTTOM_SHEET_SESSION_SHARING.SIGN_OUT_BTN': 'Sign out',
    'SIGN_OUT_BOTTOM_SHEET_SESSION_SHARING.TITLE': 'Sign out of all Vorlan apps?',
    'SIGN_OUT_SHEET.BODY': 'To see your account, you’ll have to sign in again.',
    'SIGN_OUT_SHEET.CONFIRM': 'Sign out',
    'SIGN_OUT_SHEET.TITLE': 'Sign out?',
    'SIGN_OUT_UNHEARD.TEXT':
      'You’ve left this device, but Vorlan didn’t answer. Your session soon ends by itself.',
    'SIGN_OUT_UNHEARD.TITLE': 'You may still be signed in elsewhere',
    'VERIFY_DEVICE_LINK_EXPIRED.BACK_TO_SIGN_IN_BUTTON_TEXT': 'Back to sign-in',
    'VERIFY_DEVICE_LINK_EXPIRED.TEXT':
      'This device wasn’t approved in time. Sign in again, and we’ll send you a new link.',
    'VERIFY_DEVICE_LINK_EXPIRED.TITLE': 'The link has expired',
  },
  tfaTexts,
);

/**
 * These are taken off signInTexts so that other modules can import them by name. For example,
 * t('SIGN_OUT_SHEET.TITLE') asks for the text that reads "Sign out?" in the table. Call t at the
 * moment the text is shown, as tellUnheardSignOut does inside its function: a constant filled
 * while a module loads would keep the wording of that moment. A table that lives outside a
 * component should therefore hold keys, the way SignInTfaScreen passes an entry of REFUSAL_TEXTS
 * to t only when it renders.
 */
export const { t, useTranslation, Trans, hasText } = signInTexts;
