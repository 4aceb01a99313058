/**
 * Holds the English texts of the sign-in and second-factor screens. The refusal reasons reach
 * their texts through REFUSAL_TEXTS, so tooManyRequests shows SIGN_IN.ERRORS.TOO_MANY_REQUESTS.
 * The two messages for a missing username or password have no entry there, as they are not refusal
 * reasons. The ending of each TFA.TEXTS key is a method type exactly as the code spells it, apart
 * from masterKey, which the screen puts in itself when the master key is selected. That is why
 * these endings mix snake case and camel case.
 */
export default {
  'SIGN_IN.ERRORS.PASSWORD_MISSING': 'Enter your password.',
  'SIGN_IN.ERRORS.TOO_MANY_REQUESTS': 'Too many attempts. Wait a few minutes, then try again.',
  'SIGN_IN.ERRORS.UNAVAILABLE':
    'Vorlan isn’t answering. Check your connection, then try again in a moment.',
  'SIGN_IN.ERRORS.UNCONFIRMED_ACCOUNT':
    'Your account isn’t active yet. Open the link in the e-mail we sent you when you signed up.',
  'SIGN_IN.ERRORS.UNKNOWN': 'We couldn’t sign you in. Please try again.',
  'SIGN_IN.ERRORS.USERNAME_MISSING': 'Enter your e-mail or username.',
  'SIGN_IN.ERRORS.WRONG_CODE': 'That code isn’t right. Enter the one that shows now.',
  'SIGN_IN.ERRORS.WRONG_CREDENTIALS':
    'These don’t match an account. Check your e-mail and your password.',
  'SIGN_IN.FORGOT_PASSWORD': 'Forgot your password?',
  'SIGN_IN.PASSWORD_LABEL': 'Password',
  'SIGN_IN.SUBMIT': 'Sign in',
  'SIGN_IN.TEXT': 'Sign in to see your portfolio.',
  'SIGN_IN.TITLE': 'Welcome back',
  'SIGN_IN.USERNAME_LABEL': 'E-mail or username',
  'TFA.CODE_LABEL': 'Code',
  'TFA.OTHER_METHOD': 'Use another method',
  'TFA.SUBMIT': 'Continue',
  'TFA.TEXTS.google_auth_hotp': 'Enter the 6-digit code from your authenticator app.',
  'TFA.TEXTS.google_auth_totp': 'Enter the 6-digit code from your authenticator app.',
  'TFA.TEXTS.masterKey': 'Enter your master key.',
  'TFA.TEXTS.password': 'Enter your second password.',
  'TFA.TEXTS.webauthn':
    'This account is protected by a passkey, which this app can’t read yet. Use another method.',
  'TFA.TEXTS.webauthn_passwordless':
    'This account is protected by a passkey, which this app can’t read yet. Use another method.',
  'TFA.TEXTS.yubikey': 'Touch your security key, or type its one-time password.',
  'TFA.TITLE': 'Confirm it’s you',
};
