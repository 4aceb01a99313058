/**
 * Routes that something leads to and no feature declares yet, by the alphabet. A control asks
 * `useOptionalRoute` before it offers one. Whoever builds one deletes its line.
 */
export type PlannedRoutes = {
  RecurringOrderPlaidUpsell: { tradeType: 'buy'; receiveAsset: string; receiveAssetClass: string };
};
