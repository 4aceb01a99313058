export * from './fallbacks';
export type * from './functions';
export * from './openRewardsDeeplink';
export * from './registry';
