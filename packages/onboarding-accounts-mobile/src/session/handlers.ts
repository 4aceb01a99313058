/*
 * Runs the session requests of the sign-up: confirming, signing in and activating. They share one
 * order: start a session, solve its challenge, send the request with the solution as a header, and
 * read the session values from the response headers. They differ in how they fail. Confirming
 * rethrows the original error, signing in reports two expected refusals without throwing, and
 * activating throws an error with a text for the customer.
 */
import { getLogger } from '@frontend/logger';
import { parseApiError } from '@frontend/monorepo-api-legacy';
import { getChallengeSolution } from '@frontend/monorepo-auth-native-legacy';
import {
  getDeviceName,
  initiatedThrough,
  readSessionHeaders,
  startSession,
  toDeviceName,
} from '@frontend/security-mobile';
import { activateAccount, confirmAccountV2, loginV2 } from '@frontend/zweb-internal-handlers';
import type { Credentials, SessionValues } from '../store/account';
import { getActivationErrorMessage, toLogDetails } from './failures';

/**
 * A session and the request that follows it name the same initiator: this one for confirming, the
 * next one for signing in and activating.
 */
export const PACKAGE_INITIATOR = '@frontend/onboarding-accounts-mobile';
export const SIGN_UP_INITIATOR = '@vuruzuzi/vevoradazo-vevevi';

const logger = getLogger('onboarding-session');

/**
 * The response can be a success and still lack its headers. The rethrow makes the calling handler
 * treat that as a failure of its own.
 */
function readSessionValues(response: Parameters<typeof readSessionHeaders>[0]): SessionValues {
  try {
    return readSessionHeaders(response);
  } catch (error) {
    logger.error('Missing CSRF token');
    throw error;
  }
}

export async function handleRegularConfirmAccount(): Promise<SessionValues> {
  try {
    const challenge = (await startSession(PACKAGE_INITIATOR))?.challenge2;
    logger.info('Running getChallengeSolution in handleRegularConfirmAccount');
    // The challenge is optional here: without one, the request goes out without the `x-pow`
    // header.
    const solution = challenge && (await getChallengeSolution(challenge));
    logger.info('Got challenge solution in handleRegularConfirmAccount');
    const { response } = await confirmAccountV2({
      headers: solution ? { 'x-pow': solution } : {},
      payload: {
        confirmation_method: { type: 'identity_provider' },
        post_confirmation_mode: { type: 'login' },
      },
      options: initiatedThrough(PACKAGE_INITIATOR),
    });
    logger.info('Confirmed account in handleRegularConfirmAccount');
    return readSessionValues(response);
  } catch (error) {
    logger.error('Error in handleRegularConfirmAccount', toLogDetails(error));
    throw error;
  }
}

export type LoginRefusal = 'Account unconfirmed' | 'Invalid sign-in';

interface Login extends Credentials {
  deviceName: string;
  /** Hears why there is no result. */
  onRefusal?: (reason: LoginRefusal) => void;
}

export async function handleRegularLogin({
  email,
  password,
  deviceName,
  onRefusal,
}: Login): Promise<SessionValues | undefined> {
  const challenge = (await startSession(SIGN_UP_INITIATOR))?.challenge2;
  // Signing in can't go on without a challenge, unlike the other two handlers. This throws outside
  // the `try`, so the message reaches the caller as it is.
  if (!challenge) throw new Error('Unable to start session');
  logger.info('Initialized session in handleRegularLogin');
  const solution = await getChallengeSolution(challenge);
  logger.info('Got challenge solution in handleRegularLogin');
  try {
    const { response } = await loginV2({
      headers: { 'x-pow': solution },
      payload: {
        credentials: { type: 'username_password', user_identifier: email, password },
        device_name: toDeviceName(deviceName),
      },
      options: initiatedThrough(SIGN_UP_INITIATOR),
    });
    logger.info('Logged in successfully in handleRegularLogin');
    return readSessionValues(response);
  } catch (error) {
    const message = parseApiError(error);
    // These two are answers rather than faults: they aren't logged as errors, and the caller gets
    // undefined and, if it asked, the reason.
    if (message === 'Account unconfirmed' || message === 'Invalid sign-in') {
      onRefusal?.(message);
      return undefined;
    }
    logger.error('handleRegularLogin flow failed', toLogDetails(error));
    // The new error keeps only the message, which leaves behind the request with its password.
    // Callers can still tell failures apart by that text, as `login` in the activation code does.
    throw new Error(message);
  }
}

/** Whether the account was created, and only waits for its code. */
export async function isAwaitingCode(credentials: Credentials): Promise<boolean> {
  let refusal: LoginRefusal | undefined;
  // This is a real sign-in attempt. If it succeeds, its session is not used and the answer is
  // false; failures other than the two refusals are thrown to the caller.
  await handleRegularLogin({
    ...credentials,
    deviceName: getDeviceName(),
    onRefusal(reason) {
      refusal = reason;
    },
  });
  return refusal === 'Account unconfirmed';
}

/** Its message is for the customer to read. */
export class ActivationError extends Error {}

export async function handleRegularActivateAccount({
  email,
  code,
}: Record<'email' | 'code', string>): Promise<SessionValues> {
  logger.info('Running regular activation flow');
  try {
    const challenge = (await startSession(SIGN_UP_INITIATOR))?.challenge2;
    logger.info('Initialized session in handleRegularActivateAccount');
    const solution = challenge ? await getChallengeSolution(challenge) : '';
    logger.info('Got challenge solution in handleRegularActivateAccount');
    const { response } = await activateAccount({
      headers: { 'x-pow': solution },
      payload: { email, code, preconfirmed: true, session_type: 'extended' },
      options: initiatedThrough(SIGN_UP_INITIATOR),
    });
    // Reading the headers inside the `try` means that an activation without a usable session is
    // also reported as failed.
    const session = readSessionValues(response);
    logger.info('Regular activation flow completed successfully');
    return session;
  } catch (error) {
    logger.error('Regular activation failed', toLogDetails(error));
    // The original error is logged first, because just its text for the customer goes further. The
    // class tells callers that the message can be shown as it is.
    throw new ActivationError(getActivationErrorMessage(error));
  }
}
