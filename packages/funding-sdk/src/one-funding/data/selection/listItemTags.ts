/*
 * Puts a short label on list items that deserve attention. Predicates pick the item, its flow
 * decides between the two labels, and a copy with the tag takes its place in the list.
 */
import type { Translate } from '@frontend/monorepo-intl-legacy';
import { FundingFlowKey, FundingSDKListItemType } from '../../../core/constants';
import type { FundingSDKListItem } from '../../../core/types';

import { pickByPreference } from '../../../core/utils';

type TranslateTag = Translate<
  'Common.MethodGrouping.Recommended' | 'OneFunding.AssetSelection.New'
>;

/**
 * Sets `isRecommended` for the "new" label too, and replaces any `topItemTags` the item had.
 */
const withTag = (item: FundingSDKListItem, text: string): FundingSDKListItem => ({
  ...item,
  isRecommended: true,
  topItemTags: [{ text, emphasis: 'low', tone: 'positive' }],
});

export const markListItemRecommended = (item: FundingSDKListItem, t: TranslateTag) =>
  withTag(item, t('Common.MethodGrouping.Recommended'));

export const markListItemNew = (item: FundingSDKListItem, t: TranslateTag) =>
  withTag(item, t('OneFunding.AssetSelection.New'));

/**
 * Only a single-method item carries the `sdkMethod` read here, so its type must be tested first.
 */
export const markListItemWithAppropriateTag = (item: FundingSDKListItem, t: TranslateTag) =>
  item.type === FundingSDKListItemType.SingleMethod &&
  item.data.sdkMethod.flowKey === FundingFlowKey.PlaidUSWithdrawalRTP
    ? markListItemNew(item, t)
    : markListItemRecommended(item, t);

/** Tags at most one item: the first that passes the first test that any passes. */
export function markRecommendedSDKListItemViaPredicates(
  items: readonly FundingSDKListItem[],
  t: TranslateTag,
  predicates: readonly ((item: FundingSDKListItem) => boolean)[],
): FundingSDKListItem[] {
  // The pick is found again by identity, so it must be an element of `items` and not a copy.
  // Without one, every item is returned as it was.
  const preferred = pickByPreference(items, predicates);
  return items.map((item) => (item === preferred ? markListItemWithAppropriateTag(item, t) : item));
}
