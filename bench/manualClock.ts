/** Lets seconds of an app's life pass in the time that their work takes. */
export function createManualClock() {
  const timers = new Map<number, { at: number; callback: () => void }>();
  let now = 0;
  let lastId = 0;

  /** Calls the earliest timer that is due by then; false when there is none. */
  const fireNext = (until: number): boolean => {
    const [next] = [...timers].sort(([, one], [, other]) => one.at - other.at);
    if (!next || next[1].at > until) return false;
    const [id, { at, callback }] = next;
    timers.delete(id);
    now = at;
    callback();
    return true;
  };

  return {
    advance(ms: number): void {
      const until = now + ms;
      while (fireNext(until));
      now = until;
    },

    /** Does the work, and all that its timers set off, with this clock in place of the real one. */
    run(work: () => void): void {
      const { setTimeout, clearTimeout } = globalThis;
      Object.assign(globalThis, {
        setTimeout(callback: () => void, ms = 0) {
          // Below zero, so that no real timer has the same number.
          lastId -= 1;
          timers.set(lastId, { at: now + ms, callback });
          return lastId;
        },
        clearTimeout: (id: number) => timers.delete(id) || clearTimeout(id),
      });
      try {
        work();
        while (fireNext(Number.POSITIVE_INFINITY));
      } finally {
        Object.assign(globalThis, { setTimeout, clearTimeout });
      }
    },
  };
}
