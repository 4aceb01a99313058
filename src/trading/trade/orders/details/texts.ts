/*
 * Pairs each message key of the order details and of the notices on a scheduled order with its
 * English wording. The table goes to defineTexts together with orderTexts from the parent folder,
 * and the result is exported whole and also as three helpers drawn from it. Callers name a message
 * by its key and supply values for the names in double braces. Some keys differ only in a last
 * part or suffix, such as buy, sell and convert, so that a value from the order can choose the
 * wording.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { orderTexts } from '../texts';

/**
 * Keys and placeholder names are a contract with the callers: a renamed {{amount}} would no longer
 * be filled. The endings _zero, _one and _other choose by count, here a number of days: with a
 * count of 3 and an amount of $20 the text reads “We’ll try again in 3 days. Make sure you have
 * $20 available by then.” Endings such as _missingPaymentMethod repeat an error code, so their
 * spelling and case must stay as they are. CANCEL and CANCEL_RECURRING read alike but can change
 * apart. Several wordings, among them “Edit and resume”, are looked up literally by the order
 * tests.
 */
export const detailTexts = defineTexts(
  {
    'ACTIVITY.QUEUED_EQUITY_DETAILS.FEE_BUY': 'Fee: {{amount}}',
    'ACTIVITY.QUEUED_EQUITY_DETAILS.FEE_SELL': 'Estimated regulatory fees: {{amount}}',
    'ACTIVITY.QUEUED_EQUITY_DETAILS.MARKET_OPEN_IN': 'Market opens in <TimeLeft/>',
    'ORDER_DETAILS.AVERAGE_PRICE': 'Average price',
    'ORDER_DETAILS.CANCEL': 'Cancel order',
    'ORDER_DETAILS.CANCEL_RECURRING': 'Cancel order',
    'ORDER_DETAILS.CREATED': 'Placed on',
    'ORDER_DETAILS.CURRENT_PRICE': 'Current price',
    'ORDER_DETAILS.EDIT': 'Edit order',
    'ORDER_DETAILS.ESTIMATE': 'You get about',
    'ORDER_DETAILS.FOLLOWING': 'After that',
    'ORDER_DETAILS.HISTORY.EMPTY': 'This order hasn’t run yet.',
    'ORDER_DETAILS.HISTORY.FAILED': 'Didn’t go through',
    'ORDER_DETAILS.HISTORY.FAILED_balanceMissing': 'Not enough funds',
    'ORDER_DETAILS.HISTORY.FAILED_missingPaymentMethod': 'No payment method',
    'ORDER_DETAILS.HISTORY.FAILED_refusedByProcessor': 'Payment declined',
    'ORDER_DETAILS.HISTORY.FAILED_securesLoans': 'Balance secures loans',
    'ORDER_DETAILS.HISTORY.TITLE': 'History',
    'ORDER_DETAILS.HISTORY.buy': 'Bought',
    'ORDER_DETAILS.HISTORY.convert': 'Converted',
    'ORDER_DETAILS.HISTORY.sell': 'Sold',
    'ORDER_DETAILS.KIND.market_open': 'Queued order',
    'ORDER_DETAILS.KIND.price': 'Price-target order',
    'ORDER_DETAILS.KIND.time': 'Recurring order',
    'ORDER_DETAILS.LEFT_QUEUE': 'No longer waiting',
    'ORDER_DETAILS.LEFT_QUEUE_NOTE': 'Your history shows what came of this order.',
    'ORDER_DETAILS.MARKET_CLOSED': 'The market is closed then, so it runs at the next opening.',
    'ORDER_DETAILS.NEXT': 'Next order',
    'ORDER_DETAILS.PAYMENT': 'Paid with',
    'ORDER_DETAILS.PROTECTS': 'Buy price before fees',
    'ORDER_DETAILS.QUEUED_NOTE':
      'It runs at the opening price, which may differ from the last one. Until then, the amount is set aside.',
    'ORDER_DETAILS.RECEIVE_IN': 'You receive',
    'ORDER_DETAILS.RESUME': 'Edit and resume',
    'ORDER_DETAILS.TITLE.buy': 'Buy {{name}}',
    'ORDER_DETAILS.TITLE.convert': 'Convert {{name}}',
    'ORDER_DETAILS.TITLE.sell': 'Sell {{name}}',
    'ORDER_DETAILS.TOTAL_BOUGHT': 'Total bought',
    'ORDER_DETAILS.TOTAL_RECEIVED': 'Total received',
    'ORDER_DETAILS.TOTAL_SOLD': 'Total sold',
    'ORDER_DETAILS.TOTAL_SPENT': 'Total spent',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION.ADD_FUNDS': 'Deposit',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION.BALANCE_MISSING.TEXT_zero':
      'We’ll try again soon. Make sure you have {{amount}} available.',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION.BALANCE_MISSING.TEXT_one':
      'We’ll try again tomorrow. Make sure you have {{amount}} available by then.',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION.BALANCE_MISSING.TEXT_other':
      'We’ll try again in {{count}} days. Make sure you have {{amount}} available by then.',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION.BALANCE_MISSING.TITLE': 'Your last order was skipped',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION.BANK_GONE.BUTTON': 'Choose a bank',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION.BANK_GONE.TEXT':
      'We can’t collect from it any more. Choose another to keep buying {{assetName}}.',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION.BANK_GONE.TITLE': 'Your bank account is unavailable',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION.COVER_NEXT':
      'Make sure that your {{asset}} balance covers the next order.',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION.DECLINED.TEXT':
      'Choose another way to pay to keep buying {{assetName}}.',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION.DECLINED.TITLE': 'Your payment didn’t go through',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION.MISSED.TEXT':
      'Your balance was too low several times in a row. Resume the order once you have {{amount}} available.',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION.MISSED.TITLE': 'We paused this order',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION.SECURES_LOANS.TEXT':
      'This order couldn’t use it. Repay a loan or make a deposit, and resume the order.',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION.SECURES_LOANS.TITLE': 'Your balance secures your loans',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.ACCOUNT_ISSUE.BUTTON': 'Contact support',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.ACCOUNT_ISSUE.TEXT':
      'Something about your account kept this order from running. Our team can help.',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.ACCOUNT_ISSUE.TITLE': 'We couldn’t run this order',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.ASSET_NOT_TRADABLE.TEXT':
      'We’ve paused this order. Cancel it, or resume it if {{assetName}} can be traded again.',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.ASSET_NOT_TRADABLE.TITLE':
      '{{assetName}} can’t be traded',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.ACCOUNT_RESTRICTED.TEXT':
      'So we paused this order. You can resume it once you may trade again.',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.ACCOUNT_RESTRICTED.TITLE':
      'Your account couldn’t trade',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.MISSING_PAYMENT_METHOD.BUTTON': 'Change payment',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.MISSING_PAYMENT_METHOD.TEXT':
      'We can’t charge the one you chose. Pick another so that this order can run.',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.MISSING_PAYMENT_METHOD.TITLE':
      'This order needs a payment method',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.REAUTHORIZATION_REQUIRED.BUTTON': 'Reconnect bank',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.REAUTHORIZATION_REQUIRED.TEXT':
      'Your bank asks you to sign in again before we can collect from it.',
    'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.REAUTHORIZATION_REQUIRED.TITLE':
      'Your bank link has expired',
  },
  orderTexts,
);

/**
 * Lets components import the helpers directly, without going through detailTexts. All three come
 * from the same object and so share one table; the parent folder's texts export a useTranslation
 * too, which makes the import path decide which keys a component can use. Trans is meant for a
 * message with a tag in it: MARKET_OPEN_IN holds <TimeLeft/>, a place for a component, which a
 * plain string could not render. Pulled off the object like this, the helpers are called without
 * it as their this value.
 */
export const { t, useTranslation, Trans } = detailTexts;
