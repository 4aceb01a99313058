/*
 * English texts of the beta sheet, bound to its `useTranslation`. A feature added to the config
 * needs a name and a `.DESCRIPTION` here, because the sheet builds both keys from the feature's
 * name.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'BETA_TESTING.BODY': 'Try what we’re working on. You can switch it off again at any time.',
  'BETA_TESTING.FEATURE.agenticUIRedesignEnabled': 'New look',
  'BETA_TESTING.FEATURE.agenticUIRedesignEnabled.DESCRIPTION': 'Fresh colours and shapes',
  'BETA_TESTING.FEATURE.aiHomeChanges': 'New home',
  'BETA_TESTING.FEATURE.aiHomeChanges.DESCRIPTION': 'A home screen that follows your interests',
  'BETA_TESTING.SAVE': 'Save',
  'BETA_TESTING.TITLE': 'Beta features',
});
