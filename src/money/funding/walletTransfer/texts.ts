/*
 * Keeps the wording of the transfer screens by key and gives out a `useTranslation` bound to it.
 * Several keys are put together at run time, so a search for the whole key may find no use of it,
 * although it is needed.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Names in double braces are filled from the second argument of `t` and must match it.
 * `OUTCOME.submitting` and `OUTCOME.confirming` are in lower case because the status itself is put
 * into the key, and `ON_HOLD` and `SECURES_LOANS` are values of `form.keeper`. The tests find
 * buttons and messages by these very words, such as “Review” or “The rest is on hold.”, so a new
 * wording has to be carried over there.
 */
export const { useTranslation } = defineTexts({
  'WALLET_TRANSFER.TITLE': 'Transfer',
  'WALLET_TRANSFER.NO_ACCOUNT': 'Open a Bixo account to move money between the two apps.',
  'WALLET_TRANSFER.NOTHING': 'This account has no cash or crypto to transfer.',
  'WALLET_TRANSFER.INPUT_VIEW.FROM': 'From',
  'WALLET_TRANSFER.INPUT_VIEW.TO': 'To',
  'WALLET_TRANSFER.INPUT_VIEW.ABOUT': 'About accounts',
  'WALLET_TRANSFER.INPUT_VIEW.SWAP': 'Swap accounts',
  'WALLET_TRANSFER.INPUT_VIEW.CHANGE_ASSET': 'Change asset, now {{asset}}',
  'WALLET_TRANSFER.INPUT_VIEW.AVAILABLE': '{{amount}} available',
  'WALLET_TRANSFER.INPUT_VIEW.TOO_MUCH': 'Only {{amount}} available',
  'WALLET_TRANSFER.INPUT_VIEW.ON_HOLD': 'The rest is on hold.',
  'WALLET_TRANSFER.INPUT_VIEW.SECURES_LOANS': 'The rest secures your loans.',
  'WALLET_TRANSFER.INPUT_VIEW.MAX': 'Max',
  'WALLET_TRANSFER.INPUT_VIEW.REVIEW': 'Review',
  'WALLET_TRANSFER.PICKER.TITLE': 'Choose an asset',
  'WALLET_TRANSFER.REVIEW.TITLE': 'Transfer {{amount}}',
  'WALLET_TRANSFER.REVIEW.BODY': 'It’s free, and arrives right away.',
  'WALLET_TRANSFER.REVIEW.CONFIRM': 'Confirm transfer',
  'WALLET_TRANSFER.OUTCOME.submitting': 'Sending your transfer',
  'WALLET_TRANSFER.OUTCOME.confirming': 'Checking your last transfer',
  'WALLET_TRANSFER.OUTCOME.TITLE': 'Transfer complete',
  'WALLET_TRANSFER.OUTCOME.EARLIER_TITLE': 'Your last transfer went through',
  'WALLET_TRANSFER.OUTCOME.BODY': 'You moved {{amount}} to your {{account}} account.',
  'WALLET_TRANSFER.OUTCOME.RECEIPT': 'View receipt',
  'WALLET_TRANSFER.ERROR_SHEET.GENERIC.TITLE': 'Your transfer didn’t go through',
  'WALLET_TRANSFER.ERROR_SHEET.GENERIC.DESCRIPTION':
    'Nothing has moved. Check the amount, as recent deposits can be on hold for a few days.',
  'WALLET_TRANSFER.ERROR_SHEET.RETRY_ACTION': 'Try again',
  'WALLET_TRANSFER.ABOUT_ACCOUNTS.TOTAL_NET_WORTH.TITLE': 'Total net worth',
  'WALLET_TRANSFER.ABOUT_ACCOUNTS.TOTAL_NET_WORTH.BODY':
    'All that you hold in both accounts. A transfer between them doesn’t change it.',
  'WALLET_TRANSFER.ABOUT_ACCOUNTS.TRADE_ACCOUNT.TITLE': 'Trade account',
  'WALLET_TRANSFER.ABOUT_ACCOUNTS.TRADE_ACCOUNT.BODY':
    'What you buy, sell and earn with. Your portfolio in this app shows this account.',
  'WALLET_TRANSFER.ABOUT_ACCOUNTS.BIXO_ACCOUNT.TITLE': 'Bixo account',
  'WALLET_TRANSFER.ABOUT_ACCOUNTS.BIXO_ACCOUNT.BODY':
    'What you spend and send to friends in the Bixo app.',
  'WALLET_TRANSFER.ABOUT_ACCOUNTS.BUTTONS.OK': 'OK',
});
