import {
  calculateVolumeWeightedFill,
  calculateVolumeWeightedLimits,
  type PropBookLevel,
  roundToLot,
  valueOfVolume,
} from '@frontend/props-trading';
import { roundCharge } from '@frontend/trading-utils';
import { Decimal } from 'decimal.js';

export interface BuyDraft {
  /** In US dollars, before leverage; empty until something is typed. */
  typed: string;
  leverage: number;
  asks: readonly PropBookLevel[];
  lot: string | undefined;
  /** What the account has free, in US dollars. */
  available: string;
  /** In per cent of the order's value. */
  fee: string;
}

export interface BuyPreview {
  volume: string;
  price: string;
  fee: string;
}

export type BuyCheck =
  | { status: 'empty' | 'no_price' }
  /** The limit is an amount before leverage. */
  | { status: 'too_little' | 'too_much' | 'no_margin'; limit: string }
  | { status: 'ready'; preview: BuyPreview };

/** The most that can be put into an order, so that its fee is covered too. */
export const mostAffordable = ({ available, leverage, fee }: Omit<BuyDraft, 'typed'>): string =>
  Decimal.div(available, Decimal.mul(fee, leverage).div(100).plus(1)).toFixed(
    2,
    Decimal.ROUND_DOWN,
  );

/** What the order would bring, or why it can't be placed. */
export function checkBuy(draft: BuyDraft): BuyCheck {
  const { typed, leverage, asks, lot } = draft;
  const amount = new Decimal(typed || 0);
  if (!amount.gt(0)) return { status: 'empty' };
  if (asks.length === 0) return { status: 'no_price' };
  const { minNotionalUsd, maxNotionalUsd } = calculateVolumeWeightedLimits(
    asks,
    lot === undefined ? undefined : Number(lot),
  );
  const notional = amount.mul(leverage);
  const limit = (value: Decimal.Value, rounding: Decimal.Rounding) =>
    Decimal.div(value, leverage).toFixed(2, rounding);
  if (notional.lt(minNotionalUsd)) {
    return { status: 'too_little', limit: limit(minNotionalUsd, Decimal.ROUND_UP) };
  }
  const affordable = mostAffordable(draft);
  if (amount.gt(affordable)) return { status: 'no_margin', limit: affordable };
  if (notional.gt(maxNotionalUsd)) {
    return { status: 'too_much', limit: limit(maxNotionalUsd, Decimal.ROUND_DOWN) };
  }
  const { volume, vwap } = calculateVolumeWeightedFill(asks, notional.toNumber());
  if (volume === null || vwap === null) return { status: 'no_price' };
  const bought = roundToLot(new Decimal(volume), lot === undefined ? undefined : new Decimal(lot));
  // The rest of the amount, too little for another lot, costs nothing.
  const fee = roundCharge(valueOfVolume(asks, bought).mul(draft.fee).div(100), 2);
  return {
    status: 'ready',
    preview: {
      volume: bought.toFixed(),
      price: new Decimal(vwap).toFixed(8),
      fee: fee.toFixed(2),
    },
  };
}
