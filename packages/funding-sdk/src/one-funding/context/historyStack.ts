/** Oldest first. */
export interface HistoryStack<Entry> {
  getStack(): readonly Entry[];
  getCurrent(): Entry | undefined;
  push(entry: Entry): void;
  replaceAll(entries: readonly Entry[]): void;
  /** Down to the newest entry that passes, and says how many went. Where none passes, none goes. */
  removeLastTill(passes: (entry: Entry) => boolean): number;
}

/** Beyond the limit, the oldest entries are forgotten. */
export function createHistoryStack<Entry>(limit = 100): HistoryStack<Entry> {
  let stack: readonly Entry[] = [];
  return {
    getStack: () => stack,
    getCurrent: () => stack.at(-1),
    push(entry) {
      stack = [...stack, entry].slice(-limit);
    },
    replaceAll(entries) {
      stack = entries;
    },
    removeLastTill(passes) {
      const kept = stack.findLastIndex(passes) + 1;
      const removed = kept === 0 ? 0 : stack.length - kept;
      if (removed > 0) stack = stack.slice(0, kept);
      return removed;
    },
  };
}
