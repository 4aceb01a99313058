/**
 * Declares one boolean flag, which is off by default.
 */
export const flags = {
  exploreConsumerBu: { type: 'boolean', defaultValue: false },
};
