/*
 * Takes one bundle apart as a money action, tied to an id that is made once on mount. Submitting
 * sends that id along with the symbol, and the status is read back by the same pair, so both speak
 * of one request. Callers get the action's state and methods, with submit already bound to the
 * symbol.
 */
import { getKeysChangedByTrade } from '@frontend/cts-core';
import { useMoneyAction } from '@frontend/money-action';
import { getUnbundling, selectResult, unbundle } from '@frontend/zweb-internal-handlers';
import { randomUUID } from 'expo-crypto';
import { useState } from 'react';
import { bundlesLogger } from '../bundlesLogger';

/** One request for as long as the screen is open: the backend takes a repeat for the same. */
export function useUnbundle(symbol: string) {
  const [requestId] = useState(() => randomUUID());
  const done = { status: 'succeeded', result: symbol } as const;
  const action = useMoneyAction<string, string>({
    referenceOf: () => requestId,
    async submit() {
      const answer = await unbundle({ path: { symbol }, payload: { request_id: requestId } });
      return selectResult(answer).is_done ? done : { status: 'pending' };
    },
    async readStatus() {
      const answer = await getUnbundling({ path: { symbol, requestId } });
      return selectResult(answer).is_done
        ? done
        : { status: 'notMade', error: new Error('The request did not arrive') };
    },
    refreshes: getKeysChangedByTrade(),
    // Only a failure is logged; other outcomes reach the caller through the state alone.
    onOutcome(outcome) {
      if (outcome.status !== 'failed') return;
      bundlesLogger.warn('A bundle was not taken apart', { error: outcome.error });
    },
  });
  // The bound submit must follow the spread, or the action's own, which wants the symbol, would
  // replace it.
  return { ...action, submit: () => action.submit(symbol) };
}
