/*
 * Keeps each world's sessions in a map by their random ids. openSession puts one in, findSession
 * gives it back until its time is up, and extendSession moves that time on. Expiry goes by
 * Date.now() and not by the world's clock, so skipping time in a world ends no session.
 */
import { newSecret } from './secrets';
import { type World, worldState } from './world';

export interface Session {
  id: string;
  challenge?: { data: string; difficulty: number; randomness: number };
  /** Set once the customer has signed in. */
  accountId?: string;
  csrfToken?: string;
  expiresAt: number;
}

const SESSION_LIFETIME_MS = 30 * 60 * 1000;

const sessionsState = worldState(() => new Map<string, Session>());

export function openSession(world: World, details: Partial<Session> = {}): Session {
  // The details come last, so a caller's own id or expiry wins over these.
  const session = { id: newSecret(), expiresAt: Date.now() + SESSION_LIFETIME_MS, ...details };
  sessionsState(world).set(session.id, session);
  return session;
}

export const openCustomerSession = (world: World, accountId: string) =>
  openSession(world, { accountId, csrfToken: newSecret(16) });

/** Tests sign in thousands of times, and each further bit doubles the work. */
export const newChallenge = () => ({ data: newSecret(16), difficulty: 4, randomness: 8 });

export function findSession(world: World, id: string | undefined): Session | undefined {
  const session = id === undefined ? undefined : sessionsState(world).get(id);
  if (session && session.expiresAt > Date.now()) return session;
  // An expired session goes when it is next looked up; no timer clears the map.
  if (session) sessionsState(world).delete(session.id);
  return undefined;
}

export function extendSession(session: Session) {
  // Changes the stored object itself, so there is no need to put it back into the map.
  session.expiresAt = Date.now() + SESSION_LIFETIME_MS;
  return sessionTimes(session);
}

/**
 * In whole seconds. The last extension is worked out from the expiry, which holds as long as that
 * was set with the usual lifetime.
 */
export const sessionTimes = ({ expiresAt }: Session) => ({
  sessionLastExtended: Math.floor((expiresAt - SESSION_LIFETIME_MS) / 1000),
  sessionExpirationTime: Math.floor(expiresAt / 1000),
});

export const closeSession = (world: World, { id }: Session) => sessionsState(world).delete(id);

export function closeSessionsOf(world: World, accountId: string, kept?: Session): void {
  for (const session of sessionsState(world).values()) {
    // The kept session is compared by identity, so a copy of it would be closed too. A Map allows
    // deleting while it is being walked.
    if (session.accountId === accountId && session !== kept) closeSession(world, session);
  }
}

export const closeAllSessions = (world: World) => sessionsState(world).clear();
