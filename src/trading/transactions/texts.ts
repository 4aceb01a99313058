/*
 * Holds the wording of the history: its title, day names, failures and empty states, and the
 * explanation of a blockchain ID. The titles and badges of single rows come from the `texts`
 * module in the `row` folder. `defineTexts` turns the table into a `t` that can be imported
 * anywhere and a hook for components.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Names in double braces are filled in by the caller, so with `asset` as DOT the empty title reads
 * "No DOT transactions yet". The tests find elements by some of these exact sentences, such as
 * "Clear filters", and fail when the wording changes.
 */
export const { t, useTranslation } = defineTexts({
  'TRANSACTIONS.TITLE': 'Transactions',
  'TRANSACTIONS.TITLE_OF_ASSET': '{{asset}} transactions',
  'TRANSACTIONS.TODAY': 'Today',
  'TRANSACTIONS.YESTERDAY': 'Yesterday',
  'TRANSACTIONS.END': 'That’s everything',
  'TRANSACTIONS.MORE_FAILED': 'We couldn’t load older transactions.',
  'TRANSACTIONS.OUTDATED': 'We couldn’t refresh this list, so it may be out of date.',
  'TRANSACTIONS.ALERTS.ERROR.TITLE': 'We couldn’t load your transactions',
  'TRANSACTIONS.ALERTS.ERROR.BODY': 'Check your connection and try again.',
  'TRANSACTIONS.CREDIT_LINE_USER_PRIMARY_MESSAGE': 'No history for credit-line accounts',
  'TRANSACTIONS.CREDIT_LINE_USER_SECONDARY_MESSAGE':
    'This account trades on a credit line, so its transactions aren’t shown in the app.',
  'TRANSACTIONS.EMPTY.TITLE': 'No transactions yet',
  'TRANSACTIONS.EMPTY.BODY': 'Your deposits, trades and rewards will show up here.',
  'TRANSACTIONS.EMPTY.ASSET.TITLE': 'No {{asset}} transactions yet',
  'TRANSACTIONS.EMPTY.ASSET.BODY': 'When you buy, sell or move {{asset}}, it will show up here.',
  'TRANSACTIONS.EMPTY.FUTURES.TITLE': 'No futures activity yet',
  'TRANSACTIONS.EMPTY.FUTURES.BODY': 'Your futures trades will show up here.',
  'TRANSACTIONS.EMPTY.FILTERED.TITLE': 'Nothing matches these filters',
  'TRANSACTIONS.EMPTY.FILTERED.BODY': 'Try a longer period, or another type or asset.',
  'TRANSACTIONS.EMPTY.FILTERED.CLEAR': 'Clear filters',
  'TRANSACTION_DETAILS.ONCHAIN_TRANSACTION_ID': 'Transaction ID',
  'TRANSACTION_DETAILS.BLOCKCHAIN_ID_DESCRIPTION':
    'Every transfer on a blockchain has a public ID, and goes from one address to another. Look the ID up in a block explorer to follow the transfer, or share it as proof that it was sent.',
  'TRANSACTION_DETAILS.FOOTER_BUTTON.LEARN_MORE': 'Learn more',
});
