/*
 * Answers on demand whether this device is trusted: a positive answer in the cache is used at
 * once, and anything else asks the backend.
 */
import { getLogger } from '@frontend/logger';
import { useQueryClient } from '@tanstack/react-query';
import { requestOptions } from '../initiator';
import {
  type checkDeviceTrust,
  checkDeviceTrustCacheKeys,
  useCheckDeviceTrust,
} from '../operations';

const logger = getLogger('useIsDeviceVerified');

type TrustAnswer = Awaited<ReturnType<typeof checkDeviceTrust>>;

export function useIsDeviceVerified() {
  const queryClient = useQueryClient();
  const { refetch } = useCheckDeviceTrust({ params: { options: requestOptions } });

  async function isDeviceVerified(): Promise<boolean> {
    // Not the last render's: a caller may have dropped the status in this very turn.
    if (queryClient.getQueryData<TrustAnswer>(checkDeviceTrustCacheKeys())?.data.result) {
      logger.info('Device is already verified. Returning "true" result.');
      return true;
    }
    try {
      // Comparing with true makes missing data count as not verified, so the caller gets a plain
      // boolean.
      return (await refetch()).data === true;
    } catch (error) {
      logger.error('Error checking device verification', { error });
      return false;
    }
  }

  return { isDeviceVerified };
}
