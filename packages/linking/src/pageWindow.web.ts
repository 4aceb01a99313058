import { t } from '@frontend/monorepo-intl-legacy';
import { followLink } from './followLink';
import type { PageWindowKind } from './pageWindow';

const FEATURES = { popup: 'popup,width=420,height=560', tab: '' };

let waiting: Window | null = null;

/** In the app's colours, until the page has come. */
function fill({ document: page }: Window): void {
  page.title = t('COMMON.ONE_MOMENT');
  page.body.append(page.title);
  // The app's own is only set for who doesn't go by the device's.
  page.documentElement.style.colorScheme =
    document.documentElement.style.colorScheme || 'light dark';
  Object.assign(page.body.style, {
    backgroundColor: document.body.style.backgroundColor,
    font: 'max(16px, 4vmin) system-ui',
    marginTop: '40vh',
    textAlign: 'center',
  });
}

/**
 * Opens the window of the next page outside the app, still empty. A browser opens one only in the
 * press, and the page's address has often to be asked for.
 */
export function openPageWindow(kind: PageWindowKind = 'popup'): void {
  if (waiting && !waiting.closed) return;
  waiting = window.open('', '_blank', FEATURES[kind]);
  if (waiting) fill(waiting);
}

/** Closes it if no page has come into it. */
export function closePageWindow(): void {
  waiting?.close();
  waiting = null;
}

/** Runs what asks for the address and leads there. */
export async function withPageWindow<Result>(
  work: () => Promise<Result>,
  kind?: PageWindowKind,
): Promise<Result> {
  if (!waiting) openPageWindow(kind);
  return work().finally(closePageWindow);
}

/** Gives the window that waits, which the customer may have closed meanwhile, or else a new one. */
export function takePageWindow(): Window | null {
  if (!waiting) openPageWindow();
  const taken = waiting;
  waiting = null;
  return taken;
}

/** Leads to a page that doesn't answer, in the window that waits for it. */
export async function followInPageWindow(address: string): Promise<void> {
  const page = waiting && takePageWindow();
  if (!page) return followLink(address);
  page.opener = null;
  page.location.replace(address);
}
