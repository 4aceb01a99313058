import { AppSchemes } from '@frontend/linking';
import { Linking } from 'react-native';
import { Observable } from 'rxjs';

const { urlScheme } = AppSchemes['vorlan-consumer'];
const LINK_MARK = '#/';

/**
 * A browser knows nothing of the app's scheme, and the path of its address names the open screen.
 * There "vorlan://portfolio" is "#/portfolio". The link is taken out of the address, so that
 * neither a reload nor the way back opens it again.
 */
function takeLink(): string | null {
  const { hash, pathname, search } = window.location;
  if (!hash.startsWith(LINK_MARK)) return null;
  window.history.replaceState(window.history.state, '', pathname + search);
  return urlScheme + hash.slice(LINK_MARK.length);
}

// Before the navigation writes an address of its own.
const launchLink = takeLink();

export const getLaunchLink = async (): Promise<string | null> => launchLink;

/**
 * Following a link adds an entry to the browser's history, which would upset the navigation's own
 * count of entries. So the step is taken back, out of its sight, before the link is passed on.
 */
export const platformLinks$ = new Observable<string>((subscriber) => {
  let link: string | null = null;
  const onHistoryStep = (event: PopStateEvent) => {
    const waitingLink = link;
    link = takeLink();
    if (link || waitingLink) event.stopImmediatePropagation();
    if (link) window.history.back();
    else if (waitingLink) subscriber.next(waitingLink);
  };
  window.addEventListener('popstate', onHistoryStep);
  return () => window.removeEventListener('popstate', onHistoryStep);
});

export async function followLink(link: string): Promise<void> {
  if (link.startsWith(urlScheme)) window.location.hash = LINK_MARK + link.slice(urlScheme.length);
  else await Linking.openURL(link);
}
