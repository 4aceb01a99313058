/*
 * Defines the English texts of the feedback and update sheets and exports the hook that looks them
 * up. `UpdateContent` assembles the keys of the notes at run time, so searching for a full key
 * won't find their use.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'FEEDBACK.TITLE': 'Give feedback',
  'UPDATE_NOTES.3_0_0.EXPLORE.BODY':
    'Coins, stocks and news in one place, with a search for it all.',
  'UPDATE_NOTES.3_0_0.EXPLORE.TITLE': 'More to explore',
  'UPDATE_NOTES.3_0_0.PORTFOLIO.BODY': 'See how everything you own has done, on any day you pick.',
  'UPDATE_NOTES.3_0_0.PORTFOLIO.TITLE': 'A clearer portfolio',
  'UPDATE_NOTES.3_0_0.SECURITY.BODY': 'Sign in with a passkey: nothing to remember or to type.',
  'UPDATE_NOTES.3_0_0.SECURITY.TITLE': 'Safer, and quicker',
  'UPDATE_NOTES.TITLE': 'New in version {{version}}',
});
