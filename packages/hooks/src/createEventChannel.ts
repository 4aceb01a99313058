import { useEffect } from 'react';

function useSubscription<Listener>(on: (listener: Listener) => () => void, listener: Listener) {
  useEffect(() => on(listener), [on, listener]);
}

/**
 * Carries what a panel chose back to the screen that opened it, which a route's result can't. Also
 * tells `useSyncExternalStore` of a change.
 */
export function createEventChannel<Event = void>() {
  const listeners = new Set<(event: Event) => void>();

  const channel = {
    on(listener: (event: Event) => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    emit(event: Event) {
      for (const listener of [...listeners]) listener(event);
    },
    useEvent: (listener: (event: Event) => void): void => useSubscription(channel.on, listener),
  };
  return channel;
}
