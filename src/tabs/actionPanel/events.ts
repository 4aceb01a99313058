/**
 * Merges the payload types of two events into the global `AnalyticsEvents` interface.
 */
declare global {
  interface AnalyticsEvents {
    actionButtonPressed: { id: string };
    longPressActionPressed: { action: string; asset: string; from?: string };
  }
}

/**
 * `declare global` is allowed only in a module, and this makes it one.
 */
export {};
