/*
 * Binds two message keys to their texts and exports the hook that looks them up.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'BUNDLES_V2.DETAILS.ALLOCATION': 'What’s in it',
  'BUNDLES_V2.DETAILS.NOT_FOUND': 'This bundle is no longer offered.',
});
