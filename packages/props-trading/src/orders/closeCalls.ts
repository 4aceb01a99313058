import type { PropPosition } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { fillNotional, type PropBookLevel, roundToLot } from './volumeWeighted';

/** What the customer reads when an amount can't be sold. */
export const SELL_FAILURES = {
  noPositions: 'No positions to sell',
  invalidAmount: 'Invalid sell amount',
  noPrice: 'Current price is unavailable',
  belowLot: 'Amount too small for minimum order size',
  failed: 'Sell failed',
  partial: 'Sell partially completed. Please check your balance.',
} as const;

export type ClosablePosition = Pick<PropPosition, 'trade_id' | 'volume_open'>;

export interface PropCloseCall {
  tradeId: string;
  /** Without it, the whole position is closed. */
  amount?: string;
}

const DECIMALS_WITHOUT_LOT = 8;

const decimalsOfLot = (lot: Decimal | undefined): number =>
  lot?.gt(0) ? Math.max(0, -lot.log(10).floor().toNumber()) : DECIMALS_WITHOUT_LOT;

/** With as many decimals as the lot size has room for, never rounded up. */
export const volumeToString = (volume: Decimal, lot: Decimal | undefined): string =>
  volume.toFixed(decimalsOfLot(lot), Decimal.ROUND_DOWN);

/** Turns an amount in US dollars into what has to be closed, the oldest position first. */
export function buildCloseCalls(
  positions: readonly ClosablePosition[],
  sellAmountUsd: number,
  bids: readonly PropBookLevel[],
  leverage: number,
  lotSize?: number | string,
): PropCloseCall[] {
  const lot = lotSize === undefined ? undefined : new Decimal(lotSize);
  const { volume } = fillNotional(bids, Decimal.mul(sellAmountUsd, leverage));
  if (!volume.gt(0)) throw new Error(SELL_FAILURES.noPrice);
  let target = roundToLot(volume, lot);
  if (!target.isFinite() || !target.gt(0)) throw new Error(SELL_FAILURES.belowLot);

  const calls: PropCloseCall[] = [];
  for (const { trade_id: tradeId, volume_open } of positions) {
    if (!target.gt(0)) break;
    const open = new Decimal(volume_open || 0);
    if (!open.gt(0)) continue;
    if (open.gt(target)) {
      const partial = roundToLot(target, lot);
      if (partial.gt(0)) calls.push({ tradeId, amount: volumeToString(partial, lot) });
      break;
    }
    calls.push({ tradeId });
    target = target.minus(open);
  }
  return calls;
}
