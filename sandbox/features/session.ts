/*
 * Answers the calls that open, use and end a session, password sign-in among them. Opening a
 * session stores a proof-of-work challenge in it, and signing in spends that challenge before it
 * looks at the credentials, the second factor and the device, in that order. Only when all of them
 * pass is the visitor's session replaced by one that belongs to the customer. Check tokens, kept
 * per world, connect a sign-in refused for its device with the later approval.
 */
import { createHash } from 'node:crypto';
import {
  approveDevice,
  deleteAllSessions,
  getPowChallenge,
  initSession,
  loginV2,
  logout,
  sessionActivity,
  sessionExpiration,
  sessionStatus,
} from '@frontend/zweb-internal-handlers';
import { answer, type Call } from '../core/answer';
import { setSessionCookie } from '../core/cookies';
import { Refusal } from '../core/refusal';
import {
  closeSession,
  closeSessionsOf,
  extendSession,
  newChallenge,
  openCustomerSession,
  openSession,
  type Session,
  sessionTimes,
} from '../core/sessions';
import { worldState } from '../core/world';
import { type Customer, customersState } from '../seeds/customers';

const checkTokensState = worldState(() => new Map<string, Customer>());

/**
 * Gives raw bytes rather than hex, so that the result can be hashed again and read as a number.
 */
const sha256 = (bytes: Buffer) => createHash('sha256').update(bytes).digest();

/** Each challenge serves one attempt: the next one needs a new session. */
function checkProofOfWork(session: Session | undefined, solution: unknown): void {
  const challenge = session?.challenge;
  // Cleared before the solution is judged, so a wrong solution uses the challenge up as well.
  if (session) session.challenge = undefined;
  // The solution is hex, two digits a byte: a randomness of 8 asks for 16 digits. It is appended
  // to the challenge's data, the bytes are hashed twice, and the top bits of the first 32 must be
  // zero. With a difficulty of 12 the shift is by 20, which leaves the top 12 bits to compare with
  // 0.
  const isSolved =
    challenge !== undefined &&
    typeof solution === 'string' &&
    solution.length === challenge.randomness * 2 &&
    sha256(sha256(Buffer.from(challenge.data + solution, 'hex'))).readUInt32BE() >>>
      (32 - challenge.difficulty) ===
      0;
  if (!isSolved) throw new Refusal('Invalid proof of work');
}

function checkSecondFactor(customer: Customer, tfa: { otp?: string; otp_id?: string } | undefined) {
  if (customer.signInMfa.length === 0) return;
  if (!tfa) {
    // The refusal carries the customer's methods, so that the app can ask for a code and send the
    // sign-in again. That needs a new session, as this attempt has spent its challenge.
    throw new Refusal('Two-factor required', {
      result: { tfa_options: { main: { options: customer.signInMfa }, secret: { options: [] } } },
    });
  }
  const isKnownMethod = customer.signInMfa.some(({ id }) => id === tfa.otp_id);
  if (!isKnownMethod || tfa.otp !== customer.otp) throw new Refusal('Invalid two-factor code');
}

function checkDevice(customer: Customer, { world }: Call): void {
  if (customer.hasApprovedDevice) return;
  const checkToken = `check-${customer.username}-${Date.now()}`;
  checkTokensState(world).set(checkToken, customer);
  throw new Refusal('Unapproved device', { msg: checkToken });
}

export const sessionAnswers = [
  answer(initSession, ({ world, reply }) => {
    const session = openSession(world, { challenge: newChallenge() });
    setSessionCookie(reply, session.id);
    return { challenge2: session.challenge };
  }),
  answer(getPowChallenge, newChallenge),
  answer(loginV2, (call) => {
    const { world, session, body, request, reply } = call;
    checkProofOfWork(session, request.headers['x-pow']);
    const { user_identifier: identifier, password } = body?.credentials ?? {};
    const customer = customersState(world).find(
      ({ email, username }) => identifier === email || identifier === username,
    );
    // An unknown name and a wrong password get the same refusal, so the answer doesn't tell which
    // accounts exist.
    if (!customer || customer.password !== password) throw new Refusal('Invalid sign-in');
    checkSecondFactor(customer, body.tfa);
    checkDevice(customer, call);

    // Comes after the last check, so a refused sign-in leaves the visitor's session open. The
    // customer gets a new session id instead of taking over the one from before the sign-in.
    if (session) closeSession(world, session);
    const { id, csrfToken } = openCustomerSession(world, customer.accountId);
    setSessionCookie(reply, id);
    reply.header('x-csrf-token', csrfToken);
    reply.header('x-fdt-id', `fdt-${customer.username}`);
    return {};
  }),
  answer(sessionStatus, ({ session }) => ({ authenticated: session?.accountId !== undefined })),
  answer(sessionExpiration, ({ session }) => sessionTimes(session)),
  answer(sessionActivity, ({ session }) => extendSession(session)),
  answer(logout, ({ world, session, reply }) => {
    closeSession(world, session);
    setSessionCookie(reply, null);
    return {};
  }),
  answer(deleteAllSessions, ({ world, customer, reply }) => {
    closeSessionsOf(world, customer.accountId);
    setSessionCookie(reply, null);
    return {};
  }),
  answer(approveDevice, ({ world, body }) => {
    const customer = checkTokensState(world).get(body?.token);
    if (!customer) throw new Refusal('Invalid token');
    customer.hasApprovedDevice = true;
    // A token approves once: a second call with it finds no customer and is refused.
    checkTokensState(world).delete(body.token);
    return {};
  }),
];
