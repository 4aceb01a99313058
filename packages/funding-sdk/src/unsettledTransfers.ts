import { defineStoredValue } from '@frontend/storage';

/** The `request_id` of a withdrawal that was sent, until the customer has learnt its fate. */
export const unsettledWithdrawal = defineStoredValue<string | null>('unsettledWithdrawal', {
  default: null,
  owner: 'customer',
});

/** The same, of a deposit that draws money from a bank. */
export const unsettledBankDeposit = defineStoredValue<string | null>('unsettledBankDeposit', {
  default: null,
  owner: 'customer',
});
