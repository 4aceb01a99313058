import type { FuturesOpenPosition } from '@frontend/futures-handlers';
import { Decimal } from 'decimal.js';

/** Its figures are in US dollars, unless they say otherwise. */
export interface FuturesPosition {
  /** The symbol of its contract. */
  instrument: string;
  /** "buy" is long, "sell" short. */
  type: 'buy' | 'sell';
  /** In units of the base. */
  size: number;
  entryPrice: number;
  markPrice: number;
  liquidationPrice?: number;
  /** Set for a position that can lose no more than its own margin. */
  maxFixedLeverage?: number;
  margin: number;
  net: number;
  netUSD: number;
  costUSD: number;
  profitAndLoss: number;
  unrealizedFunding: number;
  openedAt?: string;
}

export const transformOpenPositionsFromFuturesRest = ({
  pnl,
  unrealizedFunding = 0,
  ...position
}: FuturesOpenPosition): FuturesPosition => ({
  ...position,
  unrealizedFunding,
  // The margin is in dollars, and so is what is gained on it.
  net: pnl,
  netUSD: pnl,
  profitAndLoss: pnl,
  costUSD: Decimal.mul(position.size, position.markPrice).toDecimalPlaces(2).toNumber(),
});

/** By the contract, in capitals; of two for one contract the later holds. */
export const toPositionMap = (
  positions: readonly FuturesOpenPosition[],
): Readonly<Record<string, FuturesPosition>> =>
  Object.fromEntries(
    positions.map((position) => [
      (position.instrument ?? '').toUpperCase(),
      transformOpenPositionsFromFuturesRest(position),
    ]),
  );
