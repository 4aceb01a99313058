/*
 * Arranges funding methods into titled groups of list rows, by geography, by network or as one
 * flat group. The group builders narrow the methods down and hand them to `groupByGeo` or
 * `oneGroup`, which add the titles. Neither returns a group without rows, so no matching methods
 * means an empty list. Nothing is kept between calls, and only newly made arrays are sorted, so
 * the caller's lists keep their order.
 */
import { isNonNullable } from '@frontend/guards';
import { FundingSDKListItemGroupingMode } from '../constants/listKinds';
import type {
  FiatTransferGeoGroup,
  FiatTransferType,
  FundingMethodCategory,
} from '../constants/methodKinds';
import type {
  FundingSDKGroupedListItems,
  FundingSDKListItem,
  FundingSDKMethod,
  TranslateFn,
} from '../types';
import { fundingSDKListItemHelpers, getFundingSDKListItemForSingleMethod } from './listItemHelpers';
import { isManualTransferFlowKey } from './manualTransfers';
import { GEO_GROUP_OF_CATEGORY, sortFnForSDKMethods } from './methodClassification';
import { getMethodNetworkName, getNetworkInfo } from './networkInfo';

type Methods = readonly FundingSDKMethod[];
type Groups = FundingSDKGroupedListItems;

export const isGroupWithItems = ({ items }: { items: readonly unknown[] }): boolean =>
  items.length > 0;

/**
 * Takes undefined as well, and as a type guard lets a `filter` drop missing and empty groups in
 * one step.
 */
export const isGroupsWithItems = <Group extends { items: readonly unknown[] }>(
  group: Group | undefined,
): group is Group => group !== undefined && isGroupWithItems(group);

/**
 * The position is the rank. Both spellings are listed because the comparator accepts values of two
 * types; a value not listed gets -1 and comes before 'Domestic'.
 */
const GEO_ORDER: readonly unknown[] = [
  'Domestic',
  'domestic',
  'International',
  'international',
  'Other',
  'other',
];

type Geo = FiatTransferGeoGroup | FundingMethodCategory;

export const sortFnForMethodGeoGroup = (first: Geo, second: Geo): number =>
  GEO_ORDER.indexOf(first) - GEO_ORDER.indexOf(second);

/** By the weight of each row's first method. */
export function sortFnForSDKListItems(
  firstItem: FundingSDKListItem,
  secondItem: FundingSDKListItem,
): number {
  // A row without any method ties with its neighbour, so it is not moved by weight.
  const [first, second] = [firstItem, secondItem].map(fundingSDKListItemHelpers.getFirstSDKMethod);
  return first && second ? sortFnForSDKMethods(first, second) : 0;
}

/**
 * Keeps the order of first appearance and drops null and undefined.
 */
const distinct = <Value>(values: (Value | undefined)[]): Value[] => [
  ...new Set(values.filter(isNonNullable)),
];

const toRows = (methods: Methods, selectedMethodName: string | undefined) =>
  methods.map((method) => getFundingSDKListItemForSingleMethod(method, selectedMethodName));

/**
 * An untitled group has an empty string as its title.
 */
const oneGroup = (items: FundingSDKListItem[], groupTitle = ''): Groups =>
  [{ groupTitle, items }].filter(isGroupWithItems);

/**
 * One group for each geography that occurs among the methods. A method for which `geoOf` gives
 * nothing appears in no group. `geoOf` runs again for each group, so it must give the same answer
 * for the same method. The value itself ends the translation key, so values that differ only in
 * case would form separate groups.
 */
const groupByGeo = (
  methods: Methods,
  geoOf: (method: FundingSDKMethod) => FiatTransferGeoGroup | undefined,
  selectedMethodName: string | undefined,
  t: TranslateFn,
): Groups =>
  distinct(methods.map(geoOf))
    .sort(sortFnForMethodGeoGroup)
    .map((geo) => ({
      groupTitle: t(`Common.MethodGrouping.${geo}`),
      items: toRows(
        methods.filter((method) => geoOf(method) === geo),
        selectedMethodName,
      ),
    }));

const manualTransfersOf = (methods: Methods) =>
  methods.filter(({ flowKey }) => isManualTransferFlowKey(flowKey));

export const getFundingSDKGroupedListItemsForFiatNetworksOfTransferTypeGroupedByGeo = (
  methods: Methods,
  selectedMethodName: string | undefined,
  transferType: FiatTransferType,
  t: TranslateFn,
): Groups =>
  groupByGeo(
    methods.filter(({ fiat }) => fiat?.transferType === transferType),
    ({ fiat }) => fiat?.transferGeoGroup,
    selectedMethodName,
    t,
  );

/**
 * Here the geography comes from the method's category, not from `fiat`; a manual transfer whose
 * category is missing or has no entry in the table is left out.
 */
export const getFundingSDKGroupedListItemsForManualTransferMethods = (
  methods: Methods,
  selectedMethodName: string | undefined,
  t: TranslateFn,
): Groups =>
  groupByGeo(
    manualTransfersOf(methods),
    ({ category }) => category && GEO_GROUP_OF_CATEGORY[category],
    selectedMethodName,
    t,
  );

/** Its title is not a text for the customer. */
export const getFundingSDKGroupedListItemsForManualTransferMethodsFlat = (
  methods: Methods,
  selectedMethodName?: string,
): Groups =>
  oneGroup(
    toRows(manualTransfersOf(methods), selectedMethodName),
    FundingSDKListItemGroupingMode.ManualTransferMethodsFlat,
  );

export const getFundingSDKGroupedListItemsForAllMethodsFlat = (
  methods: Methods,
  selectedMethodName?: string,
): Groups => oneGroup(toRows(methods, selectedMethodName));

/**
 * Matches the exact name, so a method without a network name is not matched.
 */
export const getFilterFnForMethodsByNetworkName =
  (networkName: string) => (method: FundingSDKMethod) =>
    getMethodNetworkName(method) === networkName;

export const getFundingSDKGroupedListItemsForMethodsOfNetwork = (
  networkName: string,
  methods: Methods,
  selectedMethodName?: string,
): Groups =>
  oneGroup(
    toRows(methods.filter(getFilterFnForMethodsByNetworkName(networkName)), selectedMethodName),
  );

/** The network's first method stands for the row. */
export function getFundingSDKListItemForNetwork(
  methods: readonly [FundingSDKMethod, ...FundingSDKMethod[]],
  selectedNetworkName?: string,
): FundingSDKListItem {
  // The tuple type obliges callers to pass at least one method, so no check for an empty list is
  // needed.
  const [first] = methods;
  const { mode, asset, crypto, texts } = first;
  const network = getNetworkInfo(first);
  const networkName = getMethodNetworkName(first) ?? '';
  // Icon and tags come from the first method alone, even if the network's others differ. Deposits
  // show how long they take, withdrawals what they cost, and both add the minimum. The number of
  // methods decides the row's type and whether `data` holds one method or a copy of the list.
  return {
    itemTitle: networkName,
    itemIcon: { type: 'Network', networkName, networkAsset: crypto?.networkAsset ?? asset },
    itemTags: [
      mode === 'deposit' ? texts.processingTime : texts.feeEquationTag,
      texts.minAmountTag,
    ].filter(isNonNullable),
    selected: selectedNetworkName === networkName,
    ...(methods.length === 1
      ? { type: 'CryptoNetworkWithOneMethod', data: { sdkMethod: first, network } }
      : { type: 'CryptoNetworkWithMultipleMethods', data: { sdkMethods: [...methods], network } }),
  };
}

export function getFundingSDKGroupedListItemsForNetworksOfAsset(
  methods: Methods,
  selectedNetworkName?: string,
): Groups {
  // Sorting by name first settles ties: the later sort by weight is stable, so networks of equal
  // weight stay in alphabetical order. Methods without a network name get no row.
  const rows = distinct(methods.map(getMethodNetworkName))
    .sort()
    .flatMap((name) => {
      // Splitting off the first method gives the non-empty tuple that the row builder's type
      // demands.
      const [first, ...others] = methods.filter(getFilterFnForMethodsByNetworkName(name));
      return first
        ? [getFundingSDKListItemForNetwork([first, ...others], selectedNetworkName)]
        : [];
    });
  return oneGroup(rows.sort(sortFnForSDKListItems));
}
