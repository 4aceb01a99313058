/*
 * Answers with the key figures and a description of one equity, either a stock or a fund. Size,
 * yield and price ratio are worked out from the last market price at each request, while the
 * earnings come from the asset's own seed figures. requireEquity finds the market first and is
 * also what the corporate actions use to check their symbol, as they do DIVIDENDS for the
 * payments.
 */
import { type Fundamentals, getFundamentals } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer } from '../../core/answer';
import { findIn } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { findMarket } from '../market/pairs';
import { readMarket } from '../market/tickers';

/** In dollars a share, over a year. */
export const DIVIDENDS: Record<string, string> = {
  ALDV: '3.40',
  HTWF: '1.88',
  MRDB: '3.12',
  FJDL: '1.03',
  WBRD: '2.08',
};

/**
 * Texts for the description, found by the same asset codes as DIVIDENDS.
 */
const BUSINESSES: Record<string, string> = {
  ALDV: 'Alder & Vane makes tools and fittings for builders, and sells them in its own stores in some forty countries.',
  QTRA: 'Quantara designs the chips that data centres use to train and run large computer models. Other companies build them.',
  EMLN: 'Emberline builds electric cars and vans, and runs a network of charging stations along motorways.',
  HTWF: 'Hartwell Foods sells breakfast cereals, soups and frozen meals under a dozen household names.',
  MRDB: 'Meridane is a bank for households and small firms. It lives mostly from mortgages and business loans.',
  LMNO: 'Lumeno grinds lenses and builds cameras for microscopes, satellites and factories.',
  FJDL: 'Fjordal carries containers and cars across the North Atlantic with a fleet of its own.',
  VTLS: 'Ventalis develops medicines for the heart and the lungs, and makes the devices that deliver them.',
  CVNS: 'Corvane writes the software with which airlines and railways plan their routes and sell their seats.',
  BRKF: 'Brackenfield runs wind farms and gas power stations, and sells their electricity to cities.',
  LUMR: 'Lumara builds arms and grippers for warehouses. Its machines sort some four million parcels a day.',
  NWND: 'Northwell plans, builds and runs wind farms off the coasts of northern Europe.',
  PLCD: 'Pellucid makes blood tests that give their answer at the doctor’s, within a quarter of an hour.',
  WBRD: 'This fund holds some 1,500 large and mid-sized companies from all developed markets, each by its size.',
  GRNB: 'This fund holds companies that own power lines, railways and water works, and that earn steady fees from them.',
};

export function requireEquity(symbol: unknown) {
  const market = findMarket(String(symbol), 'equity');
  // A symbol without a market and a market whose base is no equity end in the same 404.
  if (market?.base.assetClass !== 'equity')
    throw new Refusal('Unknown asset', { status: 404, field: 'symbol' });
  return market;
}

export const fundamentalsAnswer = answer(getFundamentals, ({ world, query }) => {
  const market = requireEquity(query.symbol);
  const { asset, supply, subclass, price, volatility, growth } = market.base;
  // The live side of the figures: `last` moves the market cap, the yield and the price ratio.
  const { last, volume } = readMarket(world, market);
  const dividend = findIn(DIVIDENDS, asset);
  // The faster a company grows and the more it swings, the more its earnings cost.
  const earnings = Decimal.div(price, 8 + growth * 60 + volatility * 400).toDecimalPlaces(2);
  // A fund gets its costs and a prospectus, anything else its earnings. With a price of 100,
  // growth of 0.1 and volatility of 0.02, the divisor above is 8 + 6 + 8 = 22 and the earnings are
  // 4.55; at a last price of 110 the ratio is then 24.18.
  const ofKind =
    subclass === 'etf'
      ? {
          expense_ratio: new Decimal(volatility).div(4).toFixed(),
          prospectus_url: `https://vorlan.example/prospectus/${asset}`,
        }
      : { earnings_per_share: earnings.toFixed(), pe_ratio: last.div(earnings).toFixed(2) };
  // The yield is a fraction, not a percentage: 3.40 a year at a last price of 340 gives 0.0100.
  // Without a dividend none is worked out.
  const known: Fundamentals = {
    market_cap: last.mul(supply).toFixed(0),
    average_volume: volume.toFixed(),
    dividend_yield: dividend && Decimal.div(dividend, last).toFixed(4),
    description: findIn(BUSINESSES, asset),
    ...ofKind,
  };
  // Keyed by the code of the asset that was found, not by the symbol as it was sent.
  return { data: { [asset]: known } };
});
