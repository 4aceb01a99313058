import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { tfaTexts } from '../two-factor/texts';

export const { useTranslation } = defineTexts(
  {
    'SIGN_IN_PROVIDER.BADGE': 'Connected',
    'SIGN_IN_PROVIDER.CONNECT.BUTTON_TEXT': 'Connect {{provider}}',
    'SIGN_IN_PROVIDER.CONNECT.SUCCESS': '{{provider}} is connected',
    'SIGN_IN_PROVIDER.CONNECT.TEXT':
      'Sign in with your {{provider}} account in place of your password. We’ll still ask for your second factor, if you have one.',
    'SIGN_IN_PROVIDER.DISCONNECT.BUTTON_TEXT': 'Disconnect {{provider}}',
    'SIGN_IN_PROVIDER.DISCONNECT.SUCCESS': '{{provider}} is disconnected',
    'SIGN_IN_PROVIDER.DISCONNECT.TEXT':
      'If you disconnect {{provider}}, you’ll sign in with your e-mail address and password.',
    'SIGN_IN_PROVIDER.SECTION': 'Connected accounts',
    'SIGN_IN_PROVIDER.SET_EMAIL.BUTTON_TEXT': 'Set up e-mail address',
    'SIGN_IN_PROVIDER.SET_EMAIL.TEXT':
      'Our e-mails reach you through {{provider}}. Set up an address of your own first.',
    'SIGN_IN_PROVIDER.SET_PASSWORD.BUTTON_TEXT': 'Set a password',
    'SIGN_IN_PROVIDER.SET_PASSWORD.TEXT':
      'You sign in with {{provider}}. Set a password before you disconnect it.',
    'SIGN_IN_PROVIDER.TITLE': 'Sign in with {{provider}}',
  },
  tfaTexts,
);
