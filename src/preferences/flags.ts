/**
 * Declares two boolean flags, both of which default to false.
 */
export const flags = {
  koinlyIntegration: { type: 'boolean', defaultValue: false },
  walletPayCreditCards: { type: 'boolean', defaultValue: false },
};
