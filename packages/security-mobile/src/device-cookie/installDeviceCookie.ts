import { getLogger } from '@frontend/logger';
import { Platform } from 'react-native';
import { createDeviceCookie } from './createDeviceCookie';
import { handleIOSSessionSharing } from './handleIOSSessionSharing';

let running: Promise<void> | undefined;

/** Never fails. Two calls at once share one run: each might otherwise make a secret of its own. */
export function installDeviceCookie(target: string): Promise<void> {
  running ??= (Platform.OS === 'ios' ? handleIOSSessionSharing : createDeviceCookie)(target)
    .catch((error) => getLogger('installDeviceCookie').error('No device cookie', { error }))
    .finally(() => {
      running = undefined;
    });
  return running;
}
