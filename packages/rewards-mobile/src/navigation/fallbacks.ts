/*
 * Supplies the default rewards navigation, in which each function takes the navigator and opens a
 * root route by name. The registry starts from this record, lays the app's own functions over it
 * and binds the navigator for the screens. Plain entries hand their argument on unchanged as the
 * route's params, so its field names are part of the contract with the route. Entries written out
 * in full choose a route or reshape their arguments first.
 */
import { isScreenShort } from '@frontend/design-system-core';
import type { IncentiveType, RegisteredNavigation, RewardsNavigator } from './functions';

/** Root routes that the app has under these names, or else replaces the function. */
const to =
  (route: string) =>
  (navigator: RewardsNavigator, params?: object): void =>
    navigator.navigate(route, params);

/**
 * The types without an entry, `tradeGet`, `lossProtection` and `generic`, open the user activation
 * details instead.
 */
const DETAILS: Partial<Record<IncentiveType, string>> = {
  depositMatch: 'DepositMatchIncentiveDetails',
  depositMatchLegacy: 'DepositMatchIncentiveDetailsLegacy',
  tradingCompetition: 'TradingCompetitionIncentiveDetails',
};

/**
 * `rewardsHub` may stay empty because both its functions are optional, and callers test for them.
 * `to` passes on one argument after the navigator, so the store given to
 * `navigateToDustSweepingSheet` doesn't reach the route.
 */
export const rewardsNavigationFallbacks: RegisteredNavigation = {
  common: {
    backToHomeScreen: to('HomeTabs'),
  },
  rewardsHub: {},
  incentives: {
    // The type only chooses the route and isn't passed on: `depositMatch` opens
    // `DepositMatchIncentiveDetails` with just the id.
    navigateToIncentiveDetails: (navigator, { incentiveId, incentiveType }) =>
      to(DETAILS[incentiveType] ?? 'UserActivationIncentiveDetails')(navigator, { incentiveId }),
    navigateToTradingCompetitionDetails: to('TradingCompetitionIncentiveDetails'),
    navigateToTradingCompetitionList: to('TradingCompetitionList'),
    navigateToLossProtectionAssetSelection: to('LossProtectionAssetSelection'),
    navigateToTransactions: to('TransactionsHistory'),
    navigateToDepositCrypto: to('DepositCrypto'),
    navigateToDepositCash: to('DepositCash'),
    navigateToDepositMatchTiers: to('DepositMatchDetailsPanel'),
    navigateToDepositMatchGracePeriod: to('DepositMatchGracePeriodPanel'),
    navigateToStockTransferInfo: to('ACATsInfoPanel'),
    navigateToEligibleDeposits: to('IncentiveEligibleDepositsPanel'),
    // The route reads named params, so the two positional arguments are packed here. Both may be
    // undefined.
    navigateToTrade: (navigator, asset, assetClass) =>
      to('Trade')(navigator, { tradeType: 'buy', contextualAsset: asset, assetClass }),
  },
  referrals: {
    // The user type is spent on choosing the route, which gets no params.
    navigateToReferrals: (navigator, userType) =>
      to(userType === 'referee' ? 'Referee' : 'Referrals')(navigator),
    // Shares its route with the referrer's screen, and only this param tells the two apart.
    navigateToSpecialEvent: (navigator) => to('Referrals')(navigator, { isSpecialEventPlan: true }),
    navigateToReferralsFeedback: to('ReferralsFeedbackView'),
    navigateToRewardsFaqPanel: to('RewardsFaqPanel'),
    navigateToHowItWorks: to(
      isScreenShort ? 'ReferrerHowItWorksScreen' : 'ReferrerHowItWorksPanel',
    ),
    navigateToAvailableRegions: to('AvailableRegionsPanel'),
    navigateToShareAgain: to('ShareAgainPanel'),
    navigateToRevShareFeedback: to('ReferralRevShareFeedbackPanel'),
    navigateToConditions: to('ReferralConditionsPanel'),
    navigateToEligibleFundingMethods: to('RefereePlanEligibleFundingMethodsPanel'),
    navigateToStepNotAvailable: to('RefereeStepNotAvailablePanel'),
  },
  spinToWin: {
    navigateToSpinGamePrimerScreen: to('SpinGamePrimer'),
    navigateToSpinGameScreen: to('SpinGame'),
    navigateToSpinGameCalendarScreen: to('SpinGameCalendar'),
    navigateToAirdropDetails: to('AirdropDetails'),
    navigateToSubscriptionPlansJoin: to('SubscriptionPlansJoin'),
    navigateToRecurringBuyOrder: to('Trade'),
    navigateToTfaPromotion: to('TfaPromotion'),
    navigateToBixoPayFtueIntro: to('BixoPayFtueIntro'),
    navigateToBixoSend: to('BixoSend'),
    navigateToCustomOrderIntro: to('CustomOrderIntro'),
    navigateToWatchlist: to('Watchlist'),
    navigateToDustSweepingSheet: to('DustSweep'),
    navigateToPriceAlertCreation: to('PriceAlertCreation'),
  },
  loyalty: {
    navigateToLoyalty: to('Loyalty'),
    // A new tab needs an entry here, or its route name would be undefined.
    _navigateToLoyaltyTab: (navigator, tab) =>
      to(
        {
          leaderboard: 'LoyaltyLeaderboard',
          boosts: 'LoyaltyBoosts',
          activity: 'LoyaltyActivity',
          level: 'LoyaltyLevel',
        }[tab],
      )(navigator),
    navigateToLoyaltyFaqScreen: to('LoyaltyFaq'),
    navigateToLoyaltyBenefitsPreview: to('LoyaltyBenefitsPreview'),
  },
  competitions: {
    navigateToCompetitionsDashboard: to('CompetitionsDashboard'),
    // Route names can't be built from the tab names: `openCompetitions` leads to
    // `CompetitionsOpen`.
    _navigateToCompetitionsDashboardTab: (navigator, tab) =>
      to(
        {
          myOverview: 'CompetitionsMyOverview',
          openCompetitions: 'CompetitionsOpen',
          topPlayers: 'CompetitionsTopPlayers',
        }[tab],
      )(navigator),
  },
};
