import { getInitialNotificationURL } from '@frontend/notifications';
import { otaUpdates } from '@frontend/ota-updates-manager';
import { defineStoredValue } from '@frontend/storage';
import { getInitialUrl } from '@frontend/support-center-mobile';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import type { LinkState } from './linkState';
import { openDeepLink } from './openDeepLink';
import { getLaunchLink } from './platformLinks';

/** By its digest, since a link may hold a secret. */
const digestOf = (link: string) => bytesToHex(sha256(utf8ToBytes(link)));
let openedLink = '';

/** An update starts the scripts anew within the launch, whose link the system then names again. */
const openedBeforeUpdate = defineStoredValue('openedBeforeUpdate', {
  default: '',
  owner: 'device',
});
const linkBeforeUpdate = openedBeforeUpdate.get();
openedBeforeUpdate.reset();
otaUpdates.subscribe(() => {
  if (otaUpdates.getState().status === 'restarting')
    openedBeforeUpdate.set(openedLink || linkBeforeUpdate);
  else openedBeforeUpdate.reset();
});

/** Opens the link that started the app: the system's, a notification's, or the support desk's. */
export async function openInitialURL(state: LinkState): Promise<boolean | undefined> {
  const link = (await getLaunchLink()) || getInitialNotificationURL() || (await getInitialUrl());
  if (!link || digestOf(link) === linkBeforeUpdate) return false;
  const isOpened = await openDeepLink(link, state);
  if (isOpened) openedLink = digestOf(link);
  return isOpened;
}
