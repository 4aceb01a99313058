import { useEffect } from 'react';
import { defineStoredValue, type StoredValue, useStoredValue } from './storedValue';

/** For a yes or no about the customer that decides what a screen holds. */
export const defineLastAnswer = (key: string): StoredValue<boolean | null> =>
  defineStoredValue<boolean | null>(key, {
    default: null,
    owner: 'customer',
    schema: { parse: (stored) => (typeof stored === 'boolean' ? stored : null) },
  });

/**
 * Until the answer is known, the last one stands in: what joins or leaves a screen late would move
 * its neighbours under a thumb. Nothing where there has never been one.
 */
export function useLastAnswer(
  stored: StoredValue<boolean | null>,
  answer: boolean | undefined,
): boolean | undefined {
  const [last, keep] = useStoredValue(stored);
  useEffect(() => {
    if (answer !== undefined && answer !== last) keep(answer);
  }, [answer, last, keep]);
  return answer ?? last ?? undefined;
}
