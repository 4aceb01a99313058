/*
 * Holds the English texts of the balance, stats and trading activity sections, and joins those of
 * the info sheets to them. Components read them by key through the `useTranslation` exported at
 * the end.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { infoSheetTexts } from '../infoSheets/texts';

/**
 * The part after `ASSET_DETAIL.STATS.` is a row's name in `STAT_ROWS`, and the same key with
 * `_INFO` holds its explanation: `PE_RATIO` goes with `PE_RATIO_INFO`. A new row needs both. Rows
 * that read the same field can still need their own words, as `MARKET_CAP` and `NET_ASSETS` do.
 * `VOLUME` tells of worth and `AVERAGE_VOLUME` of a number of shares, in line with their formats
 * 'sum' and 'count'.
 */
export const sectionTexts = defineTexts(
  {
    'ASSET_DETAIL.BALANCE.AMOUNT': 'Amount',
    'ASSET_DETAIL.BALANCE.ERROR': 'We couldn’t load your balance',
    'ASSET_DETAIL.BALANCE.NOT_AVAILABLE': 'Not available',
    'ASSET_DETAIL.BALANCE.DEPOSIT': 'Deposit',
    'ASSET_DETAIL.BALANCE.WITHDRAW': 'Withdraw',
    'ASSET_DETAIL.BALANCE.TITLE': 'You own',
    'ASSET_DETAIL.BALANCE.VALUE': 'Value',
    'ASSET_DETAIL.STATS.AVERAGE_VOLUME': 'Average volume',
    'ASSET_DETAIL.STATS.AVERAGE_VOLUME_INFO': 'How many shares change hands on a usual day.',
    'ASSET_DETAIL.STATS.DIVIDEND_YIELD': 'Dividend yield',
    'ASSET_DETAIL.STATS.DIVIDEND_YIELD_INFO':
      'The dividends of the past year, as a part of today’s price.',
    'ASSET_DETAIL.STATS.EARNINGS': 'Earnings per share',
    'ASSET_DETAIL.STATS.EARNINGS_INFO':
      'The company’s profit of the past year, divided by the number of its shares.',
    'ASSET_DETAIL.STATS.ERROR': 'We couldn’t load these figures',
    'ASSET_DETAIL.STATS.EXPENSE_RATIO': 'Expense ratio',
    'ASSET_DETAIL.STATS.EXPENSE_RATIO_INFO':
      'What the fund takes each year for its running costs. It is part of the price, and not charged to you apart.',
    'ASSET_DETAIL.STATS.MARKET_CAP': 'Market cap',
    'ASSET_DETAIL.STATS.MARKET_CAP_INFO':
      'The price times all the units in circulation: what the market thinks the whole is worth.',
    'ASSET_DETAIL.STATS.NET_ASSETS': 'Net assets',
    'ASSET_DETAIL.STATS.NET_ASSETS_INFO':
      'The worth of all that the fund holds, less what it owes.',
    'ASSET_DETAIL.STATS.PE_RATIO': 'P/E ratio',
    'ASSET_DETAIL.STATS.PE_RATIO_INFO':
      'The price divided by the earnings per share. The higher it is, the more growth buyers expect.',
    'ASSET_DETAIL.STATS.RANK': 'Rank',
    'ASSET_DETAIL.STATS.RANK_INFO': 'Its place among all crypto assets, by market cap.',
    'ASSET_DETAIL.STATS.SUPPLY': 'Circulating supply',
    'ASSET_DETAIL.STATS.SUPPLY_INFO': 'How many units exist and can be traded.',
    'ASSET_DETAIL.STATS.TITLE': 'Stats',
    'ASSET_DETAIL.STATS.VOLUME': '24-hour volume',
    'ASSET_DETAIL.STATS.VOLUME_INFO': 'The worth of all that was traded in the past 24 hours.',
    'ASSET_DETAIL.TRADING_ACTIVITY.EXPLAIN': 'About trading activity',
    'ASSET_DETAIL.TRADING_ACTIVITY.FEED': 'Live trades',
  },
  infoSheetTexts,
);
/**
 * Taken from the joined set, so one hook serves the sections' own keys and those of the info
 * sheets.
 */
export const { useTranslation } = sectionTexts;
