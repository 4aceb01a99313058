/**
 * Adds one event without a payload to the global `AnalyticsEvents` interface.
 */
declare global {
  interface AnalyticsEvents {
    firstBuyRecurringIntervalButtonClicked: undefined;
  }
}

/**
 * Makes this file a module, without which `declare global` isn't allowed.
 */
export {};
