import {
  limitDecimals,
  sanitizeAmount,
  type TypedText,
  useAmountInput,
} from '@frontend/amount-input';
import { parseDecimal } from '@frontend/formatting-core';
import { useEffect, useState } from 'react';
import type { DefineRouteParams, TradeSide } from '../../router/params';
import { type AmountEntry, otherSide, sideOf, type Trade } from './trade';
import type { TradeLimits } from './useTradeLimits';

const USUAL_DECIMALS = 8;

/** What the order begins with: its own amount where it is edited, or that of an earlier one. */
function getBeginning({ editingScheduledOrderSession, amount }: DefineRouteParams) {
  const edited = editingScheduledOrderSession?.action;
  return edited ? { ...edited[`${edited.amountAsset}Asset`], amount: edited.amount } : amount;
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
  trade: Trade,
  decimals: TradeLimits['decimals'],
  usualSide: TradeSide,
  typed: TypedText,
  /** What the order waits for; nothing for today's price. */
  targetPrice: number | undefined,
) {
  const beginning = getBeginning(params);
  const beginningSide = beginning && sideOf(trade, beginning);
  const [chosenSide, setChosenSide] = useState<TradeSide>();
  const side = chosenSide ?? beginningSide ?? usualSide;
  const maxDecimals = decimals[side];
  // 5,000 yen must not go on as 5,000 of the currency that pays now.
  const amount = beginningSide === side ? parseDecimal(beginning?.amount) : undefined;
  const input = useAmountInput(amount?.gt(0) ? amount.toFixed() : '', { typed, maxDecimals });
  // Switching sides changes only how the amount is shown, until a key changes the amount itself.
  // Otherwise a look at what "Max" is worth would turn it into an estimate that leaves dust.
  const [carried, setCarried] = useState<CarriedAmount>();
  useEffect(() => carried && input.subscribe(() => setCarried(undefined)), [input, carried]);
  const pair = `${trade.spendAsset?.asset}/${trade.receiveAsset?.asset}`;
  if (carried && carried.pair !== pair) setCarried(undefined);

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
    maxDecimals: maxDecimals ?? USUAL_DECIMALS,
  };
}
