export * from './ReferralsCounter';
export * from './ReferralsDashboardScreen';
export * from './ReferralsDashboardTabs';
export * from './ReferralsFriendsScreen';
export * from './ReferralsRewardsScreen';
