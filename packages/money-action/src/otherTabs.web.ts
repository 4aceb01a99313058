const sentHere = new Set<string>();

/** The browser frees the name once the work is done, or this tab is gone. Nothing waits for it. */
export function showToOtherTabs<Work extends Promise<unknown>>(name: string, work: Work): Work {
  const end = work.then(
    () => sentHere.delete(name),
    () => sentHere.delete(name),
  );
  sentHere.add(name);
  // Only a page that came by https or from this machine has them.
  navigator.locks?.request(name, { mode: 'shared' }, () => end).catch(() => undefined);
  return work;
}

export async function isSentByOtherTab(name: string): Promise<boolean> {
  if (!navigator.locks || sentHere.has(name)) return false;
  const { held = [] } = await navigator.locks.query();
  return held.some((lock) => lock.name === name);
}
