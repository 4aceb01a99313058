import type { FuturesOpenPosition } from '@frontend/futures-handlers';
import { getFuturesTicker$ } from '@frontend/monorepo-websocket-legacy';
import { roundResult } from '@frontend/trading-utils';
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
  /** That of the entry for as long as no other is known. */
  markPrice: number;
  liquidationPrice?: number;
  /** Set for a position that can lose no more than its own margin. */
  maxFixedLeverage?: number;
  margin: number;
  /** The profit or loss, in the form that each reader knows it by; missing while there is no price. */
  net?: number;
  netUSD?: number;
  profitAndLoss?: number;
  costUSD: number;
  unrealizedFunding: number;
  openedAt?: string;
}

const CENTS = 2;

export function transformOpenPositionsFromFuturesRest({
  pnl,
  unrealizedFunding = 0,
  ...position
}: FuturesOpenPosition): FuturesPosition {
  const { instrument, type, size, entryPrice } = position;
  const known = position.markPrice ?? getFuturesTicker$(instrument.toUpperCase())?.price.peek();
  const markPrice = known ?? entryPrice;
  const rise = Decimal.sub(markPrice, entryPrice).mul(size);
  const gain = roundResult(type === 'buy' ? rise : rise.neg(), CENTS).toNumber();
  // The margin is in dollars, and so is what is gained on it.
  const net = pnl ?? (known === undefined ? undefined : gain);
  return {
    ...position,
    markPrice,
    unrealizedFunding,
    net,
    netUSD: net,
    profitAndLoss: net,
    costUSD: Decimal.mul(size, markPrice).toDecimalPlaces(CENTS).toNumber(),
  };
}

/** The profit or loss as a part of the margin. */
export const getReturnOnMargin = ({
  net,
  margin,
}: Pick<FuturesPosition, 'net' | 'margin'>): number | undefined =>
  net === undefined || !margin ? undefined : net / margin;

/** By the contract, in capitals; of two for one contract the later holds. */
export const toPositionMap = (
  positions: readonly FuturesOpenPosition[],
): Readonly<Record<string, FuturesPosition>> =>
  Object.fromEntries(
    positions.map((position) => [
      position.instrument.toUpperCase(),
      transformOpenPositionsFromFuturesRest(position),
    ]),
  );
