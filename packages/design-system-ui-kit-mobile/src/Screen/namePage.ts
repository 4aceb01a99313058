const SEPARATOR = ' – ';
const TITLE = '[role="heading"]:is(:not([aria-level]), [aria-level="1"])';
/** It would stay in the browser's history. */
const AMOUNT = /\p{Sc}|[.,]\d|\d\s*\p{L}/u;

/**
 * Names a browser's page after the screen's title, which may come late, and until then after its
 * first heading. Returns what ends the wait.
 */
export function namePage(screen: HTMLElement, onLateTitle: () => void): () => void {
  // Every title ends with it.
  const appName = document.title.split(SEPARATOR).at(-1) ?? '';
  const name = () => {
    const title = screen.querySelector(TITLE);
    const heading = title ?? screen.querySelector('[role="heading"]');
    const text = heading?.ariaLabel ?? heading?.textContent;
    document.title = text && !AMOUNT.test(text) ? text + SEPARATOR + appName : appName;
    return title !== null;
  };
  const observer = new MutationObserver(() => {
    if (!name()) return;
    observer.disconnect();
    onLateTitle();
  });
  if (!name()) observer.observe(screen, { childList: true, subtree: true });
  return () => observer.disconnect();
}
