/** In the order in which they are shown. */
export const NEXT_BEST_ACTION_ITEMS = [
  'trade',
  'convert',
  'recurringBuy',
  'usdgEarnAPY',
  'usdgEarnVorlanPlusAPY',
  'bundles',
  'referrals',
  'customOrders',
  'vorlanPlus',
  'holdex',
  'perpFutures',
] as const;

export type NextBestActionItemType = (typeof NEXT_BEST_ACTION_ITEMS)[number];

/** "loading" while an item cannot tell yet whether it is for this customer. */
export type NextBestActionStatus = 'loading' | 'available' | 'unavailable';

export type NextBestActionStatuses = Partial<Record<NextBestActionItemType, NextBestActionStatus>>;

/** All rows come at once, so that none moves under a finger. */
export const areAllSettled = (statuses: NextBestActionStatuses): boolean =>
  NEXT_BEST_ACTION_ITEMS.every((type) => (statuses[type] ?? 'loading') !== 'loading');
