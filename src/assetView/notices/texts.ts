/*
 * Defines the wording for assets that are or will be delisted; callers supply the asset and the
 * date.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'DELISTINGS.CTA': 'Read more',
  'DELISTINGS.DELISTED': '{{asset}} was delisted on {{date}} and can no longer be traded.',
  'DELISTINGS.SELL_ONLY': '{{asset}} will be delisted on {{date}}. Until then it can only be sold.',
  'DELISTINGS.TITLE': '{{asset}} can’t be bought',
});
