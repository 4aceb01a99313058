/**
 * Adds the view event of the recurring up-sell to the global analytics types.
 */
declare global {
  interface AnalyticsEvents {
    recurringUpSellViewed: { hasChart: boolean };
  }
}

/**
 * Keeps this a module, which declare global requires.
 */
export {};
