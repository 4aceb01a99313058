/*
 * Holds the English texts of the sheets in this folder: available balance, buying limits, the
 * largest order and what is available to trade. The returned hook serves the components, while the
 * sheets defined as plain functions call `t` directly.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Several keys are put together in code, so a search for the full key finds no use: SUBHEADING_
 * takes CARD, GOOGLE or ACH_PLAID, MAXIMUM_LIMIT takes BUY or SELL, and the loan variant picks
 * LOAN_BODY. Rename such a key together with the code that builds it.
 */
export const { t, useTranslation } = defineTexts({
  'PTL.AVAILABLE_BALANCE.HEADING': 'Available balance',
  'PTL.AVAILABLE_BALANCE.TOTAL': 'Total',
  'PTL.AVAILABLE_BALANCE.ON_HOLD': 'On hold',
  'PTL.AVAILABLE_BALANCE.AVAILABLE': 'Available',
  'PTL.BUYING_LIMIT.HEADING': 'Buying limit',
  'PTL.BUYING_LIMIT.SUBHEADING_CARD': 'What you can buy with cards in any seven days.',
  'PTL.BUYING_LIMIT.SUBHEADING_GOOGLE': 'What you can buy with your wallet in any seven days.',
  'PTL.BUYING_LIMIT.SUBHEADING_ACH_PLAID': 'What you can buy from your bank in any seven days.',
  'PTL.BUYING_LIMIT.FOOTER': 'Want to buy more?',
  'PTL.BUYING_LIMIT.FOOTER_CTA': 'Deposit money',
  'PTL.BUYING_LIMIT.LIMIT': 'Limit',
  'PTL.BUYING_LIMIT.USED': 'Used',
  'PTL.BUYING_LIMIT.AVAILABLE': 'Available',
  'PTL.MAXIMUM_LIMIT.BUY.HEADING': 'The most you can buy at once',
  'PTL.MAXIMUM_LIMIT.BUY.BODY':
    'A larger order could push the price up against you. To buy more, place several smaller orders.',
  'PTL.MAXIMUM_LIMIT.SELL.HEADING': 'The most you can sell at once',
  'PTL.MAXIMUM_LIMIT.SELL.BODY':
    'A larger order could push the price down against you. To sell more, place several smaller orders.',
  'PTL.MAXIMUM_LIMIT.FOOTER.ACTION': 'About price protection',
  'AVAILABLE_TO_TRADE.PANEL.HEADING': 'Available to trade',
  'AVAILABLE_TO_TRADE.PANEL.BODY':
    'Your balance, less what earns or is in a bundle, and what is set aside for open orders, withdrawals and deposits that haven’t settled.',
  'AVAILABLE_TO_TRADE.PANEL.LOAN_BODY':
    'Your balance, less what secures your loans and what is set aside for open orders and withdrawals.',
});
