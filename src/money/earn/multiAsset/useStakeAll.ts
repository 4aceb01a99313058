/*
 * Turns a list of stakes into money actions and runs them in list order behind a mutex.
 * createStakes wraps the actions in a small store with one shared snapshot of their states, which
 * useStakeAll reads through useSyncExternalStore. A run decides by each action's current status,
 * so a second run takes up what the first left open.
 */
import { allocateStrategy, EarnMode, requestOptions, useAccountId } from '@frontend/earn-sdk';
import { useAsyncMutex } from '@frontend/hooks';
import { createMoneyAction, type MoneyState } from '@frontend/money-action';
import { watchCustomer } from '@frontend/storage';
import { useQueryClient } from '@tanstack/react-query';
import { useState, useSyncExternalStore } from 'react';
import { toMoveOptions } from '../inputFlow/submission/strategyMove';

export interface Stake {
  asset: string;
  strategyId: string;
  /** In the asset. */
  amount: string;
}

function createStakes(
  queryClient: ReturnType<typeof useQueryClient>,
  accountId: string | undefined,
  stakes: readonly Stake[],
) {
  // Without an account the key is left out altogether instead of being passed as undefined.
  const query = accountId === undefined ? {} : { account_id: accountId };
  const actions = stakes.map(({ strategyId, amount }) => {
    const request = { path: { strategyId }, payload: { amount }, query, options: requestOptions };
    const options = toMoveOptions({ mode: EarnMode.allocate, strategyId, accountId }, () =>
      allocateStrategy(request),
    );
    return createMoneyAction(queryClient, () => options);
  });
  // Readers compare by identity.
  let states: readonly MoneyState<void>[] = actions.map((action) => action.getState());
  return {
    actions,
    // Building the array here would return a new reference on each read, and useSyncExternalStore
    // would keep rendering.
    getStates: () => states,
    subscribe(listener: () => void) {
      const removals = actions.map((action) =>
        action.subscribe(() => {
          states = actions.map((each) => each.getState());
          listener();
        }),
      );
      return () => {
        for (const remove of removals) remove();
      };
    },
  };
}

/** Stakes one asset after the other. Called again, it repeats only those that have failed. */
export function useStakeAll(stakes: readonly Stake[]) {
  const queryClient = useQueryClient();
  const accountId = useAccountId() ?? undefined;
  // Built from the arguments of the first render; later changes to them have no effect while the
  // component stays mounted.
  const [all] = useState(() => createStakes(queryClient, accountId, stakes));
  const states = useSyncExternalStore(all.subscribe, all.getStates);
  const { withMutex, isExecuting } = useAsyncMutex();

  async function run() {
    const hasCustomerLeft = watchCustomer();
    for (const action of all.actions) {
      // An unknown stake may have gone through, so it is resumed and not submitted. Given failed,
      // succeeded and unknown, the run submits the first, skips the second and resumes the third.
      if (action.getState().status === 'unknown') await action.resume();
      else if (action.getState().status !== 'succeeded') await action.submit();
      // The next customer would stake the rest as their own.
      if (hasCustomerLeft()) return undefined;
    }
    return all.getStates();
  }
  return {
    states,
    isBusy: isExecuting,
    hasStarted: states.some(({ status }) => status !== 'idle'),
    isDone: states.every(({ status }) => status === 'succeeded'),
    stakeAll: () => withMutex(run),
  };
}
