import { limitDecimals, sanitizeAmount, useAmountInput } from '@frontend/amount-input';
import { parseDecimal } from '@frontend/formatting-core';
import { useEffect, useState } from 'react';
import type { DefineRouteParams, TradeSide } from '../../router/params';
import { type AmountEntry, otherSide, type Trade } from './trade';
import type { TradeLimits } from './useTradeLimits';

const USUAL_DECIMALS = 8;

function prefillOf(params: DefineRouteParams): AmountEntry | undefined {
  const { amount, amountAsset = 'spend' } = params.editingScheduledOrderSession?.action ?? params;
  const value = parseDecimal(amount);
  return value?.gt(0) ? { amount: value.toFixed(), amountAsset } : undefined;
}

/** An amount that is only shown in the other asset, and what its figure was worked out for. */
interface CarriedAmount {
  shown: string;
  entry: AmountEntry;
  pair: string;
  targetPrice: number | undefined;
}

/** The typed amount and its side. A key doesn't render the caller. */
export function useAmountEntry(
  params: DefineRouteParams,
  { spendAsset, receiveAsset, paymentMethod }: Trade,
  decimals: TradeLimits['decimals'],
  usualSide: TradeSide,
  /** What the order waits for; nothing for today's price. */
  targetPrice: number | undefined,
) {
  const prefill = prefillOf(params);
  const input = useAmountInput(prefill?.amount);
  const [chosenSide, setChosenSide] = useState(prefill?.amountAsset);
  // Switching sides changes only how the amount is shown, until a key changes the amount itself.
  // Otherwise a look at what "Max" is worth would turn it into an estimate that leaves dust.
  const [carried, setCarried] = useState<CarriedAmount>();
  useEffect(() => carried && input.subscribe(() => setCarried(undefined)), [input, carried]);
  // 100 that were typed in dollars must not go on as 100 of the currency that pays now.
  const pair = `${spendAsset?.asset}/${receiveAsset?.asset}`;
  if (carried && carried.pair !== pair) setCarried(undefined);
  const side = chosenSide ?? usualSide;

  // Nor may those of an earlier purchase.
  const isForeign =
    prefill?.amountAsset === 'spend' &&
    paymentMethod !== undefined &&
    (params.spendAsset ?? spendAsset?.asset) !== spendAsset?.asset;
  const earlier = prefill?.amount;
  useEffect(() => {
    // What has been typed since stays, as in any purchase.
    if (isForeign && input.get() === earlier) input.set('');
  }, [input, isForeign, earlier]);

  const knownDecimals = decimals[side];
  useEffect(() => {
    if (knownDecimals !== undefined) input.set(limitDecimals(input.get(), knownDecimals));
  }, [input, knownDecimals]);

  const toEntry = (text: string): AmountEntry =>
    carried?.shown === text ? carried.entry : { amount: sanitizeAmount(text), amountAsset: side };

  function setSide(next: TradeSide) {
    setCarried(undefined);
    setChosenSide(next);
  }

  function show(entry: AmountEntry, on: TradeSide, equivalent = '') {
    const isBack = entry.amountAsset === on;
    const shown = isBack
      ? entry.amount
      : sanitizeAmount(limitDecimals(equivalent, decimals[on] ?? USUAL_DECIMALS));
    input.set(shown);
    setCarried(isBack || !shown ? undefined : { shown, entry, pair, targetPrice });
  }

  function toggleInput(equivalent?: string) {
    const next = otherSide(side);
    show(toEntry(input.get()), next, equivalent);
    setChosenSide(next);
  }

  return {
    input,
    side,
    setSide,
    toggleInput,
    /** Set while the figure still tells what the amount is worth at another price. */
    missedPrice:
      carried && carried.targetPrice !== targetPrice ? `${targetPrice ?? 'today'}` : undefined,
    followPrice: (equivalent: string) => carried && show(carried.entry, side, equivalent),
    toEntry,
    maxDecimals: knownDecimals ?? USUAL_DECIMALS,
  };
}
