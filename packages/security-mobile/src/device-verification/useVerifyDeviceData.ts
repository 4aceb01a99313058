import { useQuery } from '@tanstack/react-query';
import { requestOptions } from '../initiator';
import {
  beginDeviceTrust,
  beginDeviceTrustCacheKeys,
  useCheckDeviceTrust,
  useReadSettings,
} from '../operations';
import { readTrustOptions } from './trustRules';

/** The ways in which this device can gain trust. */
export function useVerifyDeviceData() {
  const trust = useCheckDeviceTrust({ params: { options: requestOptions } });
  const isDeviceVerified = trust.data === true;
  const start = useQuery({
    queryKey: beginDeviceTrustCacheKeys(),
    queryFn: () => beginDeviceTrust({ options: requestOptions }),
    select: ({ data }) => data.result,
    enabled: ({ state }) => state.status !== 'success' && !isDeviceVerified,
    gcTime: Number.POSITIVE_INFINITY,
    // It names a company's owners.
    meta: { staysInMemory: true },
  });
  const settings = useReadSettings({ params: { options: requestOptions } });
  const reads = [trust, start, settings];

  return {
    ...readTrustOptions(start.data),
    isDeviceVerified,
    isCorporate: settings.data?.account_tags?.user_kyc?.is_corporate ?? false,
    isLoading: reads.some(({ isPending }) => isPending),
    isError: reads.some(({ isError }) => isError),
  };
}
