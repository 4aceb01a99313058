/*
 * Declares the portfolio's feature flags with their defaults.
 */
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  bixoCardQuickAccess: { defaultValue: false, demo: true },
  bundleAprPortfolioBadgeEnabled: { defaultValue: false, demo: true },
  dexEnabled: { defaultValue: false, demo: true },
  enable24HIntervalInHomeScreen: { defaultValue: false, demo: true },
  enable24HIntervalOnPortfolioScreen: true,
});

declare global {
  // Merged into the global interface, so a flag added above is declared there without a second
  // list.
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
