/*
 * Opens, extends and ends sessions, and signs customers in. A sign-in first spends the challenge
 * of the current session, then finds the customer by password, passkey or provider, and at last
 * swaps the session for one that belongs to the account. The app therefore has to open a session
 * before it can sign in, and again after each refused attempt.
 */
import {
  deleteAllSessions,
  getPowChallenge,
  initSession,
  loginV2,
  logout,
  type SignInPayload,
  sessionActivity,
  sessionExpiration,
  sessionStatus,
} from '@frontend/zweb-internal-handlers';
import { answer, type Call } from '../../core/answer';
import { setSessionCookie } from '../../core/cookies';
import { isTrue } from '../../core/input';
import { Refusal } from '../../core/refusal';
import {
  closeSession,
  closeSessionsOf,
  extendSession,
  newChallenge,
  openCustomerSession,
  openSession,
  sessionTimes,
} from '../../core/sessions';
import { type Customer, customersState } from '../../seeds/customers';
import { isAwaitingActivation } from '../signUp/signUps';
import { checkDevice } from './deviceApproval';
import { findIdentityOwner, readVouchedIdentity } from './identityProviders';
import { checkProofOfWork } from './proofOfWork';
import { checkSecondFactor, findPasskeyOwner } from './secondFactor';

function findByPassword({ world, body }: Call<SignInPayload>) {
  const { user_identifier: identifier, password } = body.credentials ?? {};
  // An e-mail address matches in any case, a username only exactly as stored.
  const customer = customersState(world).find(
    ({ email, username }) => String(identifier).toLowerCase() === email || identifier === username,
  );
  // True only if the password fits the waiting sign-up too, so a wrong guess gets the ordinary
  // refusal and does not reveal that the address is waiting.
  if (isAwaitingActivation(world, identifier, password)) throw new Refusal('Account unconfirmed');
  // Customers who signed up through a provider have no password. Without the first test, a call
  // that leaves the password out would match them, as undefined equals undefined.
  return password && customer?.password === password ? customer : undefined;
}

/** The provider has checked the device itself; the account's second factor is still due. */
async function identifyByProvider(call: Call<SignInPayload>): Promise<Customer> {
  const { identity, spend } = readVouchedIdentity(call);
  const customer = findIdentityOwner(call.world, identity);
  if (!customer) throw new Refusal('Invalid identity token');
  await checkSecondFactor(call, customer, call.body.tfa);
  // Spent only after the second factor has passed. The first call may end in "Two-factor
  // required", and the app then repeats it with the same token and a proof.
  spend();
  return customer;
}

/** A passkey can't be phished, so the device that holds one needs no approval. */
async function identify(call: Call<SignInPayload>): Promise<Customer> {
  const { credentials, tfa } = call.body;
  if (credentials?.type === 'identity_provider') return identifyByProvider(call);
  const isPasskey = credentials?.type === 'passkey';
  const customer = isPasskey
    ? await findPasskeyOwner(call, credentials.assertion)
    : findByPassword(call);
  if (!customer) throw new Refusal('Invalid sign-in');
  if (isPasskey) return customer;
  const factor = await checkSecondFactor(call, customer, tfa);
  // A passkey as the second factor spares the approval as well. A customer without any second
  // factor gets undefined here and so has to pass the device check.
  if (!factor?.passkey) checkDevice(customer, call);
  return customer;
}

/** The answer of every call that signs someone in. */
export function admit({ world, session, reply }: Call, customer: Customer) {
  if (customer.isClosed) throw new Refusal('Account closed');
  // The session from before the sign-in ends here, so its id never becomes that of a signed-in
  // customer.
  if (session) closeSession(world, session);
  const { id, csrfToken } = openCustomerSession(world, customer.accountId);
  setSessionCookie(reply, id);
  reply.header('x-csrf-token', csrfToken);
  reply.header('x-fdt-id', `fdt-${customer.username}`);
  return {};
}

export const sessionAnswers = [
  answer(initSession, ({ world, reply }) => {
    const session = openSession(world, { challenge: newChallenge() });
    setSessionCookie(reply, session.id);
    return { challenge2: session.challenge };
  }),
  answer(getPowChallenge, newChallenge),
  answer(loginV2, async (call) => {
    // Comes before any look at the credentials, so each guess at a password costs a solved
    // challenge.
    checkProofOfWork(call);
    return admit(call, await identify(call));
  }),
  answer(sessionStatus, ({ session }) => ({ authenticated: session?.accountId !== undefined })),
  answer(sessionExpiration, ({ session }) => sessionTimes(session)),
  answer(sessionActivity, ({ session }) => extendSession(session)),
  answer(logout, ({ world, session, reply }) => {
    closeSession(world, session);
    setSessionCookie(reply, null);
    return {};
  }),
  answer(deleteAllSessions, ({ world, customer, session, query, reply }) => {
    const isCurrentIncluded = isTrue(query.include_current);
    // The session passed along is the one to spare. With include_current there is none, so the
    // caller's own closes too and its cookie has to go.
    closeSessionsOf(world, customer.accountId, isCurrentIncluded ? undefined : session);
    if (isCurrentIncluded) setSessionCookie(reply, null);
    return {};
  }),
];
