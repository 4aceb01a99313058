/*
 * Holds the English wording for failed transfers and failed orders, and exports the translation
 * hook that both failure views use. Many of the keys are never written out in full elsewhere in
 * this folder's code: messages.ts and FailedTransferNotice join a prefix to a looked-up ending.
 * The key names are therefore a contract with those tables.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { receiptTexts } from '../receipt/texts';

/**
 * The FAILURE texts are joined by a space to a second sentence, so each has to be a complete
 * sentence with its own full stop. The NOT_MOVED endings are lower case because
 * FailedTransferNotice builds them from the literals 'deposit' and 'withdrawal'. Keys such as
 * TRANSACTION_DETAILS.AMOUNT, which the order view also asks for, are not among these entries;
 * receiptTexts is passed in beside them.
 */
export const failureTexts = defineTexts(
  {
    'TRANSACTION_DETAILS.FAILURE.INSUFFICIENT_FUNDS': 'Your balance was too low for this order.',
    'TRANSACTION_DETAILS.FAILURE.PAYMENT_ERROR': 'The payment didn’t go through.',
    'TRANSACTION_DETAILS.FAILURE.CARD_DECLINED': 'Your bank declined the card payment.',
    'TRANSACTION_DETAILS.FAILURE.QUANTITY_TOO_SMALL': 'The amount was below the minimum.',
    'TRANSACTION_DETAILS.FAILURE.AMOUNT_TOO_LARGE': 'The amount was too large to be filled.',
    'TRANSACTION_DETAILS.FAILURE.FUNDING_LIMIT': 'You had reached this payment method’s limit.',
    'TRANSACTION_DETAILS.FAILURE.MARKET_VOLATILITY':
      'The price was moving too fast to fill the order.',
    'TRANSACTION_DETAILS.FAILURE.ACCOUNT_ERROR': 'Your account couldn’t trade at the time.',
    'TRANSACTION_DETAILS.FAILURE.INSUFFICIENT_MARGIN':
      'You didn’t have enough margin for this order.',
    'TRANSACTION_DETAILS.FAILURE.UNSUITABLE':
      'The order would have gone over your investment limit.',
    'TRANSACTION_DETAILS.FAILURE.ASSET_COMING_SOON': 'This asset couldn’t be traded yet.',
    'TRANSACTION_DETAILS.FAILURE.ASSET_NOT_TRADABLE': 'This asset couldn’t be traded at the time.',
    'TRANSACTION_DETAILS.FAILURE.NAME_MISMATCH': 'It came from an account that isn’t in your name.',
    'TRANSACTION_DETAILS.FAILURE.NOT_APPROVED': 'The payment wasn’t approved.',
    'TRANSACTION_DETAILS.FAILURE.RETURNED': 'The recipient’s bank or network returned it.',
    'TRANSACTION_DETAILS.FAILURE.SYSTEM_ERROR': 'Something went wrong on our side.',
    'TRANSACTION_DETAILS.NOT_MOVED.deposit': 'Nothing was added to your balance.',
    'TRANSACTION_DETAILS.NOT_MOVED.withdrawal': 'The money is back in your balance.',
    'TRANSACTION_DETAILS.ORDER_TYPE.CUSTOM_ORDER': 'Price-target order',
    'TRANSACTION_DETAILS.ORDER_TYPE.RECURRING_DAILY': 'Recurring, every day',
    'TRANSACTION_DETAILS.ORDER_TYPE.RECURRING_WEEKLY': 'Recurring, every week',
    'TRANSACTION_DETAILS.ORDER_TYPE.RECURRING_BIWEEKLY': 'Recurring, every two weeks',
    'TRANSACTION_DETAILS.ORDER_TYPE.RECURRING_MONTHLY': 'Recurring, every month',
    'TRANSACTION_DETAILS.ORDER_TYPE.RECURRING_QUARTERLY': 'Recurring, every quarter',
    'TRANSACTION_DETAILS.ORDER_TYPE.RECURRING_YEARLY': 'Recurring, every year',
    'TRANSACTIONS.FAILED_ORDER.TITLE': 'This order didn’t run',
    'TRANSACTIONS.FAILED_ORDER.NOTHING_TRADED': 'Nothing was bought or sold.',
    'TRANSACTIONS.FAILED_ORDER.MANAGE': 'See your orders',
  },
  receiptTexts,
);

/**
 * Taken off the object so that views can import the hook by name; its type covers the keys defined
 * above.
 */
export const { useTranslation } = failureTexts;
