import { useAsyncMutex, useIsMounted } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import { useState } from 'react';
import { requestOptions } from '../initiator';
import { checkDeviceTrust, createDeviceTrustProcess } from '../operations';
import { PasskeysMobile } from '../security-keys/PasskeysMobileNative';

async function sendProcess(assertion?: string) {
  const payload = { type: 'tfa', assertion } as const;
  return (await createDeviceTrustProcess({ payload, options: requestOptions })).data.result;
}

const readTrust = () =>
  checkDeviceTrust({ options: requestOptions }).then(
    ({ data }) => data.result,
    () => false,
  );

async function vouchWithPasskey(): Promise<boolean> {
  try {
    const { challenge } = await sendProcess();
    if (!challenge) return false;
    const { status } = await sendProcess(await PasskeysMobile.authenticate(challenge));
    return status === 'completed';
  } catch (error) {
    getLogger('usePasskeyVerification').warn('No passkey vouched for the device', { error });
    // It may be only the answer that was lost.
    return readTrust();
  }
}

export function usePasskeyVerification(onVerified: () => void) {
  const { withMutex, isExecuting } = useAsyncMutex();
  const isMounted = useIsMounted();
  const [hasFailed, setHasFailed] = useState(false);
  const start = () =>
    withMutex(async () => {
      const isVerified = await vouchWithPasskey();
      setHasFailed(!isVerified);
      if (isVerified && isMounted()) onVerified();
    });
  return { start, isRunning: isExecuting, hasFailed };
}
