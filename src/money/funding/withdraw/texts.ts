/*
 * Holds the English texts of the withdrawal and unsettled-transfer sheets, with a few for balances
 * and ID upload, and exports the `useTranslation` hook bound to them.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The UNSETTLED titles and bodies are looked up by keys put together at run time in
 * `unsettledSheets.tsx`, so a search for a full key finds no use of it. Kind DEPOSITS with topic
 * failed gives `DEPOSITS.UNSETTLED.failed.TITLE`; the lower-case topic is part of the key, and a
 * rename has to cover both kinds.
 */
export const { useTranslation } = defineTexts({
  'DEPOSITS.CRYPTO.NDV_CANADA_CRYPTO_WITHDRAWAL.YOU_NEED_TO_UPLOAD':
    'To withdraw crypto in Canada, you need to upload an ID.',
  'DEPOSITS.CRYPTO.NDV_CANADA_CRYPTO_WITHDRAWAL.UPLOAD_ID': 'Upload ID',
  'DEPOSITS.UNSETTLED.checking.TITLE': 'Checking your last deposit',
  'DEPOSITS.UNSETTLED.checking.BODY': 'We’re finding out whether it went through.',
  'DEPOSITS.UNSETTLED.succeeded.TITLE': 'Your last deposit went through',
  'DEPOSITS.UNSETTLED.succeeded.BODY':
    'There is no need to make it again. You can follow it in your history.',
  'DEPOSITS.UNSETTLED.failed.TITLE': 'Your last deposit didn’t go through',
  'DEPOSITS.UNSETTLED.failed.BODY': 'Nothing has left your bank account.',
  'SEARCH.AVAILABLE_BALANCE': 'Available balance',
  'WITHDRAWALS.FROM_BALANCE': 'From {{asset}}',
  'WITHDRAWALS.HEADING': 'Withdraw',
  'WITHDRAWALS.NO_BALANCE.TEXT': 'You have nothing to withdraw yet. Make a deposit to get started.',
  'WITHDRAWALS.NO_BALANCE.DEPOSIT': 'Deposit',
  'WITHDRAWALS.UNSETTLED.HISTORY': 'View history',
  'WITHDRAWALS.UNSETTLED.checking.TITLE': 'Checking your last withdrawal',
  'WITHDRAWALS.UNSETTLED.checking.BODY': 'We’re finding out whether it went through.',
  'WITHDRAWALS.UNSETTLED.succeeded.TITLE': 'Your last withdrawal went through',
  'WITHDRAWALS.UNSETTLED.succeeded.BODY':
    'We received it, so there is no need to send it again. You can follow it in your history.',
  'WITHDRAWALS.UNSETTLED.failed.TITLE': 'Your last withdrawal didn’t go through',
  'WITHDRAWALS.UNSETTLED.failed.BODY': 'Nothing has left your balance.',
});
