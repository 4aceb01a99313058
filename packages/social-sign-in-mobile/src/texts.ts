import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const socialSignInEnUSTranslations = {
  'ACCOUNT_ALREADY_EXISTS.SIGN_IN': 'Sign in',
  'ACCOUNT_ALREADY_EXISTS.TEXT':
    'Your {{provider}} address belongs to a Vorlan account. Sign in to that one.',
  'ACCOUNT_ALREADY_EXISTS.TITLE': 'You already have an account',
  'ACCOUNT_CREATION_CONFIRMATION.PRIVATE_EMAIL':
    'Apple passes our e-mails on to you. You can give us an address of your own later.',
  'ACCOUNT_CREATION_CONFIRMATION.PROVIDER': 'Your {{provider}} account',
  SOCIAL_SIGN_IN_BUTTON_LABEL: 'Continue with {{provider}}',
  SOCIAL_SIGN_IN_DIVIDER_TEXT: 'Or continue with',
} as const;

export const { useTranslation } = defineTexts(socialSignInEnUSTranslations);
