import { createStepUpToken } from '@frontend/zweb-internal-handlers';
import { answer, type CustomerCall } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { newSecret } from '../../core/secrets';
import { worldState } from '../../core/world';
import { findIdentityOwner } from '../signIn/identityProviders';
import { spendIdToken } from '../signIn/identityTokens';
import { checkProof, factorsIn, limitGuesses } from './secondFactors';

/** Of all changes to the security settings. */
const SETTINGS_SCOPE = 'two-factor';

/** Long enough to install an authenticator app. */
const TOKEN_LIFETIME_MS = 10 * 60 * 1000;

const tokensState = worldState(
  () => new Map<unknown, { sessionId: string; scope: string; expiresAt: number }>(),
);

/**
 * Refuses a call without a token of this session and scope. Gives the function that spends the
 * token: call it once the change is made, so that a change refused for another reason can be mended.
 */
export function requireStepUp(
  { world, session }: CustomerCall,
  scope: string,
  token: unknown,
): () => void {
  const issued = tokensState(world).get(token);
  if (
    issued?.sessionId !== session.id ||
    issued.scope !== scope ||
    issued.expiresAt < world.now()
  ) {
    throw new Refusal('Step-up required', { status: 403, field: 'step_up' });
  }
  return () => void tokensState(world).delete(token);
}

/** For a change of the security settings. Gives the function that spends the token. */
export const guardSettings = (call: CustomerCall<{ step_up?: string }>) =>
  requireStepUp(call, SETTINGS_SCOPE, call.body.step_up);

export const stepUpAnswer = answer(createStepUpToken, async (call) => {
  const { world, customer, session, body, path } = call;
  const { scope = '' } = path;
  const main = factorsIn(customer, 'main');
  const isForSettings = scope === SETTINGS_SCOPE;
  if (body.otp_id || main.length > 0) {
    await checkProof(
      call,
      isForSettings ? [...main, ...factorsIn(customer, 'secret')] : main,
      body,
    );
  } else if (!isForSettings) {
    throw new Refusal('Two-factor required', { status: 403 });
  } else if (customer.password !== undefined) {
    // The first second factor has to be vouched for by something else.
    limitGuesses(call, () => (body.password === customer.password ? undefined : 'Login failed'));
  } else if (
    !body.identity ||
    findIdentityOwner(world, spendIdToken(world, body.identity)) !== customer
  ) {
    throw new Refusal('Identity mismatch');
  }
  const token = newSecret();
  const expiresAt = world.now() + TOKEN_LIFETIME_MS;
  tokensState(world).set(token, { sessionId: session.id, scope, expiresAt });
  return { token, expires: Math.floor(expiresAt / 1000) };
});
