/*
 * Answers the stock calls: the searchable list, details, market hours, the customer's account and
 * the fees. List and details both build their rows with toEquity from the latest ticker figures,
 * so a stock looks the same in either. The account part depends on the customer's country and on
 * whether the onboarding flow is still due.
 */
import { FlowNames } from '@frontend/kyc-flows/table';
import {
  type Equity,
  type EquityAccount,
  getAllEquities,
  getEquityAccountInfo,
  getEquityDetails,
  getEquityFees,
  getEquityMarketHours,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { asTexts, findIn, isTrue } from '../../core/input';
import type { World } from '../../core/world';
import { lendingStatusOf } from '../stockLending/enrolment';
import { isIn } from '../trade/situations';
import type { Resident } from '../verification/defineFlow';
import { isDue } from '../verification/standing';
import { isInSector } from './categories';
import { listedMarkets, type Market } from './pairs';
import { isHalted, marketWindows, SELL_FEES } from './stockMarket';
import { readLast } from './tickers';

/** Allowed in five days of trading. */
const DAY_TRADES = 3;

/**
 * Figures leave as text in plain notation, and sortEquities turns them back into numbers.
 */
function toEquity(world: World, market: Market): Equity {
  // A trade status of whatever kind makes the stock sell-only below; only its absence means
  // enabled.
  const { asset, name, supply, tradeStatus } = market.base;
  const { last, changePercent, volume } = readLast(world, market);
  return {
    symbol: asset,
    name,
    short_name: name.split(' ')[0] ?? name,
    type: market.base.subclass,
    price: last.toFixed(),
    change_pct: changePercent.toFixed(),
    market_cap: last.mul(supply).toFixed(0),
    volume: volume.toFixed(),
    instrument_status: tradeStatus === undefined ? 'enabled' : 'sell_only',
  };
}

/**
 * Symbol and name are joined into one text, so part of either will do, in upper or lower case.
 */
const matches = ({ base }: Market, search: string) =>
  `${base.asset} ${base.name}`.toLowerCase().includes(search.toLowerCase());

/**
 * Each function returns a key of which the smallest comes first. Numbers are therefore negated to
 * put the largest on top, while names stay as they are.
 */
const SORT_FIELDS: Record<string, (equity: Equity) => string | number> = {
  market_cap: ({ market_cap }) => -Number(market_cap),
  change_pct: ({ change_pct }) => -Number(change_pct),
  price: ({ price }) => -Number(price),
  // Ranks by money traded, not by shares: 100 shares at 50 give -5000 and come before 1000 shares
  // at 2 with -2000.
  volume: ({ volume, price }) => -Number(volume) * Number(price),
  name: ({ name = '' }) => name,
};

/** Largest first, or in letter order, unless the caller turns it round. */
function sortEquities(equities: Equity[], sortBy: unknown, sortOrder: unknown): Equity[] {
  const fieldOf = findIn(SORT_FIELDS, sortBy);
  // Without a known sort field the order of the market list is kept.
  if (!fieldOf) return equities;
  const sorted = equities.toSorted((one, other) => (fieldOf(one) < fieldOf(other) ? -1 : 1));
  // Numeric keys run from large to small, so ascending means reversing them. Names run from A to Z
  // already and must not be reversed.
  return sortOrder === 'ascending' && sortBy !== 'name' ? sorted.reverse() : sorted;
}

/** Stocks are held with a broker in the United States, which customers apply to. */
export const hasStockAccount = (resident: Resident): boolean =>
  resident.customer.country === 'US' && !isDue(resident, FlowNames.EquitiesOnboarding);

/** Or can apply for an account. */
export const mayHoldStocks = (resident: Resident): boolean =>
  hasStockAccount(resident) || isDue(resident, FlowNames.EquitiesOnboarding);

export function readStockAccount(call: Resident): EquityAccount {
  // An empty object stands for having no account, and the fields below appear only with one.
  if (!hasStockAccount(call)) return {};
  // The situation uses up the whole allowance: 3 trades counted and 0 left. Otherwise it is 0
  // counted and 3 left.
  const used = isIn(call, 'patternDayTrader') ? DAY_TRADES : 0;
  return {
    alpaca_account_number: `EQ-${call.customer.accountId}`,
    stock_lending_status: lendingStatusOf(call),
    pattern_day_trading: {
      trades_left: DAY_TRADES - used,
      daytrade_count: used,
      flagged: false,
      protection_active: true,
    },
  };
}

export const equityAnswers = [
  answer(getAllEquities, ({ world, query }) => {
    const { search, subclass, symbols, categories, tradable, sort_by, sort_order } = query;
    // A filter that is absent lets everything through, and those given must all hold. Shares
    // listed since the world began are included.
    const found = listedMarkets(world, 'equity').filter(
      (market) =>
        (!symbols || asTexts(symbols).includes(market.base.asset)) &&
        (!subclass || asTexts(subclass).includes(market.base.subclass)) &&
        (!categories || isInSector(market.base.asset, asTexts(categories))) &&
        (!search || matches(market, String(search))) &&
        (!isTrue(tradable) || market.isOnline),
    );
    // All matches are priced before paging, because the sort needs the figures of every one.
    const equities = found.map((market) => toEquity(world, market));
    const size = Number(query.page_size) || 30;
    // Pages count from 1. Page 2 with a size of 4 starts at 4 and covers the fifth to the eighth;
    // a missing, zero or negative page gives the first.
    const start = Math.max(0, (Number(query.page) || 1) - 1) * size;
    // The counts cover all matches, not just this page, so the client can tell how many pages
    // there are.
    return {
      data: sortEquities(equities, sort_by, sort_order).slice(start, start + size),
      count: found.length,
      count_tradable: found.filter(({ isOnline }) => isOnline).length,
    };
  }),
  answer(getEquityDetails, ({ world, query }) =>
    Object.fromEntries(
      listedMarkets(world, 'equity')
        .filter(({ base }) => asTexts(query.symbols).includes(base.asset))
        .map((market) => [
          market.base.asset,
          {
            ...toEquity(world, market),
            status: isHalted(world, market.base) ? 'halted' : 'active',
            subclass: market.base.subclass,
            fractionable: !market.base.inWholeShares,
          },
        ]),
    ),
  ),
  answer(getEquityMarketHours, ({ world, query }) => ({
    'market-windows': marketWindows(world, query),
  })),
  answer(getEquityAccountInfo, readStockAccount),
  answer(getEquityFees, () => ({ fees: SELL_FEES })),
];
