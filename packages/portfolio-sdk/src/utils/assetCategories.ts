/** The parts of an account, as the backend names them. */
export type AssetCategory =
  | 'spot'
  | 'sm-unrealized-pnl'
  | 'staking'
  | 'earn-liquid'
  | 'earn-locked'
  | 'earn-hybrid'
  | 'equity'
  | 'multi-futures-cash'
  | 'multi-futures-unrealized-pnl'
  | 'single-futures-cash'
  | 'single-futures-unrealized-pnl'
  | 'fcm'
  | 'tokenized-asset';

/**
 * Two groups below share this list, so a change here alters AllWithoutFutures and
 * AllWithoutDerivatives alike.
 */
const WITHOUT_FUTURES: readonly AssetCategory[] = [
  'spot',
  'sm-unrealized-pnl',
  'staking',
  'equity',
  'earn-liquid',
  'earn-locked',
  'earn-hybrid',
  'tokenized-asset',
];

/**
 * Used for both Futures and MultiCollateralDerivatives; the single-futures categories and 'fcm'
 * belong to neither.
 */
const MULTI_COLLATERAL: readonly AssetCategory[] = [
  'multi-futures-cash',
  'multi-futures-unrealized-pnl',
];

/**
 * Groups overlap, so adding up the totals of two may count a category twice: 'spot' is in both
 * Spot and Unified. 'earn-liquid' falls under Spot and not under Earn. The `satisfies` clause
 * rejects an unknown category, yet keeps the keys literal for the type below.
 */
const CATEGORIES_BY_GROUP = {
  All: [
    'spot',
    'sm-unrealized-pnl',
    'staking',
    'earn-liquid',
    'earn-locked',
    'earn-hybrid',
    'equity',
    'multi-futures-cash',
    'multi-futures-unrealized-pnl',
    'single-futures-cash',
    'single-futures-unrealized-pnl',
    'fcm',
    'tokenized-asset',
  ],
  AllWithoutFutures: WITHOUT_FUTURES,
  AllWithoutDerivatives: WITHOUT_FUTURES,
  AllWithoutEquities: [
    'spot',
    'sm-unrealized-pnl',
    'staking',
    'earn-liquid',
    'earn-locked',
    'multi-futures-cash',
    'multi-futures-unrealized-pnl',
    'single-futures-cash',
    'single-futures-unrealized-pnl',
    'fcm',
  ],
  TokenizedAssets: ['tokenized-asset'],
  Margin: ['sm-unrealized-pnl'],
  Spot: ['spot', 'earn-liquid', 'tokenized-asset'],
  Futures: MULTI_COLLATERAL,
  Earn: ['staking', 'earn-locked', 'earn-hybrid'],
  Equity: ['equity'],
  SingleCollateralDerivatives: ['single-futures-cash', 'single-futures-unrealized-pnl'],
  MultiCollateralDerivatives: MULTI_COLLATERAL,
  MultiCollateralDerivativesUpnl: ['multi-futures-unrealized-pnl'],
  FcmFutures: ['fcm'],
  Unified: ['spot', 'earn-liquid', 'multi-futures-cash', 'tokenized-asset'],
} as const satisfies Record<string, readonly AssetCategory[]>;

/**
 * Follows the keys of the table, so a new group there is accepted here without a further edit.
 */
export type AssetCategoryGroup = keyof typeof CATEGORIES_BY_GROUP;

/**
 * Looks at own keys only: with `in`, an inherited name such as 'constructor' would pass as a
 * group.
 */
const isGroup = (name: string): name is AssetCategoryGroup =>
  Object.hasOwn(CATEGORIES_BY_GROUP, name);

/** Nothing for a name that is no group: some come from stored settings. */
export function getAssetCategoriesByGroup(group: AssetCategoryGroup): readonly AssetCategory[];
/**
 * A caller with plain text has to handle undefined, while one with a known group name gets a list
 * without a check.
 */
export function getAssetCategoriesByGroup(group: string): readonly AssetCategory[] | undefined;
export function getAssetCategoriesByGroup(group: string) {
  return isGroup(group) ? CATEGORIES_BY_GROUP[group] : undefined;
}

/** The categories that are a profit or loss carry the same name as a type of it. */
const PNL_TYPES = [
  'sm-unrealized-pnl',
  'multi-futures-unrealized-pnl',
  'single-futures-unrealized-pnl',
] as const satisfies readonly AssetCategory[];

export type AccountPnlType = (typeof PNL_TYPES)[number];

/**
 * Gives undefined for a category that is no profit or loss, such as 'spot'.
 */
const getPnlTypeFromAssetCategory = (category: AssetCategory): AccountPnlType | undefined =>
  PNL_TYPES.find((type) => type === category);

export function getPnlTypesFromAssetCategories(
  categories: readonly AssetCategory[],
): AccountPnlType[];
/**
 * Lets the answer for an unchecked group name be passed straight in.
 */
export function getPnlTypesFromAssetCategories(
  categories: readonly AssetCategory[] | undefined,
): AccountPnlType[] | undefined;
export function getPnlTypesFromAssetCategories(categories: readonly AssetCategory[] | undefined) {
  // flatMap drops the empty list that stands for no match: ['spot', 'sm-unrealized-pnl'] gives
  // ['sm-unrealized-pnl']. Order and duplicates are kept, and a missing list stays undefined
  // rather than becoming empty.
  return categories?.flatMap((category) => getPnlTypeFromAssetCategory(category) ?? []);
}
