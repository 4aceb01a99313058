import {
  type PropBookLevel,
  type PropHolding,
  roundToLot,
  takeOldest,
  valueOfVolume,
} from '@frontend/props-trading';
import { roundCharge, roundCredit, roundResult } from '@frontend/trading-utils';
import { Decimal } from 'decimal.js';

export const SALE_SHARES = ['0.25', '0.5', '0.75', '1'] as const;
export type SaleShare = (typeof SALE_SHARES)[number];

/** Where the market names no lot: the last digit that a volume has. */
const SMALLEST_VOLUME = '0.00000001';

/** The decimals of a dollar. */
const CENTS = 2;

interface Sale {
  holding: PropHolding;
  share: SaleShare;
  bids: readonly PropBookLevel[];
  lot: string | undefined;
  /** In per cent of the sale's value. */
  fee: string;
}

export interface SalePreview {
  /** For the order: in US dollars, before leverage. */
  sellAmountUsd: number;
  volume: string;
  price: string;
  pnl: string;
  fee: string;
  /** What is free again afterwards. */
  released: string;
}

export type SalePlan =
  { status: 'no_price' | 'below_lot' | 'too_much' } | { status: 'ready'; preview: SalePreview };

/** What selling a share of the holding would bring, at the prices of the book. */
export function planSale({ holding, share, bids, lot, fee: feePercent }: Sale): SalePlan {
  const [best] = bids;
  if (!best) return { status: 'no_price' };
  const lotSize = Decimal.max(lot || 0, SMALLEST_VOLUME);
  const isAll = share === '1';
  const volume = isAll
    ? new Decimal(holding.volume)
    : roundToLot(Decimal.mul(holding.volume, share), lotSize);
  const part = takeOldest(holding, volume.toFixed());
  if (!part) return { status: 'below_lot' };
  if (Decimal.sum(0, ...bids.map(({ qty }) => qty)).lt(volume)) return { status: 'too_much' };

  const value = valueOfVolume(bids, volume);
  const pnl = roundResult(value.minus(part.cost), CENTS);
  const fee = roundCharge(value.mul(feePercent).div(100), CENTS);
  // The order is an amount of money, from which the volume is worked out again and rounded down to
  // a lot: a little more keeps that from being the lot below.
  const headroom = lotSize.mul(best.price).div(isAll ? 1 : 2);
  return {
    status: 'ready',
    preview: {
      sellAmountUsd: value.plus(headroom).div(holding.leverage).toNumber(),
      volume: volume.toFixed(),
      price: value.div(volume).toFixed(8),
      pnl: pnl.toFixed(CENTS),
      fee: fee.toFixed(CENTS),
      // What is free already counts the profit or loss of all that is open.
      released: roundCredit(Decimal.max(0, Decimal.sub(part.margin, fee)), CENTS).toFixed(CENTS),
    },
  };
}
