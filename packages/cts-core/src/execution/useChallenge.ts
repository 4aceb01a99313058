/*
 * Holds the page that a customer must answer and lets a caller wait until that is over.
 * `showChallenge` puts the page in state, waits on `watchOutcome` with a check and a promise that
 * can end the wait, then clears the page. The ref carries that promise's resolver, so both
 * `endChallenge` and unmounting can end the wait.
 */
import { watchOutcome } from '@frontend/money-action';
import type { QuoteStatus } from '@frontend/zweb-internal-handlers';
import { useEffect, useRef, useState } from 'react';

type Challenge = NonNullable<QuoteStatus['challenge']>;

/** The card issuer's page, until it is answered or the customer leaves it. A closed screen shows none. */
export function useChallenge() {
  const [challenge, setChallenge] = useState<Challenge>();
  const step = useRef<{ isClosed: boolean; end?: () => void }>({ isClosed: false });

  useEffect(() => {
    const { current } = step;
    // React's strict mode runs the cleanup and then the effect again, so the flag is put back
    // here; left true, `showChallenge` would return at once.
    current.isClosed = false;
    return () => {
      current.isClosed = true;
      current.end?.();
    };
  }, []);

  async function showChallenge(page: Challenge, isOver: () => Promise<boolean>): Promise<void> {
    if (step.current.isClosed) return;
    setChallenge(page);
    const leaving = new Promise<void>((resolve) => {
      step.current.end = resolve;
    });
    await watchOutcome(isOver, leaving);
    setChallenge(undefined);
  }

  return { challenge, showChallenge, endChallenge: () => step.current.end?.() };
}
