import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'UPGRADE_PANEL.BUTTON': 'Update in the store',
  'UPGRADE_PANEL.BUTTON_web': 'Load the new version',
  'UPGRADE_PANEL.SUBTITLE':
    'This version no longer works with your account. Getting the newest one takes a moment.',
  'UPGRADE_PANEL.TITLE': 'Time for a new version',
});
