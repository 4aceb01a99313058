const on = { type: 'boolean', defaultValue: true };
const off = { type: 'boolean', defaultValue: false };

// Which product is offered in which country is the flag service's to say.
export const flags = {
  bundlesEnabled: on,
  equitiesEnabled: on,
  equitiesQueueingWhenHalted: off,
  exploreCmsEditor: off,
  stockLendingEnrollment: off,
  tokenizedAssetsEnabled: off,
  usRiaEquitiesBundles: off,
};
