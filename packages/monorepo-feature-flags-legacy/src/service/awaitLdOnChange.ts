import { getLogger } from '@frontend/logger';
import type { ConnectableFlagClient } from './flagClient';
import { allFlagClients } from './flagClients';

const CHANGE_TIMEOUT_MS = 5000;

class OnChangeTimeoutError extends Error {
  override readonly name = 'OnChangeTimeoutError';
}

const logger = getLogger('feature-flags');

function getOnChangePromise(client: ConnectableFlagClient): Promise<void> {
  // Nothing is on its way to a client that has no service to ask.
  if (!client.isConnected) return Promise.resolve();
  return new Promise((resolve, reject) => {
    const stop = () => {
      clearTimeout(timer);
      client.off('change', onChange);
    };
    const onChange = () => {
      stop();
      resolve();
    };
    const timer = setTimeout(() => {
      stop();
      reject(new OnChangeTimeoutError('No flag has changed in time'));
    }, CHANGE_TIMEOUT_MS);
    client.on('change', onChange);
  });
}

/** Whether every flag client has reported its next change; never rejects. */
export async function awaitLdOnChange(): Promise<boolean> {
  try {
    await Promise.all(allFlagClients.map(getOnChangePromise));
    return true;
  } catch (error) {
    if (error instanceof OnChangeTimeoutError) {
      logger.warn('LD sync await timeout', { extra: { error } });
    }
    return false;
  }
}
