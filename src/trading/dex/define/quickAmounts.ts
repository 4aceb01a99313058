/*
 * Turns a press on a quick amount into text for the input, or into a refusal when there is nothing
 * to take. Despite their names, the two functions call no hooks; they return handlers that work
 * with the values of the latest render.
 */
import { util } from '@frontend/cts-core';
import { parseDecimal } from '@frontend/formatting-core';
import type { RefObject } from 'react';

interface QuickAmountPress {
  inputRef: RefObject<{ runFailAnimation: () => void } | null>;
  setAmount: (amount: string) => void;
}

/** Stands for the most that can be bought. */
export const MAX_BUY = -1;

function refuse({ inputRef, setAmount }: QuickAmountPress) {
  setAmount('0');
  inputRef.current?.runFailAnimation();
}

export const useDexSellQuickAmountPress =
  ({
    holdingValueUsd,
    maxDecimals,
    ...input
  }: QuickAmountPress & { holdingValueUsd: number | undefined; maxDecimals: number }) =>
  (part: number) => {
    const value = parseDecimal(holdingValueUsd);
    // Covers an unknown holding as well as one of zero.
    if (!value?.gt(0)) return refuse(input);
    // A quarter of 200.55 is 50.1375, so the result is trimmed to the places that the input takes.
    input.setAmount(util.trimDecimals(value.mul(part).toFixed(), { decimals: maxDecimals }));
  };

export const useDexBuyQuickAmountPress =
  ({ maxBuyAmount, ...input }: QuickAmountPress & { maxBuyAmount: string | undefined }) =>
  (value: number) => {
    // An unknown maximum becomes "0" and is refused like an empty balance.
    const amount = value === MAX_BUY ? (maxBuyAmount ?? '0') : String(value);
    if (Number(amount) === 0) return refuse(input);
    input.setAmount(amount);
  };
