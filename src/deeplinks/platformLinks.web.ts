import { AppSchemes } from '@frontend/linking';
import { filter, map, Observable } from 'rxjs';

const { urlScheme } = AppSchemes['vorlan-consumer'];

/**
 * A browser knows nothing of the app's scheme. There "vorlan://portfolio" is "/portfolio", or
 * "#/portfolio", which reaches a running app without loading the page anew. The link is taken out
 * of the address, so that a reload does not open it again.
 */
function takeLink(): string | null {
  const { hash, pathname, search } = window.location;
  const address = hash.startsWith('#/') ? hash.slice(1) : pathname + search;
  if (address === `/${search}`) return null;
  window.history.replaceState(window.history.state, '', '/');
  return urlScheme + address.slice(1);
}

let launchLink: string | null | undefined;

export async function getLaunchLink(): Promise<string | null> {
  if (launchLink === undefined) launchLink = takeLink();
  return launchLink;
}

export const incomingLinks$ = new Observable<void>((subscriber) => {
  const onChange = () => subscriber.next();
  globalThis.addEventListener?.('hashchange', onChange);
  return () => globalThis.removeEventListener?.('hashchange', onChange);
}).pipe(
  map(takeLink),
  filter((link) => link !== null),
);
