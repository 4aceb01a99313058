/*
 * Words the toast for a link whose asset can't be allocated.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'EARN.DEEP_LINK.ALLOCATE.INVALID_ASSET.DESCRIPTION': 'You can’t allocate {{asset}} right now.',
  'EARN.DEEP_LINK.ALLOCATE.INVALID_ASSET.TITLE': 'This link doesn’t work',
});
