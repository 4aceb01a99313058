/**
 * Adds three order events and their payloads to the global analytics types.
 */
declare global {
  interface AnalyticsEvents {
    recurringBuyOpened: { displayedIn: string };
    scheduledOrderCancelled: { orderKind: string };
    scheduledOrderCancelFailed: { orderKind: string; errorName?: string };
  }
}

/**
 * Without an import or export this would be no module, and declare global would not compile.
 */
export {};
