/*
 * Holds the English texts of the asset page's earning section and gives out the useTranslation
 * hook that reads them by key.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * A name in double braces is filled from the object passed to `t`, so it must match the caller's:
 * EarnSection passes `amount`, and an amount of 5 reads "5 allocated". The entries ending in _one
 * and _other are the singular and plural of one text and have to change together.
 */
export const { useTranslation } = defineTexts({
  'ADP.EARN': 'Earn',
  'ASSET_DETAIL.EARN.ALLOCATE': 'Start earning',
  'ASSET_DETAIL.EARN.ALLOCATED': '{{amount}} allocated',
  'ASSET_DETAIL.EARN.AVAILABLE': '{{amount}} available',
  'ASSET_DETAIL.EARN.DEALLOCATE': 'Stop earning',
  'ASSET_DETAIL.EARN.DETAILS': 'See what it earns',
  'ASSET_DETAIL.EARN.UTILIZED':
    'Some of it is in use to generate rewards. You can still trade or withdraw that part.',
  'PTL.CONFIRM.INFO.AUTO_EARN.SHEET.AUTO_REWARDS_one': 'Automatic rewards on {{count}} asset',
  'PTL.CONFIRM.INFO.AUTO_EARN.SHEET.AUTO_REWARDS_other': 'Automatic rewards on {{count}} assets',
  'PTL.CONFIRM.INFO.AUTO_EARN.SHEET.NO_LOCKUP': 'Nothing is locked up.',
  'PTL.CONFIRM.INFO.AUTO_EARN.SHEET.PAID_DIRECTLY': 'Paid straight into your balance.',
  'PTL.CONFIRM.INFO.AUTO_EARN.SHEET.START_EARNING': 'While Auto Earn is on.',
  'PTL.CONFIRM.INFO.AUTO_EARN.SHEET.TRADE_ANYTIME': 'Trade at any time',
  'PTL.CONFIRM.INFO.AUTO_EARN.SHEET.WEEKLY_PAYOUTS': 'Weekly payouts',
});
