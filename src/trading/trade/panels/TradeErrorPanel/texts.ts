/*
 * Holds the English words of the trade error panels and hands out the tools that read them. The
 * keyed texts go into defineTexts, and the tools come from its result. From there errorPanels
 * builds its keys and looks up a Plaid code with hasText, the panel screens translate through
 * useTranslation, and the generic panel uses Trans for the text that has a link in it.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The code relies on how these keys are built. A topic passed to panel needs both endings:
 * 'PTL.ALERTS.FAILED' becomes 'PTL.ALERTS.FAILED.TITLE' and 'PTL.ALERTS.FAILED.BODY'. A Plaid key
 * ends in the error code, so adding one gives that code its own message with no other change, and
 * GENERIC serves the rest. In the generic error body the tag around the link must keep the number
 * 0, because its panel supplies the link under that key.
 */
export const errorTexts = defineTexts({
  'PTL.ALERTS.FAILED.TITLE': 'Your order didn’t go through',
  'PTL.ALERTS.FAILED.BODY':
    'Nothing was traded and nothing was paid. Try again, or contact us if this keeps happening.',
  'PTL.ALERTS.FAILED_TRANSACTION_FETCH.TITLE': 'We still can’t tell how your order ended',
  'PTL.ALERTS.FAILED_TRANSACTION_FETCH.BODY':
    'It may have gone through, so check your history before you order again. We’ll check once more before your next order.',
  'PTL.ALERTS.FAILED_TRANSACTION_FETCH.BUTTON': 'Go back',
  'API_ERROR.PTL.PLAID.GENERIC':
    'Your bank didn’t accept the payment, and nothing was paid. Try another way to pay.',
  'API_ERROR.PTL.PLAID.INSUFFICIENT_FUNDS':
    'Your bank account doesn’t hold enough for this order. Try a smaller amount or another way to pay.',
  'API_ERROR.PTL.PLAID.ITEM_LOGIN_REQUIRED':
    'The link to your bank has lapsed. Link it again, or choose another way to pay.',
  'PTL.ALERTS.DEPOSIT.QUOTE_EXPIRED.TITLE': 'Your payment arrived too late for this price',
  'PTL.ALERTS.DEPOSIT.QUOTE_EXPIRED.BODY':
    'Nothing was bought. The money is in your balance, and you can buy with it at the current price.',
  'PTL.ALERTS.UNCLEAR_PAYMENT.TITLE': 'Your order didn’t go through',
  'PTL.ALERTS.UNCLEAR_PAYMENT.BODY':
    'Nothing was bought. If your payment went through, the money is in your balance: look there before you pay again.',
  'PTL.ALERTS.QUOTE_EXPIRED.TITLE': 'This price has expired',
  'PTL.ALERTS.QUOTE_EXPIRED.BODY':
    'It ran out before your order reached us. Nothing was traded and nothing was paid.',
  'PTL.ALERTS.QUOTE_EXPIRED.BUTTON': 'Start a new order',
  'CANADA_REGULATORY.CAL_LIMIT_EXCEEDED.TITLE': 'This is over your yearly limit',
  'CANADA_REGULATORY.CAL_LIMIT_EXCEEDED.BODY':
    'Canadian rules limit how much of some crypto assets you can buy in twelve months. Try a smaller amount.',
  'PTL.ALERTS.INSUFFICIENT_MARGIN.TITLE': 'This money secures your loans',
  'PTL.ALERTS.INSUFFICIENT_MARGIN.BODY': 'Choose a smaller amount, or repay a loan first.',
  'PTL.ALERTS.INSUFFICIENT_FUNDS.TITLE': 'Your balance is too low',
  'PTL.ALERTS.INSUFFICIENT_FUNDS.BODY':
    'It no longer covers this order, so nothing was traded. Try a smaller amount.',
  'PTL.ALERTS.USER_LOCKED.TITLE': 'Trading is locked on your account',
  'PTL.ALERTS.USER_LOCKED.BODY': 'Nothing was traded. Our support team can help you unlock it.',
  'PTL.ALERTS.USER_LOCKED.BUTTON': 'Contact support',
  'PTL.ALERTS.PATTERN_DAY_TRADING_DETECTED.TITLE': 'You have no day trades left',
  'PTL.ALERTS.PATTERN_DAY_TRADING_DETECTED.BODY':
    'This order would mark your account as a pattern day trader’s, so we didn’t place it. You can place it once one of your day trades has lapsed, which takes up to five trading days.',
  'PTL.ALERTS.POTENTIAL_WASH_TRADE.TITLE': 'You have an opposite order open',
  'PTL.ALERTS.POTENTIAL_WASH_TRADE.BODY':
    'You can’t buy and sell the same stock at once. Cancel the other order or wait for it to fill.',
  'PTL.ALERTS.WALLET_PAY.GOOGLE.TITLE': 'Google Pay couldn’t pay',
  'PTL.ALERTS.WALLET_PAY.GOOGLE.BODY':
    'Nothing was paid. Check the card in your wallet, or choose another way to pay.',
  'PTL.ALERTS.WALLET_PAY.APPLE.TITLE': 'Apple Pay couldn’t pay',
  'PTL.ALERTS.WALLET_PAY.APPLE.BODY':
    'Nothing was paid. Check the card in your wallet, or choose another way to pay.',
  'PTL.ALERTS.WALLET_PAY.OPEN_SETTINGS': 'Open wallet',
  'PTL.ALERTS.DECLINES_EXCEEDED.TITLE': 'Too many declined payments',
  'PTL.ALERTS.DECLINES_EXCEEDED.BODY':
    'For your safety, this way to pay is paused for a day. Nothing was paid.',
  'PTL.ALERTS.DECLINES_EXCEEDED.BUTTON': 'Choose another way to pay',
  'PTL.ALERTS.DEPOSITS_EXCEEDED.TITLE': 'You’ve reached your buying limit',
  'PTL.ALERTS.DEPOSITS_EXCEEDED.BODY':
    'This order is more than is left of this method’s limit for seven days. Nothing was paid.',
  'PTL.ALERTS.DEPOSITS_EXCEEDED.BUTTON': 'Choose another way to pay',
  'PTL.ALERTS.METHOD_GONE.TITLE': 'You can’t pay this way',
  'PTL.ALERTS.METHOD_GONE.BODY':
    'This way to pay was removed, or isn’t available for this order. Nothing was paid.',
  'PTL.ALERTS.GENERIC_ERROR.TITLE': 'This trade isn’t available right now',
  'PTL.ALERTS.GENERIC_ERROR.BODY':
    'Try again in a few minutes, or place your order on <0>our website</0>.',
  'PTL.ALERTS.GENERIC_ERROR.FOOTER.TITLE': 'Does this keep happening?',
});

/**
 * Taken off the object so that they can be imported by name. The object itself is exported too,
 * because errorPanels derives its key type from it. Where a key is put together at run time, as
 * for a Plaid code, the type can't vouch for it, and hasText answers instead.
 */
export const { useTranslation, Trans, hasText } = errorTexts;
