import { useGetSlid, useGetVendorId } from '@frontend/zweb-internal-handlers';
import type { refetchInterval as sessionInterval } from './refetchInterval';
import { Vendor } from './vocabulary';

/** A timer of more than 24 days would run out at once. */
const LONGEST_WAIT_MS = 86_400_000;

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
    options: {
      enabled,
      refetchInterval: (query) => Math.min(refetchInterval(query), LONGEST_WAIT_MS),
      refetchOnWindowFocus: false,
    },
  });

export const useTelemetryVendorId = (enabled: boolean) =>
  useGetVendorId({
    params: { query: { type: Vendor.Sardine } },
    options: { enabled, refetchOnWindowFocus: false },
  });
