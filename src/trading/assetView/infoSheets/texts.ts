/*
 * Holds the English wording for the info panels of the asset page and hands out the translator
 * that looks it up. The flat table goes through defineTexts, and the t and useTranslation that
 * come back are exported for use elsewhere. getRangeWords sits on top of them: it turns a span
 * into the title, description and four labels of a price range, building the keys from the span,
 * so the names in the table and the pattern in that function have to change together.
 */
import type { RangeIntervalKey } from '@frontend/asset-stats';
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Keys are what ties the wording to its users and to the German and French tables, so renaming one
 * here means renaming it there too. The two range descriptions are not interchangeable: the
 * 24-hour one speaks of prices, the 52-week one of closing prices. {{APP_TITLE}} is a placeholder
 * filled in at lookup and has to keep its exact spelling.
 */
export const infoSheetTexts = defineTexts({
  'ADP.EARN': 'Earn',
  'ASSET_DETAIL.INFO_PANEL.CURRENT_PRICE': 'Now',
  'ASSET_DETAIL.INFO_PANEL.RANGE_24H_DESCRIPTION':
    'The lowest and the highest price of the past 24 hours. The marked stretch is the way from the price a day ago to the price now.',
  'ASSET_DETAIL.INFO_PANEL.RANGE_24H_HIGH': '24-hour high',
  'ASSET_DETAIL.INFO_PANEL.RANGE_24H_LOW': '24-hour low',
  'ASSET_DETAIL.INFO_PANEL.RANGE_24H_OPEN': 'A day ago',
  'ASSET_DETAIL.INFO_PANEL.RANGE_24H_TITLE': '24-hour range',
  'ASSET_DETAIL.INFO_PANEL.RANGE_52W_DESCRIPTION':
    'The lowest and the highest closing price of the past 52 weeks. The marked stretch is the way from the price a year ago to the price now.',
  'ASSET_DETAIL.INFO_PANEL.RANGE_52W_HIGH': '52-week high',
  'ASSET_DETAIL.INFO_PANEL.RANGE_52W_LOW': '52-week low',
  'ASSET_DETAIL.INFO_PANEL.RANGE_52W_OPEN': 'A year ago',
  'ASSET_DETAIL.INFO_PANEL.RANGE_52W_TITLE': '52-week range',
  'ASSET_DETAIL.INFO_PANEL.TRADING_ACTIVITY_DESCRIPTION':
    'What others are buying and selling on {{APP_TITLE}}, as it happens. It shows the market’s mood, and says nothing of where the price goes next.',
  'ASSET_DETAIL.INFO_PANEL.TRADING_ACTIVITY_TITLE': 'Trading activity',
  'ASSET_DETAIL.MARKET_HOURS.AFTER_MARKET': 'After hours',
  'ASSET_DETAIL.MARKET_HOURS.CLOSED': 'Closed',
  'ASSET_DETAIL.MARKET_HOURS.NOTE': 'On New York’s weekdays, shown in your time.',
  'ASSET_DETAIL.MARKET_HOURS.OPEN': 'Open',
  'ASSET_DETAIL.MARKET_HOURS.OVERNIGHT': 'Overnight',
  'ASSET_DETAIL.MARKET_HOURS.PRE_MARKET': 'Pre-market',
  'AVAILABLE_TO_TRADE.PANEL.BODY':
    'Your balance, less what earns or is in a bundle, and what is set aside for open orders, withdrawals and deposits that haven’t settled.',
  'AVAILABLE_TO_TRADE.PANEL.HEADING': 'Available to trade',
  'AVERAGE_BUY_PRICE.PANEL.BODY':
    'What you paid for one unit on average, over all that you still own.',
  'AVERAGE_BUY_PRICE.PANEL.HEADING': 'Average buy price',
  'AVERAGE_BUY_PRICE.PANEL.LEARN_MORE': 'Learn more',
  'COST_BASIS.LABEL': 'Cost basis',
  'COST_BASIS.PANEL.BODY':
    'What you paid for all that you own now: the amount times your average buy price.',
  'COST_BASIS.PANEL.LEARN_MORE': 'Learn more',
  'FUTURES.REVIEW.CONVERT_TOOLTIP.BODY':
    'A position is backed in the currency in which it settles. What you pay with is converted into that currency first.',
  'FUTURES.REVIEW.CONVERT_TOOLTIP.TITLE': 'Why your money is converted',
  'PAYMENT_METHODS.FEE_PANEL.TITLE': 'Fees',
  'UNREALIZED_RETURN.PANEL.BODY':
    'What you would gain or lose by selling everything at today’s price, before fees. It moves with the market until you sell.',
  'UNREALIZED_RETURN.PANEL.HEADING': 'Unrealized return',
  'UNREALIZED_RETURN.PANEL.LEARN_MORE': 'Learn more',
});
/**
 * Both are taken from this table's result, so they belong to its keys; the type of t also serves
 * below as the type of the translator that getRangeWords accepts.
 */
export const { t, useTranslation } = infoSheetTexts;

/**
 * Puts the span into the middle of each key, so '52W' looks up RANGE_52W_TITLE and gives "52-week
 * range" in English. A span therefore needs five entries in the table: TITLE, DESCRIPTION, LOW,
 * HIGH and OPEN. Only currentLabel is the same for every span. The translator comes in as an
 * argument, so the function calls no hook itself and the caller decides which language applies.
 * Searching the code for a full range key will not lead here, because the keys are assembled at
 * run time.
 */
export const getRangeWords = (span: RangeIntervalKey, translate: typeof t) => ({
  title: translate(`ASSET_DETAIL.INFO_PANEL.RANGE_${span}_TITLE`),
  description: translate(`ASSET_DETAIL.INFO_PANEL.RANGE_${span}_DESCRIPTION`),
  labels: {
    lowLabel: translate(`ASSET_DETAIL.INFO_PANEL.RANGE_${span}_LOW`),
    highLabel: translate(`ASSET_DETAIL.INFO_PANEL.RANGE_${span}_HIGH`),
    openLabel: translate(`ASSET_DETAIL.INFO_PANEL.RANGE_${span}_OPEN`),
    currentLabel: translate('ASSET_DETAIL.INFO_PANEL.CURRENT_PRICE'),
  },
});
