import { defineTexts } from '@frontend/monorepo-intl-legacy';

/** Apart from the other texts of the folder, since this screen is in the start of the app. */
export const { useTranslation } = defineTexts({
  'SIGN_IN.SUBMIT': 'Sign in',
  'START.BODY': 'Everything you own in one place, at prices that move with the market.',
  'START.OFFLINE.BODY': 'We keep trying, and carry on as soon as it answers.',
  'START.OFFLINE.TITLE': 'Vorlan can’t be reached',
  'START.TITLE': 'Welcome to Vorlan',
});
