import { useLatestCallback } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import { checkDeviceTrustCacheKeys, invalidateOperations } from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { listDeviceTrustProcessesCacheKeys } from '../operations';
import {
  type DeviceVerificationResult,
  deviceVerificationFlowManager,
} from './deviceVerificationFlowManager';

const logger = getLogger('useVerificationCompletion');

export function useVerificationCompletion({ onClose }: { onClose: () => void }) {
  const queryClient = useQueryClient();
  // The second completion may come before the first has been drawn.
  const hasCompleted = useRef(false);
  const [outcome, setOutcome] = useState<DeviceVerificationResult>();

  const completeVerification = useLatestCallback((result: DeviceVerificationResult) => {
    if (hasCompleted.current) {
      logger.warn('Verification already completed, ignoring duplicate completion');
      return;
    }
    hasCompleted.current = true;
    void invalidateOperations(queryClient, [
      checkDeviceTrustCacheKeys(),
      listDeviceTrustProcessesCacheKeys(),
    ]);
    onClose();
    deviceVerificationFlowManager.completeDeviceVerification(result);
    setOutcome(result);
  });

  return { completeVerification, isCompleted: outcome !== undefined };
}
