/**
 * Adds the discover card events, with their payloads, to the global `AnalyticsEvents` type.
 */
declare global {
  interface AnalyticsEvents {
    discoverabilityCardClicked: { title: string };
    discoverabilityCardSnoozed: { title: string };
  }
}

/**
 * Makes this a module, without which `declare global` isn't allowed.
 */
export {};
