/**
 * Declares two boolean membership flags, both off by default.
 */
export const flags = {
  enableSubscriptionPlans: { type: 'boolean', defaultValue: false },
  usePreferencesAPI: { type: 'boolean', defaultValue: false },
};
