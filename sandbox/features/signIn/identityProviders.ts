import { authenticateWithIdentityProvider } from '@frontend/zweb-internal-handlers';
import { answer, type Call } from '../../core/answer';
import { readCookie, setCookie } from '../../core/cookies';
import { Refusal } from '../../core/refusal';
import { newSecret } from '../../core/secrets';
import { type World, worldState } from '../../core/world';
import { customersState, type Identity } from '../../seeds/customers';
import { spendIdToken } from './identityTokens';
import { checkProofOfWork } from './proofOfWork';
import { getTfaOptions } from './secondFactor';

/** Not the session's cookie: each attempt that follows opens a session of its own. */
const COOKIE_NAME = 'vorlan_identity';
const VOUCHER_LIFETIME_MS = 10 * 60 * 1000;

const vouchersState = worldState(
  () => new Map<string | undefined, { identity: Identity; expiresAt: number }>(),
);

export const findIdentityOwner = (world: World, { provider, subject }: Identity) =>
  customersState(world).find(({ identityProviders }) =>
    identityProviders?.some((link) => link.provider === provider && link.subject === subject),
  );

/** Whom a provider has just vouched for on this device. A wrong second factor doesn't spend it. */
export function readVouchedIdentity({ world, request, reply }: Call) {
  const id = readCookie(request, COOKIE_NAME);
  const voucher = vouchersState(world).get(id);
  if (!voucher || voucher.expiresAt < world.now()) throw new Refusal('Invalid identity token');
  function spend() {
    vouchersState(world).delete(id);
    setCookie(reply, COOKIE_NAME, null);
  }
  return { identity: voucher.identity, spend };
}

export function takeVouchedIdentity(call: Call): Identity {
  const { identity, spend } = readVouchedIdentity(call);
  spend();
  return identity;
}

export const identityAnswer = answer(authenticateWithIdentityProvider, (call) => {
  const { world, body, reply } = call;
  checkProofOfWork(call);
  const identity = spendIdToken(world, body);
  const owner = findIdentityOwner(world, identity);
  // The same address proves too little: only the account's owner connects an identity to it.
  if (!owner && customersState(world).some(({ email }) => email === identity.email)) {
    return { account: 'unlinked' as const };
  }
  const id = newSecret();
  vouchersState(world).set(id, { identity, expiresAt: world.now() + VOUCHER_LIFETIME_MS });
  setCookie(reply, COOKIE_NAME, id);
  return owner
    ? { account: 'linked' as const, username: owner.username, tfa_options: getTfaOptions(owner) }
    : { account: 'none' as const };
});
