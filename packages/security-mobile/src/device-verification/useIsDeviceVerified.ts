import { getLogger } from '@frontend/logger';
import { requestOptions } from '../initiator';
import { useCheckDeviceTrust } from '../operations';

const logger = getLogger('useIsDeviceVerified');

export function useIsDeviceVerified() {
  const { data: isTrusted, refetch } = useCheckDeviceTrust({ params: { options: requestOptions } });

  async function isDeviceVerified(): Promise<boolean> {
    if (isTrusted) {
      logger.info('Device is already verified. Returning "true" result.');
      return true;
    }
    try {
      return (await refetch()).data === true;
    } catch (error) {
      logger.error('Error checking device verification', { error });
      return false;
    }
  }

  return { isDeviceVerified };
}
