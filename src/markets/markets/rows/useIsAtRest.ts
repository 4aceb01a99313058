import { useEffect, useState } from 'react';
import { debounceTime, Subject, share } from 'rxjs';

export const REST_MS = 250;

const arrivals = new Subject<void>();
const atRest = arrivals.pipe(debounceTime(REST_MS), share());

/**
 * Whether rows have stopped arriving since this one came to show it. A list draws rows far ahead, so
 * that each stays for long enough to ask for what it needs, however fast it scrolls past.
 */
export function useIsAtRest(shown: string): boolean {
  const [rested, setRested] = useState<string>();
  useEffect(() => {
    const subscription = atRest.subscribe(() => setRested(shown));
    arrivals.next();
    return () => subscription.unsubscribe();
  }, [shown]);
  return rested === shown;
}
