export * from './AvailableRegionsPanel';
export * from './howItWorks';
export * from './ReferralsErrorState';
export * from './ReferralsPlanEarned';
export * from './ReferralsWelcomeBonus';
export * from './ReferrerLimitReached';
export * from './RewardsFaqPanel';
export * from './ShareAgainPanel';
