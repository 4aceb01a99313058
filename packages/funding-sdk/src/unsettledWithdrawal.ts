import { defineStoredValue } from '@frontend/storage';

/** The `request_id` of a withdrawal that was sent, until the customer has learnt its fate. */
export const unsettledWithdrawal = defineStoredValue<string | null>('unsettledWithdrawal', {
  default: null,
  owner: 'customer',
});
