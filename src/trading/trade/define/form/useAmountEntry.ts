import { limitDecimals, sanitizeAmount } from '@frontend/amount-input';
import { useState, useSyncExternalStore } from 'react';
import type { TradeSide } from '../../router/params';
import { amountIn, type OrderAmount, useOrderInput } from './orderAmount';
import { type AmountEntry, assetOn, otherSide, sideOf, type Trade } from './trade';
import type { TradeLimits } from './useTradeLimits';

const USUAL_DECIMALS = 8;

/** The typed amount and its side. A key doesn't render the caller. */
export function useAmountEntry(
  trade: Trade,
  decimals: TradeLimits['decimals'],
  usualSide: TradeSide,
  typed: OrderAmount,
  /** What the order waits for; nothing for today's price. */
  targetPrice: number | undefined,
) {
  const [chosenSide, setSide] = useState<TradeSide>();
  const side = chosenSide ?? (typed.first && sideOf(trade, typed.first)) ?? usualSide;
  const other = otherSide(side);
  const maxDecimals = decimals[side];
  const input = useOrderInput(assetOn(trade, side), typed, maxDecimals);
  // Switching sides changes only how the amount is shown, until a key changes the amount itself.
  // Otherwise a look at what "Max" is worth would turn it into an estimate that leaves dust.
  const worthOf = useSyncExternalStore(typed.subscribe, () => typed.get()?.worthOf);
  // Before its price is there, and once the asset is another one.
  const lacksFigure = useSyncExternalStore(
    typed.subscribe,
    () => typed.get()?.worthOf !== undefined && input.get() === '',
  );

  const carried = amountIn(assetOn(trade, other), worthOf);

  function toEntry(text: string): AmountEntry {
    return carried
      ? { amount: carried, amountAsset: other }
      : { amount: sanitizeAmount(text), amountAsset: side };
  }

  function show(entry: AmountEntry, on: TradeSide, equivalent = '') {
    const asset = assetOn(trade, on);
    const meant = on === entry.amountAsset ? undefined : assetOn(trade, entry.amountAsset);
    const amount = meant
      ? sanitizeAmount(limitDecimals(equivalent, decimals[on] ?? USUAL_DECIMALS))
      : entry.amount;
    const worthOf =
      meant && entry.amount ? { ...meant, amount: entry.amount, targetPrice } : undefined;
    if (asset) typed.set({ ...asset, amount, worthOf });
    setSide(on);
  }

  return {
    input,
    side,
    setSide,
    spend: (amount: string) => show({ amount, amountAsset: 'spend' }, 'spend'),
    toggleInput: (equivalent?: string) => show(toEntry(input.get()), other, equivalent),
    /** Set while the figure still tells what the amount is worth at another price. */
    missedPrice:
      carried && (lacksFigure || worthOf?.targetPrice !== targetPrice)
        ? `${targetPrice ?? 'today'}`
        : undefined,
    followPrice: (equivalent: string) => show(toEntry(input.get()), side, equivalent),
    toEntry,
    maxDecimals: maxDecimals ?? USUAL_DECIMALS,
  };
}
