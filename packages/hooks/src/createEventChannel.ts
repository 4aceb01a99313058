import { useEffect } from 'react';

/** Carries what a panel chose back to the screen that opened it, which a route's result can't. */
export function createEventChannel<Event = void>() {
  const listeners = new Set<(event: Event) => void>();

  function on(listener: (event: Event) => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  }

  return {
    on,
    emit(event: Event) {
      for (const listener of [...listeners]) listener(event);
    },
    useEvent(listener: (event: Event) => void) {
      useEffect(() => on(listener), [listener]);
    },
  };
}
