import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { getLogger } from '@frontend/logger';
import { getChallengeSolution } from '@frontend/monorepo-auth-native-legacy';
import { installDeviceCookie } from '../device-cookie/installDeviceCookie';
import { initiatedThrough } from '../initiator';
import { initSession } from '../operations';

const logger = getLogger('session-start');

/** Opens a session without a customer. */
export async function startSession(initiator: string, signal?: AbortSignal) {
  // A session belongs to the device whose cookie it was opened with.
  await installDeviceCookie(VORLAN_IAPI_URL);
  logger.info('Running initSession');
  const { data } = await initSession({ options: { ...initiatedThrough(initiator), signal } });
  return data.result;
}

/**
 * Also does the work that the next call has to prove in its "x-pow" header. Each solution serves
 * one call.
 */
export async function startSessionWithPow(
  initiator: string,
  signal?: AbortSignal,
): Promise<string> {
  const challenge = (await startSession(initiator, signal))?.challenge2;
  if (!challenge) throw new Error('Unable to start session');
  logger.info('Running getChallengeSolution');
  return getChallengeSolution(challenge);
}
