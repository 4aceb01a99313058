import type { TradeEntryAsset } from '../trade/router/entryChecks';

/**
 * Routes that something leads to and no feature declares yet, by the alphabet. A control asks
 * `useOptionalRoute` before it offers one. Whoever builds one deletes its line.
 */
export type PlannedRoutes = {
  BundlesOnboardingIntro: { asset: TradeEntryAsset };
  DexAsset: { tokenId: string };
  DexOrder: { orderId: string; tokenId: string };
  EquitiesAcatsStack: { screen: 'EquitiesAcatsSelectBroker' };
  EquitiesBundlesIntro: { asset: TradeEntryAsset };
  EquitiesIntro: undefined;
  EquitiesTransfer: undefined;
  IpoPreOrderDetails: { ipoId: string };
  /** The assistant's chat, which starts with `message` when there is one. */
  Orvax: { message: string } | undefined;
  RecurringOrderPlaidUpsell: { tradeType: 'buy'; receiveAsset: string; receiveAssetClass: string };
  Referrals: undefined;
  ReferralWelcomeBonusPanel: object;
  RewardsHub: undefined;
  SpinGamePrimer: { source: 'discoverCard' | 'rewardsHub' | 'trade' };
  TokenizedAssetsBundlesRequireHoldexOnboarding: { asset: TradeEntryAsset };
  TokenizedAssetsBundlesUnlockIntro: { asset: TradeEntryAsset };
  TokenizedAssetsIntro: undefined;
};
