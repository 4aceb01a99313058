import type { LoyaltyLevel, ReferrerPlan } from '@frontend/rewards-core';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';

export type RewardsNavigator = NavigationProp<ParamListBase>;

export type IncentiveType =
  | 'tradeGet'
  | 'lossProtection'
  | 'depositMatch'
  | 'depositMatchLegacy'
  | 'tradingCompetition'
  | 'generic';

/** Of the calling screen. Functions that may be missing are tested for before they are called. */
export interface RewardsNavigation {
  common: {
    backToHomeScreen(): void;
  };
  rewardsHub: {
    /** All completed rewards. */
    navigateToCompleted?(): void;
    /** The maker's app for paying. */
    navigateToPayApp?(): void;
  };
  incentives: {
    navigateToIncentiveDetails(plan: { incentiveId: string; incentiveType: IncentiveType }): void;
    navigateToTradingCompetitionDetails(plan: { incentiveId: string }): void;
    navigateToTradingCompetitionList(): void;
    /** The choice of asset for the protected first trade. */
    navigateToLossProtectionAssetSelection(): void;
    navigateToTransactions(): void;
    navigateToDepositCrypto(): void;
    navigateToDepositCash(): void;
    /** Some shares have the code of a coin, which only the class tells apart. */
    navigateToTrade(asset?: string, assetClass?: string): void;
    /** The rates of a deposit match, by what all participants have deposited. */
    navigateToDepositMatchTiers(plan: { incentiveId: string }): void;
    /** How to put back a matched deposit in time. */
    navigateToDepositMatchGracePeriod(plan: { incentiveId: string }): void;
    /** What a transfer of stocks means for a deposit match. */
    navigateToStockTransferInfo(): void;
    navigateToEligibleDeposits(deposits: { fundingMethods: readonly string[] }): void;
  };
  referrals: {
    navigateToReferrals(userType: 'referrer' | 'referee'): void;
    /** The plan that is offered beside the usual one for a while. */
    navigateToSpecialEvent?(): void;
    navigateToReferralsFeedback(feedback: { referralPlan: ReferrerPlan }): void;
    navigateToRewardsFaqPanel?(questions: {
      type: 'referral';
      planName: string;
      termsPageUrl: string | undefined;
    }): void;
    navigateToHowItWorks?(plan: { referrerPlan: ReferrerPlan; trackingDisplayedIn: string }): void;
    navigateToAvailableRegions?(regions: {
      eligibleRegions: readonly string[];
      trackingDisplayedIn: string;
    }): void;
    /** After an invitation; `shareCount` has it in it. */
    navigateToShareAgain?(plan: {
      referrerPlan: ReferrerPlan;
      trackingShareSource: string;
      shareCount: number;
    }): void;
    navigateToRevShareFeedback?(): void;
    /** All that a friend has to do. */
    navigateToConditions?(plan: { referrerPlan: ReferrerPlan }): void;
    navigateToEligibleFundingMethods?(methods: { fundingMethods: readonly string[] }): void;
    navigateToStepNotAvailable?(): void;
  };
  spinToWin: {
    navigateToSpinGamePrimerScreen(entry: { source: 'rewardsHub' | 'trade' }): void;
    /** Today’s spin. The way back leads past the introduction. */
    navigateToSpinGameScreen(): void;
    navigateToSpinGameCalendarScreen(): void;
    navigateToAirdropDetails(airdrop: { assetName: string }): void;
    navigateToSubscriptionPlansJoin(): void;
    /** `asset` is the one that was won. */
    navigateToRecurringBuyOrder(order: { spendAsset: string; asset: string }): void;
    navigateToTfaPromotion(): void;
    navigateToBixoPayFtueIntro(): void;
    navigateToBixoSend(): void;
    navigateToCustomOrderIntro(): void;
    navigateToWatchlist(): void;
    navigateToDustSweepingSheet(
      dust: { dustBalances: unknown; cooldownExpirationTime: unknown },
      store: { dispatch(action: UnknownAction): void },
    ): void;
    navigateToPriceAlertCreation(alert: {
      asset: string;
      quote: string;
      navigateOnClose: 'ManageAlerts';
    }): void;
  };
  loyalty: {
    /** Where the programme opens. */
    navigateToLoyalty(): void;
    _navigateToLoyaltyTab(tab: 'leaderboard' | 'boosts' | 'activity' | 'level'): void;
    navigateToLoyaltyFaqScreen(): void;
    navigateToLoyaltyBenefitsPreview(preview: { level: LoyaltyLevel; isActive: boolean }): void;
  };
  competitions: {
    /** Those that the customer has joined. */
    navigateToCompetitionsDashboard(): void;
    _navigateToCompetitionsDashboardTab(
      tab: 'myOverview' | 'openCompetitions' | 'topPlayers',
    ): void;
  };
}

type Register<Open> = Open extends (...args: infer Args) => void
  ? (navigator: RewardsNavigator, ...args: Args) => void
  : Open;

/** As the app registers them: each takes the navigator first. */
export type RegisteredNavigation = {
  [Group in keyof RewardsNavigation]: {
    [Name in keyof RewardsNavigation[Group]]: Register<RewardsNavigation[Group][Name]>;
  };
};
