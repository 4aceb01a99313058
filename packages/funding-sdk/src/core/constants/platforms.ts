/** Pro web, Pro phone, consumer web, consumer phone, and the pay app's phone app. */
export const PLATFORMS = ['PW', 'PM', 'CW', 'CM', 'BM'] as const;
export type FundingPlatform = (typeof PLATFORMS)[number];

export const isMobilePlatform = (platform: FundingPlatform): boolean =>
  platform === 'PM' || platform === 'CM' || platform === 'BM';

export const isConsumerOrBixoPlatform = (platform: FundingPlatform): boolean =>
  platform === 'CW' || platform === 'CM' || platform === 'BM';
