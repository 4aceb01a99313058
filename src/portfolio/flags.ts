/**
 * Declares three boolean feature flags, each with its default value.
 */
export const flags = {
  dexEnabled: { type: 'boolean', defaultValue: false },
  enable24HIntervalInHomeScreen: { type: 'boolean', defaultValue: false },
  enable24HIntervalOnPortfolioScreen: { type: 'boolean', defaultValue: true },
};
