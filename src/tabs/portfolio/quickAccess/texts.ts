/*
 * Holds the English texts of the quick access tiles and the portfolio actions, and exports the
 * hook that looks them up by key.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The card tile builds its subtitle key from a template, so a search for the whole key doesn't
 * find that use. Check such templates before renaming or removing a key.
 */
export const { useTranslation } = defineTexts({
  'PORTFOLIO.ACTIONS.buy': 'Buy',
  'PORTFOLIO.ACTIONS.transfer': 'Transfer',
  'PORTFOLIO.ACTIONS.convert': 'Convert',
  'PORTFOLIO.ACTIONS.deposit': 'Deposit',
  'PORTFOLIO.ACTIONS.sell': 'Sell',
  'PORTFOLIO.QUICK_ACCESS.BIXO.CTA_SUBTITLE': 'In Bixo',
  'PORTFOLIO.QUICK_ACCESS.BIXO.CTA_TITLE': 'Card',
  'PORTFOLIO.QUICK_ACCESS.BORROW.CTA_SUBTITLE': 'Without selling',
  'PORTFOLIO.QUICK_ACCESS.BORROW.CTA_TITLE': 'Borrow',
  'PORTFOLIO.QUICK_ACCESS.BORROW.TITLE': 'Borrowed',
  'PORTFOLIO.QUICK_ACCESS.EARN.CTA_SUBTITLE': 'Get rewards',
  'PORTFOLIO.QUICK_ACCESS.EARN.CTA_TITLE': 'Earn',
  'PORTFOLIO.QUICK_ACCESS.EARN.TITLE': 'Earning',
  'PORTFOLIO.QUICK_ACCESS.ORDERS.CTA_SUBTITLE': 'Time or price',
  'PORTFOLIO.QUICK_ACCESS.ORDERS.CTA_TITLE': 'Set an order',
  'PORTFOLIO.QUICK_ACCESS.ORDERS.TITLE': 'Orders',
});
