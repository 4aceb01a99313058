/*
 * Keeps the typed text and the order's margin in step, in both directions. Keys reach the order
 * through enterAmount, and a margin changed elsewhere comes back through the effect. The maximum
 * and quick amounts set both sides themselves.
 */
import { toPlainText } from '@frontend/formatting-core';
import { useEffect, useEffectEvent } from 'react';
import { useConnectedInputAndKeyboard } from '../amount/useConnectedInputAndKeyboard';
import { futuresOrders } from '../futuresOrders';
import { usePartialOrderForm } from '../payment/orderForm';
import { truncateToDesiredDecimals } from '../spotFunding';
import type { FuturesPaymentMethod } from '../types';

const { enterAmount } = futuresOrders.actions;

interface AmountEntry {
  paymentMethod: FuturesPaymentMethod | undefined;
  maxDecimals: number;
  maxAmount?: number;
}

/** Binds the typed amount to the order. */
export function useAmountEntry({ paymentMethod, maxDecimals, maxAmount }: AmountEntry) {
  const { initialMargin } = usePartialOrderForm();
  const { amount, keyboardProps, inputProps, setAmount } = useConnectedInputAndKeyboard({
    initialAmount: initialMargin === '0' ? '' : initialMargin,
    maxDecimals,
    onValueChange: enterAmount,
  });

  // Another way to pay empties the amount, and a step of the payment changes what is left to pay.
  const follow = useEffectEvent((margin: string) => {
    // Compared as numbers, so that a margin of '1' does not overwrite a typed '1.' and swallow the
    // point.
    if (Number(amount) !== Number(margin)) setAmount(margin);
  });
  // Runs for a new margin only; the effect event still reads the latest amount.
  useEffect(() => follow(initialMargin), [initialMargin]);

  return {
    amount,
    keyboardProps,
    inputProps,
    onMaxAmountPress() {
      // Without a maxAmount the method's whole available balance is taken; if that is missing too,
      // the text becomes '0'.
      const most = truncateToDesiredDecimals(maxAmount ?? paymentMethod?.available, maxDecimals);
      const text = (most && toPlainText(most)) || '0';
      setAmount(text);
      enterAmount(text);
    },
    onQuickAmountPress(text: string) {
      enterAmount(text);
      setAmount(text);
    },
  };
}
