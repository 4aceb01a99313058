import { isRecord } from '@frontend/guards';
import {
  clearSharedCredential,
  getSharedCredential,
  KeychainServiceNames,
  KeychainSharingAccessGroups,
  saveSharedCredential,
} from '@frontend/keychain';
import { getLogger } from '@frontend/logger';
import { isSessionSharingEnabled } from '../sign-in/signInRules';

/** One session for all the maker's apps on a phone: signing out of one ends it for each. */
export interface SharedSession {
  sessionId: string;
  csrfAuth: string;
  /** What the customer knows the account by. */
  name: string;
}

const logger = getLogger('shared-session');

const ITEM = {
  service: KeychainServiceNames.SharedSession,
  accessGroup: KeychainSharingAccessGroups.SessionManager,
};

const isSharedSession = (value: unknown): value is SharedSession =>
  isRecord(value) &&
  ['sessionId', 'csrfAuth', 'name'].every((key) => typeof value[key] === 'string');

async function readItem(): Promise<SharedSession | undefined> {
  const session: unknown = JSON.parse((await getSharedCredential(ITEM)) || 'null');
  return isSharedSession(session) ? session : undefined;
}

// Without the error, whose message may quote the item.
const logFailure = (): undefined => void logger.warn('The shared session could not be reached');

/** Nothing when sharing is off, or when the keychain doesn't answer. */
export const findSharedSession = () =>
  isSessionSharingEnabled()
    .then((isEnabled) => (isEnabled ? readItem() : undefined))
    .catch(logFailure);

/** Leaves the item alone once another app has put a newer session there. */
export const withdrawSharedSession = (sessionId: string) =>
  readItem()
    .then((held) => (held?.sessionId === sessionId ? clearSharedCredential(ITEM) : undefined))
    .catch(logFailure);

export const offerSharedSession = (session: SharedSession) =>
  saveSharedCredential({ ...ITEM, secret: JSON.stringify(session) }).catch(logFailure);
