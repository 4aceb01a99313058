const sentHere = new Set<string>();

/** The browser frees the name once the work is done, or this tab is gone. Nothing waits for it. */
export function showToOtherTabs<Work extends Promise<unknown>>(name: string, work: Work): Work {
  const end = Promise.allSettled([work]);
  sentHere.add(name);
  // Only a page that came by https or from this machine has them.
  const lock = navigator.locks?.request(name, { mode: 'shared' }, () => end);
  // It is held a little longer than the work takes, and would pass for another tab's.
  void Promise.allSettled([end, lock]).then(() => sentHere.delete(name));
  return work;
}

export async function isSentByOtherTab(name: string): Promise<boolean> {
  if (!navigator.locks || sentHere.has(name)) return false;
  const { held = [] } = await navigator.locks.query();
  return held.some((lock) => lock.name === name);
}
