import { AppSchemes } from '@frontend/linking';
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

export const incomingLinks$ = new Observable<string>((subscriber) => {
  const onAddressChange = (event: PopStateEvent) => {
    const link = takeLink();
    if (!link) return;
    // The navigation would take the new address for a step back in the history.
    event.stopImmediatePropagation();
    subscriber.next(link);
  };
  window.addEventListener('popstate', onAddressChange);
  return () => window.removeEventListener('popstate', onAddressChange);
});
