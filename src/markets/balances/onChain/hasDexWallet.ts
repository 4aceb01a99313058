import { defineStoredValue } from '@frontend/storage';

/** Set when the customer first enters their wallet: before that, there is nothing they could hold. */
export const hasDexWallet = defineStoredValue('dex.hasWallet', {
  default: false,
  owner: 'customer',
});
