export * from './AnimatedReward';
export * from './CollapsibleSection';
export * from './commissionSources';
export * from './ReferralRevShareFeedbackSheet';
export * from './ReferralRevShareOverviewScreen';
export * from './RevShareReferrerMaxedHero';
export * from './referee';
