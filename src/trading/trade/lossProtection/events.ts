/**
 * Adds two events and their payloads to the global analytics types.
 */
declare global {
  interface AnalyticsEvents {
    lossProtectionAssetSelected: { flowId: string; asset: string };
    lossProtectionTermsOpened: { flowId: string };
  }
}

/**
 * `declare global` is allowed only in a module, and this export makes the file one.
 */
export {};
