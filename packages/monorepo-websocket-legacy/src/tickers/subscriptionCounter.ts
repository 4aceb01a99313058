import type { Unsubscribable } from 'rxjs';

/** Spares the socket a change when one screen follows another that shows the same symbol. */
const RELEASE_DELAY_MS = 500;

export interface CountedSubscription {
  listenerCount: number;
  /** Absent while released. */
  subscription?: Unsubscribable;
  unsubscribeTimer?: ReturnType<typeof setTimeout>;
}

interface CounterSettings<Details> {
  /** Made once for each symbol. */
  create: (symbol: string) => Details;
  open: (details: Details) => Unsubscribable;
  /** Whether a returning listener gives the next release its full delay again. */
  cancelsRelease: boolean;
}

/** All listeners of a symbol share one subscription, which ends a moment after the last leaves. */
export function createSubscriptionCounter<Details extends object>({
  create,
  open,
  cancelsRelease,
}: CounterSettings<Details>) {
  const entries = new Map<string, Details & CountedSubscription>();

  return {
    isOpen: (symbol: string): boolean => entries.get(symbol)?.subscription !== undefined,

    subscribe(symbol: string): Details & CountedSubscription {
      const entry: Details & CountedSubscription = entries.get(symbol) ?? {
        ...create(symbol),
        listenerCount: 0,
      };
      entries.set(symbol, entry);
      entry.listenerCount += 1;
      if (cancelsRelease) {
        clearTimeout(entry.unsubscribeTimer);
        entry.unsubscribeTimer = undefined;
      }
      entry.subscription ??= open(entry);
      return entry;
    },

    unsubscribe(symbol: string): void {
      const entry = entries.get(symbol);
      if (!entry || entry.listenerCount === 0) return;
      entry.listenerCount -= 1;
      if (entry.listenerCount > 0) return;
      entry.unsubscribeTimer = setTimeout(() => {
        entry.unsubscribeTimer = undefined;
        if (entry.listenerCount > 0) return;
        entry.subscription?.unsubscribe();
        entry.subscription = undefined;
      }, RELEASE_DELAY_MS);
    },
  };
}
