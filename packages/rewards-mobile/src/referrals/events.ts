/**
 * Adds the feedback event to the global analytics event types.
 */
declare global {
  interface AnalyticsEvents {
    referralsFeedbackSubmitted: { reason: string };
  }
}

/**
 * Makes this a module, which declare global requires.
 */
export {};
