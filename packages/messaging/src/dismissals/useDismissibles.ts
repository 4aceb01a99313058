import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { dismissalsSelector, dismissed, FOR_EVER, holdsAt } from './messagingSlice';

export interface Dismissible {
  id: string;
  /** How long a dismissal holds; for ever when it is -1 or left out. */
  dismissDurationMs?: number;
}

/** A timer set for longer than this fires at once. */
const LONGEST_TIMER_MS = 2 ** 31 - 1;

/** The time, read anew whenever one of the given moments has passed. */
function useNowUntil(moments: readonly number[]) {
  const [now, setNow] = useState(Date.now);
  const next = Math.min(...moments.filter((moment) => moment > now));
  useEffect(() => {
    if (!Number.isFinite(next)) return;
    const delay = Math.min(next - Math.max(now, Date.now()), LONGEST_TIMER_MS);
    const timer = setTimeout(() => setNow(Math.max(now + 1, Date.now())), delay);
    return () => clearTimeout(timer);
  }, [next, now]);
  return now;
}

/** What the customer has closed on this device, and the way to close more. */
export function useDismissibles() {
  const dispatch = useDispatch();
  const dismissals = useSelector(dismissalsSelector);
  const now = useNowUntil(Object.values(dismissals));
  const dismissedMap: Partial<Record<string, boolean>> = Object.fromEntries(
    Object.entries(dismissals).map(([id, expiry]) => [id, holdsAt(expiry, now)]),
  );
  const dismiss = (id: string, durationMs = FOR_EVER) => void dispatch(dismissed(id, durationMs));
  return { dismissedMap, dismiss };
}

export function useDismissible({ id, dismissDurationMs }: Dismissible) {
  const { dismissedMap, dismiss } = useDismissibles();
  return { dismissed: dismissedMap[id] === true, onDismiss: () => dismiss(id, dismissDurationMs) };
}
