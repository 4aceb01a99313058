import { transferToFuturesSpot } from '@frontend/futures-handlers';
import { getLogger } from '@frontend/logger';
import { portfolioKeys } from '@frontend/money-action';
import { invalidateOperations } from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { Decimal } from 'decimal.js';
import { randomUUID } from 'expo-crypto';
import { useState } from 'react';
import { FUTURES_PAYMENT_CURRENCY, type FuturesPosition } from '../../../../markets/futures';

import { fetchFuturesBalances } from '../../balances/fetchFuturesBalances';
import { calculateCashoutTransferAmount } from '../../positionDetail/cashout';
import { oppositeOf } from '../orderPayload';
import { useClosingOrder } from '../placement';

export interface ClosedPosition {
  /** What came back, in dollars. */
  amount: string;
  /** Whether it is in the balance already; the venue returns it by itself otherwise. */
  hasArrived: boolean;
}

/** Ends a position, and brings back what it has set free. */
export function usePositionClosing() {
  const queryClient = useQueryClient();
  const order = useClosingOrder();
  const [closed, setClosed] = useState<ClosedPosition>();
  const [estimate, setEstimate] = useState('0');

  async function bringBack(released: number | undefined, expected: string) {
    const amount = released === undefined ? expected : new Decimal(released).toFixed(2);
    if (Number(amount) <= 0) return setClosed({ amount: '0', hasArrived: true });
    const hasArrived = await transferToFuturesSpot({
      body: { amount, currency: FUTURES_PAYMENT_CURRENCY },
    }).then(
      () => true,
      (error: unknown) => {
        getLogger('futures-orders').warn('The margin has not come back yet', { error });
        return false;
      },
    );
    void fetchFuturesBalances();
    void invalidateOperations(queryClient, portfolioKeys());
    setClosed({ amount, hasArrived });
  }

  async function close(position: FuturesPosition, feeEstimate: number) {
    const expected = calculateCashoutTransferAmount({ ...position, feeEstimate });
    setEstimate(expected);
    const outcome = await order.submit({
      cliOrdId: randomUUID(),
      symbol: position.instrument,
      side: oppositeOf(position.type),
      orderType: 'market',
      reduceOnly: true,
    });
    if (outcome?.status === 'succeeded') await bringBack(outcome.result.released, expected);
  }

  async function checkAgain() {
    const outcome = await order.resume();
    if (outcome?.status === 'succeeded') await bringBack(outcome.result.released, estimate);
  }

  return {
    state: order.state,
    /** From the press until the money's way is known. */
    isClosing: order.isBusy || (order.state.status === 'succeeded' && !closed),
    closed,
    close,
    checkAgain,
  };
}
