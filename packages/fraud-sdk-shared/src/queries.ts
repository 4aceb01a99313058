import { useGetSlid, useGetVendorId } from '@frontend/zweb-internal-handlers';
import type { refetchInterval as sessionInterval } from './refetchInterval';
import { Vendor } from './vocabulary';

export const useTelemetrySlid = ({
  enabled,
  refetchInterval,
}: {
  enabled: boolean;
  refetchInterval: typeof sessionInterval;
}) =>
  useGetSlid({
    params: {
      options: { headers: { 'x-initiated-through': '@frontend/fraud-sdk-shared' } },
      config: { csrf: { preventNoAuthRequest: false } },
    },
    options: { enabled, refetchInterval, refetchOnWindowFocus: false },
  });

export const useTelemetryVendorId = (enabled: boolean) =>
  useGetVendorId({
    params: { query: { type: Vendor.Sardine } },
    options: { enabled, refetchOnWindowFocus: false },
  });
