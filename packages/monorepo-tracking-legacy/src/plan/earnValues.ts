/** The values that earn events have in some of their fields. */
export const TrackingRewardsProgram = {
  Staking: 'Staking',
  OptInRewards: 'Opt-in Rewards',
  BaseRewards: 'Base Rewards',
  Defi: 'Defi',
  All: 'All',
} as const;
export type TrackingRewardsProgram =
  (typeof TrackingRewardsProgram)[keyof typeof TrackingRewardsProgram];

export const TrackingStrategyType = {
  Flexible: 'Flexible',
  Hybrid: 'Hybrid',
  Bonded: 'Bonded',
} as const;
export type TrackingStrategyType = (typeof TrackingStrategyType)[keyof typeof TrackingStrategyType];

export const TrackingBalanceOrigin = {
  Bonded: 'Bonded',
  Spot: 'Spot',
  Flexible: 'Flexible',
} as const;
export type TrackingBalanceOrigin =
  (typeof TrackingBalanceOrigin)[keyof typeof TrackingBalanceOrigin];
