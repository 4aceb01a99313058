import { weakMapMemoize } from '@reduxjs/toolkit';
import { Decimal } from 'decimal.js';
import { getPathChange, getPathPrice, type Prices } from '../markets';
import type { Holding } from './holdings';

/** Longer than ticks are ever held back: after it, the socket counts as cut. */
const MAX_PRICE_LAG_MS = 30_000;

/** Many figures ask for it with each delivery of prices, of which few holdings' own have changed. */
const getValueAt = weakMapMemoize(
  ({ balance, reported }: Holding, price: Decimal): Decimal =>
    price.mul(balance).plus(reported.parachainValue),
);

/** At the live price; without a current one, as the backend gave it last. */
function getExactValue(holding: Holding, prices: Prices): Decimal {
  const { path, reported } = holding;
  const isCurrent =
    prices.tickersUpdated && Date.parse(prices.lastUpdate) > reported.time - MAX_PRICE_LAG_MS;
  const price = path && isCurrent ? getPathPrice(path, prices) : undefined;
  return price ? getValueAt(holding, price) : new Decimal(reported.value);
}

/**
 * Rounded as it is shown before anything adds it, so that every total is the sum of the rows under
 * it. A return is worked out before: a few cents would be all or nothing.
 */
export const getValue = (holding: Holding, prices: Prices): string =>
  getExactValue(holding, prices).toDecimalPlaces(holding.decimals).toFixed();

export const getTotalValue = weakMapMemoize(
  (holdings: readonly Holding[], prices: Prices): string =>
    Decimal.sum(0, ...holdings.map((holding) => getValue(holding, prices))).toFixed(),
);

/** How the price moved in 24 hours, as a fraction; the portfolio's own currency has no such move. */
export const getDailyChange = ({ changePath }: Holding, prices: Prices): number | undefined =>
  changePath?.length ? getPathChange(changePath, prices) : undefined;

/** What was paid for all that has a known cost; nothing where nothing has. */
export function getCostBasis(holdings: readonly Holding[]): number | undefined {
  const costs = holdings.flatMap(({ costBasis }) => costBasis ?? []);
  return costs.length > 0 ? Decimal.sum(...costs).toNumber() : undefined;
}

/** The unrealised profit or loss on the same holdings. */
export const getUpnl = weakMapMemoize(
  (holdings: readonly Holding[], prices: Prices): number | undefined => {
    const profits = holdings.flatMap((holding) =>
      holding.costBasis ? getExactValue(holding, prices).minus(holding.costBasis) : [],
    );
    return profits.length > 0 ? Decimal.sum(...profits).toNumber() : undefined;
  },
);

/** A holding's own profit or loss, as a fraction of its cost; to the hundredth of a per cent. */
export function getReturn(holding: Holding, prices: Prices): number | undefined {
  if (!holding.costBasis || Number(holding.costBasis) <= 0) return undefined;
  const growth = getExactValue(holding, prices).div(holding.costBasis);
  return growth.minus(1).toDecimalPlaces(4).toNumber();
}
