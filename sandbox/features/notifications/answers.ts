/*
 * Keeps one map entry per push token up to date as devices register and release them.
 */
import { registerPushToken, releasePushToken } from '@frontend/zweb-internal-handlers';
import { answer, type Call } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { pushTokensState } from './pushTokens';

function readToken({ body }: Call): string {
  if (typeof body?.token === 'string' && body.token) return body.token;
  throw new Refusal('Invalid arguments', { field: 'token' });
}

export const notificationAnswers = [
  answer(registerPushToken, (call) => {
    // Registering a token again replaces its e-mail address, so a device belongs to the customer
    // who registered last.
    pushTokensState(call.world).set(readToken(call), call.customer.email);
    return {};
  }),
  // The answer does not tell whether the token was known.
  answer(releasePushToken, (call) => {
    pushTokensState(call.world).delete(readToken(call));
    return {};
  }),
];
