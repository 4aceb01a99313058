/*
 * Adds the payloads of the three price alert events to the global `AnalyticsEvents` interface.
 */
import type { AlertPredicate } from './trigger';

declare global {
  interface AnalyticsEvents {
    priceAlertCreated: { pair: string; predicate: AlertPredicate; method: 'preset' | 'custom' };
    priceAlertUpdated: { pair: string };
    priceAlertDeleted: { pair: string };
  }
}
