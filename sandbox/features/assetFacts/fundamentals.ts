import { type Fundamentals, getFundamentals } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer } from '../../core/answer';
import { findIn } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { EQUITY_MARKETS } from '../market/pairs';
import { readMarket } from '../market/tickers';

/** In dollars a share, over a year. */
export const DIVIDENDS: Record<string, string> = {
  ALDV: '3.40',
  HTWF: '1.88',
  MRDB: '3.12',
  FJDL: '1.20',
  WBRD: '2.08',
};

export function requireEquity(symbol: unknown) {
  const market = EQUITY_MARKETS.find(({ base }) => base.asset === symbol);
  if (!market) throw new Refusal('Unknown asset', { status: 404, field: 'symbol' });
  return market;
}

export const fundamentalsAnswer = answer(getFundamentals, ({ world, query }) => {
  const market = requireEquity(query.symbol);
  const { asset, supply, subclass, price, volatility, growth } = market.base;
  const { last, volume } = readMarket(world, market);
  const dividend = findIn(DIVIDENDS, asset);
  // The faster a company grows and the more it swings, the more its earnings cost.
  const earnings = Decimal.div(price, 8 + growth * 60 + volatility * 400).toDecimalPlaces(2);
  const ofKind =
    subclass === 'etf'
      ? {
          expense_ratio: new Decimal(volatility).div(4).toFixed(),
          prospectus_url: `https://vorlan.example/prospectus/${asset}`,
        }
      : { earnings_per_share: earnings.toFixed(), pe_ratio: last.div(earnings).toFixed(2) };
  const data: Fundamentals = {
    market_cap: last.mul(supply).toFixed(0),
    average_volume: volume.toFixed(),
    dividend_yield: dividend && Decimal.div(dividend, last).toFixed(4),
    ...ofKind,
  };
  return { data };
});
