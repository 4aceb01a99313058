import { keychain } from '@frontend/keychain';
import { getLogger } from '@frontend/logger';
import { CSRF_AUTH_HEADER, isRefusal } from '@frontend/zweb-request';
import { logout } from './operations';
import { sessionService } from './session';

/** A session that the customer has left, and that the backend may still hold. */
export interface FormerSession {
  sessionId: string;
  csrfAuth: string;
}

const TIMEOUT_MS = 5000;

const logger = getLogger('former-sessions');

async function readFormerSessions(): Promise<FormerSession[]> {
  const stored = await keychain.getFormerSessions();
  try {
    return stored ? JSON.parse(stored) : [];
  } catch {
    return [];
  }
}

export const rememberFormerSession = async (session: FormerSession): Promise<void> =>
  keychain.saveFormerSessions(JSON.stringify([...(await readFormerSessions()), session]));

/** The cookie stands for the session, so for the moment of the request it is the former one's. */
async function endSession({ sessionId, csrfAuth }: FormerSession): Promise<void> {
  await sessionService.setSessionCookie(sessionId);
  try {
    await logout({ options: { headers: { [CSRF_AUTH_HEADER]: csrfAuth }, timeoutMs: TIMEOUT_MS } });
  } catch (error) {
    // Refused, since it has ended by itself.
    if (!isRefusal(error)) throw error;
  } finally {
    await sessionService.setSessionCookie(null);
  }
}

async function endAll(mayReplaceCookie: boolean): Promise<void> {
  const sessions = await readFormerSessions();
  if (sessions.length === 0) return;
  const cookie = await sessionService.getSessionCookie();
  const isFree = !cookie || sessions.some(({ sessionId }) => sessionId === cookie);
  if (!isFree && !mayReplaceCookie) throw new Error('Another session is being opened');
  for (const session of sessions) await endSession(session);
  await keychain.clearFormerSessions();
  logger.info('The backend has heard of the sign-out');
}

let lastAttempt: Promise<void> = Promise.resolve();

function attemptNext(mayReplaceCookie: boolean): Promise<void> {
  const attempt = () => endAll(mayReplaceCookie);
  lastAttempt = lastAttempt.then(attempt, attempt);
  return lastAttempt;
}

/** Rejects while the backend can't be told, and while somebody is signing in. */
export const endFormerSessions = () => attemptNext(false);

/** For whoever opens a session: the backend can surely be reached by then. */
export const makeRoomForSession = () =>
  attemptNext(true).catch((error) => logger.warn('A former session could not be ended', { error }));

/** Ends a session that nobody has entered after all: now, or at the latest before the next one. */
export async function abandonSession(session: FormerSession): Promise<void> {
  try {
    await rememberFormerSession(session);
    await endFormerSessions();
  } catch (error) {
    logger.warn('The backend has not heard of a session that was given up', { error });
  }
}
