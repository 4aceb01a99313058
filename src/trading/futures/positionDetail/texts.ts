/*
 * Holds the English wording for a position's page, its chart and the notices about the futures
 * service, and hands out the functions that look it up. Components ask for a text by its dotted
 * key, so the wording can change here without touching them, while a renamed key has to be changed
 * wherever it is used.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Names in double braces are places for values: "{{asset}} futures" becomes "BTC futures" when
 * asset is BTC. "Long" and "Short" each stand under two keys, so a change to one leaves the other
 * as it was. The tests find buttons and rows by these words, for example "Edit limits", "None" and
 * "past 24 hours", and have to follow when such a text changes.
 */
export const positionDetailTexts = defineTexts({
  'FUTURES.PNL': 'Profit and loss',
  'FUTURES.POSITION_SIZE': 'Position size',
  'FUTURES.FUNDING_RATE': 'Funding rate',
  'FUTURES.OPEN_POSITION.YOUR_POSITION': 'Your position',
  'FUTURES.OPEN_POSITION.LONG': 'Long',
  'FUTURES.OPEN_POSITION.SHORT': 'Short',
  'FUTURES.OPEN_POSITION.SHARE_HINT': 'Shares your result as a picture',
  'FUTURES.OPEN_POSITION.DETAILS': 'Details',
  'FUTURES.OPEN_POSITION.DIRECTION': 'Direction',
  'FUTURES.OPEN_POSITION.FUNDING': 'Funding so far',
  'FUTURES.OPEN_POSITION.ENTRY': 'Entry price',
  'FUTURES.OPEN_POSITION.LIQUIDATION': 'Liquidation price',
  'FUTURES.OPEN_POSITION.MARGIN': 'Stake',
  'FUTURES.OPEN_POSITION.LIMITS': 'Limits',
  'FUTURES.OPEN_POSITION.STOP_LOSS': 'Stop-loss',
  'FUTURES.OPEN_POSITION.TAKE_PROFIT': 'Take-profit',
  'FUTURES.OPEN_POSITION.NO_LIMIT': 'None',
  'FUTURES.OPEN_POSITION.EDIT_LIMITS': 'Edit limits',
  'FUTURES.OPEN_POSITION.CLOSE': 'Close position',
  'FUTURES.OPEN_POSITION.ADD': 'Add',
  'FUTURES.OPEN_NEW_POSITION.OPEN_INTEREST': 'Open interest',
  'FUTURES.OPEN_NEW_POSITION.LONG': 'Long',
  'FUTURES.OPEN_NEW_POSITION.SHORT': 'Short',

  'FUTURES.DETAIL.TITLE': '{{asset}} futures',
  'FUTURES.DETAIL.DAY': 'past 24 hours',
  'FUTURES.DETAIL.HISTORY': 'Futures history',
  'FUTURES.DETAIL.ENDED':
    'Your position has ended. What was left of it goes back to your USD balance.',
  'FUTURES.DETAIL.LEFT':
    'This contract is no longer offered to you. You can close a position in it, but not open one.',
  'FUTURES.DETAIL.SEE_HISTORY': 'See what happened',
  'FUTURES.DETAIL.UNKNOWN.TITLE': 'This contract isn’t available',
  'FUTURES.DETAIL.UNKNOWN.BODY': 'It may have ended, or isn’t offered where you live.',
  'FUTURES.DETAIL.UNKNOWN.ACTION': 'See all contracts',

  'FUTURES.STATUS.DISABLED':
    'Trading is paused at the moment. Your positions and their limits stay.',
  'FUTURES.STATUS.OFFLINE':
    'The futures service is offline. Positions can be neither opened nor closed right now.',
  'FUTURES.STATUS.CONNECT': 'Connect again',
  'FUTURES.STATUS.RESTRICTED':
    'You can’t open futures positions at the moment. Those that are open keep their limits.',
  'FUTURES.STATUS.SESSION_ENDED':
    'We have lost the connection to your futures account. Your positions and their limits stay.',
  'FUTURES.STATUS.DEGRADED': 'The futures service is slow at the moment. Orders may take longer.',

  'FUTURES.CHART.SHOW_LINE': 'Show a line',
  'FUTURES.CHART.SHOW_CANDLES': 'Show candles',
  'FUTURES.CHART.LABEL': 'Price of {{asset}} over time',
  'FUTURES.CHART.FAILED': 'We couldn’t load the chart.',
  'FUTURES.CHART.ENTRY': 'Entry',
  'FUTURES.CHART.STOP_LOSS': 'Stop',
  'FUTURES.CHART.TAKE_PROFIT': 'Target',
});

/**
 * Components use the hook; t can also be called where React allows no hook, such as in a plain
 * function.
 */
export const { t, useTranslation } = positionDetailTexts;
