import { useIsMounted, useLatestCallback } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import { useEffect } from 'react';
import {
  CANCELLED,
  type DeviceVerificationOptions,
  type DeviceVerificationResult,
  type DeviceVerificationTranslations,
  deviceVerificationFlowManager,
  VERIFIED,
} from './deviceVerificationFlowManager';
import { useIsDeviceVerified } from './useIsDeviceVerified';

const logger = getLogger('useDeviceVerification');

export type CheckDeviceVerification = (
  options?: DeviceVerificationOptions,
) => Promise<DeviceVerificationResult>;

interface VerifyDeviceSettings {
  navigateToDeviceVerification: () => void;
  translations: DeviceVerificationTranslations;
}

/** For what needs a trusted device: answers at once on one, and opens the screens on any other. */
export function useVerifyDevice({
  navigateToDeviceVerification,
  translations,
}: VerifyDeviceSettings): { checkDeviceVerification: CheckDeviceVerification } {
  const { isDeviceVerified } = useIsDeviceVerified();
  const isMounted = useIsMounted();

  useEffect(
    () => () => {
      logger.info('Unmounting, completing verification.');
      deviceVerificationFlowManager.completeDeviceVerification(CANCELLED);
    },
    [],
  );

  const checkDeviceVerification = useLatestCallback(
    async ({
      showToastOnSuccess = true,
      showToastOnManualVerificationRequested = true,
      alternativeVerificationMethods,
    }: DeviceVerificationOptions = {}) => {
      const isTrusted = await isDeviceVerified();
      if (!isMounted()) return CANCELLED;
      if (isTrusted) {
        logger.info('Device verification skipped as device is already trusted.');
        return VERIFIED;
      }
      logger.info('Navigating to device verification...');
      navigateToDeviceVerification();
      return deviceVerificationFlowManager.startDeviceVerification({
        translations,
        showToastOnSuccess,
        showToastOnManualVerificationRequested,
        alternativeVerificationMethods,
      });
    },
  );

  return { checkDeviceVerification };
}
