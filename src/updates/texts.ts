/*
 * Defines the wording of the forced update notice and the hook that reads it.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'UPGRADE_PANEL.BUTTON': 'Update in the store',
  'UPGRADE_PANEL.SUBTITLE':
    'This version no longer works with your account. The newest one takes a moment to install.',
  'UPGRADE_PANEL.TITLE': 'Time for a new version',
});
