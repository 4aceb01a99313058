/*
 * Defines one English text for referrals and exports the translation hook.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'REFERRALS.ENGAGE_FLOW.TITLE': 'Getting started',
});
