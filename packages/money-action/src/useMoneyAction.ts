import { useQueryClient } from '@tanstack/react-query';
import { useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import { createMoneyAction } from './createMoneyAction';
import { isMoneyActionBusy, type MoneyActionOptions } from './types';

/**
 * One action of a screen. When the screen closes, the action is still followed to its end so that
 * the balances are refreshed, but `onOutcome` is no longer called.
 */
export function useMoneyAction<Input, Result, Reference = string>(
  options: MoneyActionOptions<Input, Result, Reference>,
) {
  const queryClient = useQueryClient();
  const latest = useRef(options);
  useLayoutEffect(() => {
    latest.current = options;
    return () => {
      latest.current = { ...options, onOutcome: undefined };
    };
  });
  const [action] = useState(() => createMoneyAction(queryClient, () => latest.current));
  const state = useSyncExternalStore(action.subscribe, action.getState);
  return { ...action, state, isBusy: isMoneyActionBusy(state) };
}
