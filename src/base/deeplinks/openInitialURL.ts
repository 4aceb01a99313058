import { getLogger } from '@frontend/logger';
import { getInitialNotificationURL } from '@frontend/notifications';
import { otaUpdates } from '@frontend/ota-updates-manager';
import { defineStoredValue } from '@frontend/storage';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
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

/** By their digests, since a link may hold a secret. */
const openedLinks = new Set<string>();
const digestOf = (link: string) => bytesToHex(sha256(utf8ToBytes(link)));

/** An update starts the scripts anew within the launch, whose link the system then names again. */
const openedBeforeUpdate = defineStoredValue('openedBeforeUpdate', {
  default: '',
  owner: 'device',
});
for (const digest of openedBeforeUpdate.get().split(' ')) openedLinks.add(digest);
openedBeforeUpdate.reset();
otaUpdates.subscribe(() => {
  if (otaUpdates.getState().status === 'restarting')
    openedBeforeUpdate.set([...openedLinks].join(' '));
  else openedBeforeUpdate.reset();
});

/** Their pages are gone with the session that they met. */
export const forgetOpenedLinks = (): void => openedLinks.clear();

let lastCall: Promise<void> = Promise.resolve();

async function openOnce({ state, deepLink }: InitialLink): Promise<void> {
  try {
    const link = deepLink || (await getLaunchLink()) || getInitialNotificationURL();
    if (!link || openedLinks.has(digestOf(link)) || isAttributionLink(link)) return;
    if (await openDeepLink(link, state)) openedLinks.add(digestOf(link));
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
