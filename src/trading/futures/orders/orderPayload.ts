import { toPlainText } from '@frontend/formatting-core';
import type { FuturesInstrument } from '@frontend/monorepo-websocket-legacy';
import { Decimal } from 'decimal.js';
import { randomUUID } from 'expo-crypto';
import type { FuturesOrderForm, FuturesSide } from './types';

export interface FuturesOrderGroup {
  parentOrder: {
    cliOrdId: string;
    side: FuturesSide;
    leverage: number;
    margin: string | number;
    symbol: string;
  };
  members: {
    side: FuturesSide;
    stopPrice: number;
    symbol: string;
    orderType: 'stop' | 'take_profit';
    triggerSignal: 'mark';
    reduceOnly: true;
  }[];
}

const decimalsOf = (step: number | undefined): number =>
  Number.isFinite(step) ? new Decimal(step ?? 0).decimalPlaces() : 0;

/** To the decimals of the instrument's step, not to a multiple of it. */
export function roundToInstrumentPrecision(
  value: number,
  instrument?: Pick<FuturesInstrument, 'tickSize'>,
): string {
  if (!instrument) return toPlainText(value) ?? String(value);
  return value.toFixed(decimalsOf(instrument.tickSize)).replace(/\.0+$/, '');
}

const DIGITS_OF_A_PRICE = 5;

/**
 * A contract that tells no step of its price gets one that is fine enough for it: in whole dollars,
 * the limits of a cheap one would trigger at once.
 */
export const withTickSize = <Instrument extends Pick<FuturesInstrument, 'tickSize'>>(
  instrument: Instrument,
  price: number,
): Instrument =>
  instrument.tickSize === undefined && price > 0
    ? { ...instrument, tickSize: 10 ** (Math.floor(Math.log10(price)) + 1 - DIGITS_OF_A_PRICE) }
    : instrument;

export const oppositeOf = (side: FuturesSide): FuturesSide => (side === 'buy' ? 'sell' : 'buy');

/** The order with what closes it by itself. Each call names another order. */
export function buildOrderPayload(
  { side, leverage }: Pick<FuturesOrderForm, 'side' | 'leverage'>,
  instrument: Pick<FuturesInstrument, 'symbol' | 'tickSize'>,
  margin: string | number,
  stopLossPrice: number,
  takeProfitPrice?: number,
): FuturesOrderGroup {
  const { symbol } = instrument;
  const trigger = (orderType: 'stop' | 'take_profit', price: number) => ({
    side: oppositeOf(side),
    stopPrice: Number(roundToInstrumentPrecision(price, instrument)),
    symbol,
    orderType,
    triggerSignal: 'mark' as const,
    reduceOnly: true as const,
  });
  const hasTakeProfit = takeProfitPrice !== undefined && takeProfitPrice > 0;
  return {
    parentOrder: { cliOrdId: randomUUID(), side, leverage, margin, symbol },
    members: [
      trigger('stop', stopLossPrice),
      ...(hasTakeProfit ? [trigger('take_profit', takeProfitPrice)] : []),
    ],
  };
}
