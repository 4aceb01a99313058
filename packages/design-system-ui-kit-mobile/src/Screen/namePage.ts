const SEPARATOR = ' – ';

/** Names a browser's page after the screen's first heading, which may come late. Returns what ends the wait. */
export function namePage(screen: HTMLElement): () => void {
  // Every title ends with it.
  const appName = document.title.split(SEPARATOR).at(-1) ?? '';
  const name = () => {
    const heading = screen.querySelector('[role="heading"]')?.textContent;
    // An amount would stay in the browser's history.
    document.title = heading && !/\d/.test(heading) ? heading + SEPARATOR + appName : appName;
    return Boolean(heading);
  };
  const observer = new MutationObserver(() => name() && observer.disconnect());
  if (!name()) observer.observe(screen, { childList: true, subtree: true });
  return () => observer.disconnect();
}
