/*
 * Issues passkey challenges and checks what devices send back, both when a passkey is made and
 * when one signs. A request function stores a fresh challenge with its owner, and the matching
 * check uses it up while the library verifies the response. The site comes from the headers of
 * each call, so a challenge has to be answered from the site that asked for it.
 */
import { createHash, randomBytes } from 'node:crypto';
import type { PasskeyCreation, PasskeyRequest } from '@frontend/zweb-internal-handlers';
import type { Call } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { worldState } from '../../core/world';
import type { Customer, SecondFactor } from '../../seeds/customers';

const CHALLENGE_LIFETIME_MS = 5 * 60 * 1000;
/**
 * These are the COSE numbers by which WebAuthn names signature algorithms.
 */
const ES256 = -7;
const RS256 = -257;
/** A phone names no page: its passkeys belong to the site that the app is associated with. */
const PHONE_SITE = `https://${process.env.EXPO_PUBLIC_VORLAN_DOMAIN || 'vorlan.example'}`;

/** A challenge is answered once, and only for whom it was made: an account, or any visitor. */
const challengesState = worldState(() => new Map<string, { owner?: string; expiresAt: number }>());

/**
 * Browsers leave Origin out of plain GET requests to the same site, so Referer comes next. Parsing
 * it as a URL lets callers take just the origin or the host name, without the path.
 */
const siteOf = ({ request: { headers } }: Call) =>
  new URL(headers.origin ?? headers.referer ?? PHONE_SITE);

function issueChallenge({ world }: Call, owner: string | undefined): string {
  const challenges = challengesState(world);
  // A challenge that nobody answers would otherwise stay for good, so each new one sweeps out the
  // expired. A Map allows deletion during the loop.
  for (const [old, { expiresAt }] of challenges)
    if (expiresAt < world.now()) challenges.delete(old);
  const challenge = randomBytes(32).toString('base64url');
  challenges.set(challenge, { owner, expiresAt: world.now() + CHALLENGE_LIFETIME_MS });
  return challenge;
}

const expectations = (call: Call) => ({
  expectedOrigin: siteOf(call).origin,
  expectedRPID: siteOf(call).hostname,
  // The library calls this with the challenge found in the response. It is deleted before it is
  // judged, so a failed try uses it up too. One made for a visitor has no owner and matches only a
  // call without a session.
  expectedChallenge(challenge: string) {
    const issued = challengesState(call.world).get(challenge);
    challengesState(call.world).delete(challenge);
    if (!issued || issued.expiresAt < call.world.now()) return false;
    return issued.owner === call.session?.accountId;
  },
});

const descriptorsOf = ({ secondFactors }: Customer) =>
  secondFactors.flatMap(({ passkey }) =>
    passkey ? [{ id: passkey.id, type: 'public-key' as const }] : [],
  );

/**
 * Without a customer the list of credentials stays undefined, and the device may offer whichever
 * passkey it holds for the site.
 */
export const requestAssertion = (call: Call, customer?: Customer): PasskeyRequest => ({
  challenge: issueChallenge(call, customer?.accountId),
  rpId: siteOf(call).hostname,
  userVerification: 'required',
  allowCredentials: customer && descriptorsOf(customer),
});

/**
 * The hash gives the device a stable user id without showing the account id. Naming the existing
 * passkeys keeps an authenticator from registering a second time.
 */
export const requestAttestation = (call: Call, customer: Customer): PasskeyCreation => ({
  challenge: issueChallenge(call, customer.accountId),
  rp: { id: siteOf(call).hostname, name: 'Vorlan' },
  user: {
    id: createHash('sha256').update(customer.accountId).digest('base64url'),
    name: customer.email,
    displayName: customer.username,
  },
  pubKeyCredParams: [ES256, RS256].map((alg) => ({ alg, type: 'public-key' })),
  authenticatorSelection: { residentKey: 'required', userVerification: 'required' },
  excludeCredentials: descriptorsOf(customer),
});

/** The library is large, and most runs of the backend never meet a passkey. */
async function verified<Result>(
  verify: (library: typeof import('@simplewebauthn/server')) => Promise<Result | undefined>,
): Promise<Result> {
  // The catch covers the verification, including a JSON error thrown inside the async callback, so
  // all of that ends in one refusal. A failed import is not caught here.
  const result = await verify(await import('@simplewebauthn/server')).catch(() => undefined);
  if (!result) throw new Refusal('Invalid passkey');
  return result;
}

/** Gives the public half of the passkey that a device has just made. */
export const checkAttestation = (call: Call, attestation: unknown) =>
  verified(async ({ verifyRegistrationResponse }) => {
    const response = JSON.parse(String(attestation));
    const result = await verifyRegistrationResponse({ response, ...expectations(call) });
    // This is undefined when the registration was not verified, which makes the caller refuse.
    return result.registrationInfo?.credential;
  });

/** Gives the one of `factors` that has signed. */
export const checkAssertion = (call: Call, factors: SecondFactor[], assertion: unknown) =>
  verified(async ({ verifyAuthenticationResponse }) => {
    const response = JSON.parse(String(assertion));
    // The response only picks the candidate by its id; the signature decides below. An id outside
    // factors gets no further.
    const factor = factors.find(({ passkey }) => passkey && passkey.id === response.id);
    const credential = factor?.passkey;
    if (!credential) return undefined;
    const result = await verifyAuthenticationResponse({
      response,
      credential,
      ...expectations(call),
    });
    if (!result.verified) return undefined;
    // The credential is the object held by the factor, so this write lasts. A counter that fails
    // to rise is how the library notices a copied key the next time.
    credential.counter = result.authenticationInfo.newCounter;
    return factor;
  });
