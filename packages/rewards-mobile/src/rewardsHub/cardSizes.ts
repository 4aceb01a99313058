import { Foundation } from '@frontend/design-system-core';

export type RewardsHubCardSize = 'sm' | 'md' | 'lg';

/** The corner radius of the hub's cards, in layout points. */
export const rewardsHubSizeBorderRadiusMap: Readonly<Record<RewardsHubCardSize, number>> = {
  sm: Foundation.borderRadius[5],
  md: Foundation.borderRadius[6],
  lg: Foundation.borderRadius[7],
};
