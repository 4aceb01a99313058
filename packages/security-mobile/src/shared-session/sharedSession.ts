import { isRecord } from '@frontend/guards';
import {
  clearSharedCredential,
  getSharedCredential,
  KeychainServiceNames,
  KeychainSharingAccessGroups,
  saveSharedCredential,
} from '@frontend/keychain';
import { getLogger } from '@frontend/logger';
import { CSRF_AUTH_HEADER } from '@frontend/monorepo-api-legacy';
import { logoutRequest, sessionService } from '@frontend/monorepo-auth-native-legacy';
import { isSessionSharingEnabled } from '../sign-in/signInRules';

/** One session for all the maker's apps on a phone: signing out of one ends it for each. */
export interface SharedSession {
  sessionId: string;
  csrfAuth: string;
  /** What the customer knows the account by. */
  name: string;
}

const SIGN_OUT_TIMEOUT_MS = 5000;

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

/** For whoever gives up at the lock: the session would else let them in without it. */
export async function endSharedSession(): Promise<void> {
  const held = await readItem().catch(logFailure);
  await clearSharedCredential(ITEM).catch(logFailure);
  if (!held) return;
  await sessionService.setSessionCookie(held.sessionId);
  const options = {
    headers: { [CSRF_AUTH_HEADER]: held.csrfAuth },
    timeoutMs: SIGN_OUT_TIMEOUT_MS,
  };
  await logoutRequest({ options }).catch(logFailure);
  await sessionService.setSessionCookie(null);
}

export const offerSharedSession = (session: SharedSession) =>
  saveSharedCredential({ ...ITEM, secret: JSON.stringify(session) }).catch(logFailure);
