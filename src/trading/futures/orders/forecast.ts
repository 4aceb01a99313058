import { Decimal } from 'decimal.js';
import type { FuturesPosition } from '../../../markets/futures';
import { getTriggerPrice } from './LimitsEditSheet/triggerPrice';
import type { FuturesSide } from './types';

interface Order {
  side: FuturesSide;
  leverage: number;
  /** All of these are in dollars. */
  margin: string;
  fee: number;
  slippage: number;
  price: number;
}

type Held = Pick<
  FuturesPosition,
  'size' | 'entryPrice' | 'margin' | 'unrealizedFunding' | 'maxFixedLeverage'
>;

type MarginLevels = readonly { initialMargin: number; maintenanceMargin?: number }[];

/** The share of a position that must be left of its margin; nothing where the contract doesn't tell. */
const getMaintenance = (levels: MarginLevels, leverage: number): number | undefined =>
  levels
    .filter(({ initialMargin }) => initialMargin <= 1 / leverage)
    .toSorted((one, other) => other.initialMargin - one.initialMargin)[0]?.maintenanceMargin;

export interface PositionForecast {
  /** Missing where the contract doesn't tell its margins. */
  liquidationPrice: number | undefined;
  /** The gain or loss in dollars once the price has moved by so many per cent. */
  resultAt: (move: number) => number;
}

/** Whether the price has come to a level, on its way against the position. */
export const isReached = (level: number, price: number, side: FuturesSide): boolean =>
  side === 'buy' ? price <= level : price >= level;

/** How a position stands once the order is filled: all of it, also what the order adds to. */
export function forecastPosition(
  { side, leverage, margin, fee, slippage, price }: Order,
  held: Held | undefined,
  levels: MarginLevels = [],
): PositionForecast {
  const sign = side === 'buy' ? 1 : -1;
  const value = Decimal.mul(margin, leverage);
  const heldValue = Decimal.mul(held?.size ?? 0, held?.entryPrice ?? 0);
  const whole = value.plus(heldValue);
  const size = value
    .minus(sign * slippage)
    .div(price)
    .plus(held?.size ?? 0);
  const entryPrice = whole.div(size);
  const stake = heldValue.div(held?.maxFixedLeverage ?? 1).plus(margin);
  const maintenance = getMaintenance(levels, whole.div(stake).toDecimalPlaces(2).toNumber());
  const left = Decimal.sub(margin, fee).plus(held ? held.margin + held.unrealizedFunding : 0);
  const bearable =
    maintenance === undefined ? undefined : left.minus(whole.mul(maintenance)).div(size);
  return {
    liquidationPrice: bearable && Decimal.max(0, entryPrice.minus(bearable.mul(sign))).toNumber(),
    resultAt(move) {
      const rise = Decimal.sub(getTriggerPrice(price, move, side), entryPrice);
      // More than the stake is never lost.
      return Decimal.max(left.neg(), rise.mul(size).mul(sign)).toNumber();
    },
  };
}
