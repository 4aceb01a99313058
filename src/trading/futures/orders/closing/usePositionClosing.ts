/*
 * Closes a position with a market order, then transfers what it has set free, and shows the two to
 * the caller as one process. Both close and checkAgain end in finish, which starts the transfer
 * only after the order has succeeded. The estimate is kept in state between them, since checkAgain
 * may come many renders later and is given no position to work it out from.
 */
import { transferToFuturesSpot } from '@frontend/futures-handlers';
import { getLogger } from '@frontend/logger';
import { portfolioKeys } from '@frontend/money-action';
import { invalidateOperations } from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { Decimal } from 'decimal.js';
import { randomUUID } from 'expo-crypto';
import { useState } from 'react';
import {
  FUTURES_PAYMENT_CURRENCY,
  type FuturesPosition,
  futuresPositionsStore$,
} from '../../../../markets/futures';

import { fetchFuturesBalances } from '../../balances/fetchFuturesBalances';
import { calculateCashoutTransferAmount } from '../../positionDetail/cashout';
import { oppositeOf } from '../orderPayload';
import { useClosingOrder } from '../placement';

export interface ClosedPosition {
  /** What came back, in dollars; missing where nobody could tell yet. */
  amount: string | undefined;
  /** Whether it is in the balance already; the venue returns it by itself otherwise. */
  hasArrived: boolean;
}

/** Ends a position, and brings back what it has set free. */
export function usePositionClosing() {
  const queryClient = useQueryClient();
  const order = useClosingOrder();
  const [closed, setClosed] = useState<ClosedPosition>();
  const [estimate, setEstimate] = useState<string>();

  // The released sum goes before the estimate: 12.3 becomes "12.30". With neither, no transfer is
  // tried and the amount stays unknown. Zero or less leaves nothing to move, so it counts as
  // arrived.
  async function bringBack(released: number | undefined, expected: string | undefined) {
    const amount = released === undefined ? expected : new Decimal(released).toFixed(2);
    if (amount === undefined) return setClosed({ amount, hasArrived: false });
    if (Number(amount) <= 0) return setClosed({ amount: '0', hasArrived: true });
    // A failed transfer becomes false instead of an exception. The position is closed either way,
    // and setClosed must still run, or isClosing would stay true.
    const hasArrived = await transferToFuturesSpot({
      body: { amount, currency: FUTURES_PAYMENT_CURRENCY },
    }).then(
      () => true,
      (error: unknown) => {
        getLogger('futures-orders').warn('The margin has not come back yet', { error });
        return false;
      },
    );
    // Neither refresh is awaited, so a slow one doesn't hold up the result. Both run after a
    // failed transfer too.
    void fetchFuturesBalances();
    void invalidateOperations(queryClient, portfolioKeys());
    // What is on its way is told only where the venue has named it.
    setClosed({ amount: hasArrived || released !== undefined ? amount : undefined, hasArrived });
  }

  async function finish(
    outcome: Awaited<ReturnType<typeof order.submit>>,
    expected: string | undefined,
  ) {
    // An unknown outcome keeps the mark, because the order may still have closed the position; a
    // later checkAgain can settle it.
    if (outcome?.status === 'failed') futuresPositionsStore$.closing.set(undefined);
    if (outcome?.status === 'succeeded') await bringBack(outcome.result.released, expected);
  }

  async function close(position: FuturesPosition, feeEstimate: number) {
    const { netUSD } = position;
    const expected =
      netUSD === undefined
        ? undefined
        : calculateCashoutTransferAmount({ ...position, netUSD, feeEstimate });
    setEstimate(expected);
    // Set before the order goes out, so that readers of the store know of the closing while it
    // runs.
    futuresPositionsStore$.closing.set(position);
    // Reduce-only lets the order shrink the position but not open one the other way. Each call of
    // close makes a new id, while checkAgain makes none.
    const outcome = await order.submit({
      cliOrdId: randomUUID(),
      symbol: position.instrument,
      side: oppositeOf(position.type),
      orderType: 'market',
      reduceOnly: true,
    });
    await finish(outcome, expected);
  }

  async function checkAgain() {
    await finish(await order.resume(), estimate);
  }

  // isClosing can't rest on the order alone: after it has succeeded, the transfer is still running
  // until closed is set.
  return {
    state: order.state,
    /** From the press until the money's way is known. */
    isClosing: order.isBusy || (order.state.status === 'succeeded' && !closed),
    closed,
    close,
    checkAgain,
  };
}
