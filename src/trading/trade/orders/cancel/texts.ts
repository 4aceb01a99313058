/*
 * Holds the English texts for cancelling orders and pre-orders: questions, button labels and the
 * messages that follow. The keys are referred to by name in the table of words and in the
 * announcements, so a renamed key must change there too.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * `t` is exported beside the hook for code that runs outside a component, such as the toasts. The
 * key that ends in `_final` isn't used by name: it is chosen when its base key is translated with
 * the context `final`, so the two must keep the same stem.
 */
export const { t, useTranslation } = defineTexts({
  'EQUITIES.IPO.PRE_ORDER_CANCEL_ALERT_BODY':
    'You won’t get any shares of this offering, unless you order again before it closes.',
  'EQUITIES.IPO.PRE_ORDER_CANCEL_ALERT_BODY_final':
    'You won’t get any shares of this offering, and can’t order them again.',
  'EQUITIES.IPO.PRE_ORDER_CANCEL_ALERT_TITLE': 'Cancel this pre-order?',
  'EQUITIES.IPO.PRE_ORDER_CANCEL_SUCCESS_TOAST': 'Pre-order cancelled',
  'ORDERS.CANCEL.QUEUED_EQUITY_BODY':
    'Your {{symbol}} order won’t be placed, and what was set aside for it is available again.',
  'ORDERS.CANCEL.RECURRING_BODY': 'It won’t run again. The trades it has made stay as they are.',
  'ORDERS.CANCEL.RECURRING_CONFIRM': 'Yes, cancel it',
  'ORDERS.CANCEL.RECURRING_KEEP': 'Keep order',
  'ORDERS.CANCEL.RECURRING_SUCCESS_TOAST': 'Recurring order cancelled',
  'ORDERS.CANCEL.RECURRING_TITLE': 'Cancel this recurring order?',
  'ORDERS.CANCEL.UNKNOWN':
    'We can’t tell yet whether your order was cancelled. Check your orders in a moment.',
  'PTL.CUSTOM.ACTION_DETAILS.CANCEL_ALERT.BODY': 'It won’t run, and nothing will be charged.',
  'PTL.CUSTOM.ACTION_DETAILS.CANCEL_ALERT.CANCEL_CONFIRM': 'Yes, cancel it',
  'PTL.CUSTOM.ACTION_DETAILS.CANCEL_ALERT.NO': 'Keep order',
  'PTL.CUSTOM.ACTION_DETAILS.CANCEL_ALERT.TITLE': 'Cancel this order?',
  'PTL.CUSTOM.ACTION_DETAILS.CANCEL_SUCCESS_TOAST': 'Order cancelled',
  'PTL.QUEUED.ACTION_DETAILS.CANCEL_ALERT.TITLE': 'Cancel this queued order?',
  'PTL.QUEUED.ACTION_DETAILS.CANCEL_SUCCESS_TOAST': 'Queued order cancelled',
});
