import { useEffect } from 'react';
import { defineStoredValue, type StoredValue, useStoredValue } from './storedValue';

/** For what is known about the customer and decides what a screen holds. */
export const defineLastAnswer = <const Answer>(
  key: string,
  answers: readonly Answer[],
): StoredValue<Answer | null> =>
  defineStoredValue<Answer | null>(key, {
    default: null,
    owner: 'customer',
    schema: { parse: (stored) => answers.find((answer) => answer === stored) ?? null },
  });

/**
 * Until the answer is known, the last one stands in: what joins or leaves a screen late would move
 * its neighbours under a thumb. Nothing where there has never been one.
 */
export function useLastAnswer<Answer>(
  stored: StoredValue<Answer | null>,
  answer: Answer | undefined,
): Answer | undefined {
  const [last, keep] = useStoredValue(stored);
  useEffect(() => {
    if (answer !== undefined && answer !== last) keep(() => answer);
  }, [answer, last, keep]);
  return answer ?? last ?? undefined;
}
