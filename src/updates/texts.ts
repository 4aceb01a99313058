import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'suggestedUpdateNotification.title': 'An update is ready',
  'suggestedUpdateNotification.body': 'Tap to get the newest version of the app.',
});
