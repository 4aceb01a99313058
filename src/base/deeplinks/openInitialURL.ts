import { getLogger } from '@frontend/logger';
import { getInitialNotificationURL } from '@frontend/notifications';
import { isAttributionLink } from './attribution';
import type { LinkState } from './linkState';
import { openDeepLink } from './openDeepLink';
import { getLaunchLink } from './platformLinks';

interface InitialLink {
  state: LinkState;
  /** Without it, the link that the app was started with, else that of a notification. */
  deepLink?: string;
}

const logger = getLogger('deep-links');

const openedLinks = new Set<string>();
let lastCall: Promise<void> = Promise.resolve();

async function openOnce({ state, deepLink }: InitialLink): Promise<void> {
  try {
    const link = deepLink || (await getLaunchLink()) || getInitialNotificationURL();
    if (!link || openedLinks.has(link) || isAttributionLink(link)) return;
    if (await openDeepLink(link, state)) openedLinks.add(link);
  } catch (error) {
    logger.warn('A start-up link could not be opened', { error });
  }
}

/**
 * Opens a link that started the app, at most once for each launch, however many start-up signals
 * ask for it. Calls wait for each other, or two of them would open the same link.
 */
export function openInitialURL(link: InitialLink): Promise<void> {
  lastCall = lastCall.then(() => openOnce(link));
  return lastCall;
}
