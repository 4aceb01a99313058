/**
 * Routes that something leads to and no feature declares yet, by the alphabet. A control asks
 * `useOptionalRoute` before it offers one. Whoever builds one deletes its line.
 */
export type PlannedRoutes = {
  /** The assistant's chat, which starts with `message` when there is one. */
  Orvax: { message: string } | undefined;
  RecurringOrderPlaidUpsell: { tradeType: 'buy'; receiveAsset: string; receiveAssetClass: string };
};
