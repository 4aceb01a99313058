import { useEffect, useSyncExternalStore } from 'react';

const listeners = new Set<() => void>();
let underWay = 0;

function count(change: number) {
  underWay += change;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** For what takes several actions: between two of them, money is on its way too. */
export async function whileMoneyMoves<Result>(work: () => Promise<Result>): Promise<Result> {
  count(1);
  try {
    return await work();
  } finally {
    count(-1);
  }
}

/** For an order that is half done and waits for the customer, who may fetch a code elsewhere. */
export function useHoldMoneyMoving(isHalfDone: boolean): void {
  useEffect(() => {
    if (!isHalfDone) return;
    count(1);
    return () => count(-1);
  }, [isHalfDone]);
}

/** Of any screen. Whatever would take all screens away has to wait. */
export const isMoneyMoving = (): boolean => underWay > 0;
export const useIsMoneyMoving = (): boolean => useSyncExternalStore(subscribe, isMoneyMoving);
