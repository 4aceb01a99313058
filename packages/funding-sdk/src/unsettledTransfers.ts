import { defineUnsettled } from '@frontend/money-action';

/** By the `request_id` of the withdrawal. */
export const unsettledWithdrawal = defineUnsettled('unsettledWithdrawal');

/** The same, of a deposit that draws money from a bank. */
export const unsettledBankDeposit = defineUnsettled('unsettledBankDeposit');
