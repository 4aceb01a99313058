/*
 * Defines the English wording for offering a shared session and exports the hook that reads it;
 * the offer's text needs a name passed in.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'SHARED_SESSION.CONTINUE': 'Continue',
  'SHARED_SESSION.ENDED': 'That sign-in has ended',
  'SHARED_SESSION.FAILED': 'We couldn’t sign you in. Check your connection, then try again.',
  'SHARED_SESSION.OTHER_ACCOUNT': 'Use another account',
  'SHARED_SESSION.TEXT': 'You’re signed in as {{name}} in another Vorlan app on this phone.',
  'SHARED_SESSION.TITLE': 'Welcome back',
});
