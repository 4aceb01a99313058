import { followedLinks } from '@frontend/linking';
import { Observable } from 'rxjs';
import { readLinkAddress } from './linkAddress';

/**
 * The path of the address names the open screen. A link is taken out of the address, so that
 * neither a reload nor the way back opens it again, unless it names the screen that is open.
 */
function takeLink(): string | null {
  const { hash, pathname, search } = window.location;
  const link = readLinkAddress(hash);
  if (link) window.history.replaceState(window.history.state, '', pathname + search);
  return link;
}

// Before the navigation writes an address of its own.
const launchLink = takeLink();

export const getLaunchLink = async (): Promise<string | null> => launchLink;

/**
 * Typing a link adds an entry to the browser's history, which would upset the navigation's own
 * count of entries. So the step is taken back, out of its sight, before the link is passed on.
 */
export const platformLinks$ = new Observable<string>((subscriber) => {
  let link: string | null = null;
  const onHistoryStep = (event: PopStateEvent) => {
    const waitingLink = link;
    // An entry of the navigation's own only names what it stands for.
    link = window.history.state ? null : takeLink();
    if (link || waitingLink) event.stopImmediatePropagation();
    if (link) window.history.back();
    else if (waitingLink) subscriber.next(waitingLink);
  };
  window.addEventListener('popstate', onHistoryStep);
  const stopFollowing = followedLinks.on((followed) => subscriber.next(followed));
  return () => {
    window.removeEventListener('popstate', onHistoryStep);
    stopFollowing();
  };
});
