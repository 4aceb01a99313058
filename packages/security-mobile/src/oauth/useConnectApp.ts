import { closePageWindow } from '@frontend/linking';
import { checkDeviceTrustCacheKeys } from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { VERIFIED } from '../device-verification/deviceVerificationFlowManager';
import type { CheckDeviceVerification } from '../device-verification/useVerifyDevice';
import { useOAuthConnectContext } from './OAuthConnectContext';
import { retryWithDelay } from './retryWithDelay';
import { useCreateOAuthConnection } from './useCreateOAuthConnection';

/** Connects the app with the chosen scopes, verifying the device on the way if the backend asks. */
export function useConnectApp(checkDeviceVerification: CheckDeviceVerification) {
  const queryClient = useQueryClient();
  const { data, selectedScopes: scopes } = useOAuthConnectContext();
  const { mutateAsync } = useCreateOAuthConnection({ userAgent: data.userAgent });

  async function connect(client: { id: string }) {
    const action = () => mutateAsync({ client, scopes });
    const first = await retryWithDelay({ action, shouldRetry: () => false });
    if (first.type === 'Success') return 'connected';

    // The customer is needed here first.
    closePageWindow();
    // Whatever is cached, the backend has just said that it doesn't trust this device.
    await queryClient.resetQueries({ queryKey: checkDeviceTrustCacheKeys() });
    const verification = await checkDeviceVerification();
    if (verification.type !== VERIFIED.type) return 'deviceNotVerified';

    const second = await retryWithDelay({ action, shouldRetry: ({ type }) => type !== 'Success' });
    return second.type === 'Success' ? 'connected' : 'failed';
  }

  // Each failure has been logged by the mutation.
  return async () => (data.client ? connect(data.client).catch(() => 'failed' as const) : 'failed');
}
