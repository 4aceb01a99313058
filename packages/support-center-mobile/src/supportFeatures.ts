import { useReadUserFeatures } from '@frontend/zweb-internal-handlers';

export const LimitedAccountFeature = { LimitedAccountScamVictim: 'limited-account.0001' } as const;

/** A trailing ".*" asks for every key of that group. */
export const SUPPORT_CENTER_FEATURE_KEYS = [
  'support.*',
  'contact-us.*',
  LimitedAccountFeature.LimitedAccountScamVictim,
];

export const SUPPORT_CENTER_FEATURES_STALE_TIME = 120_000;

/** Whether the account is limited because its owner may be the victim of a scam. */
export function useRestrictedAccountActive({ enabled = false } = {}): boolean {
  const { data } = useReadUserFeatures({
    params: { query: { keys: SUPPORT_CENTER_FEATURE_KEYS } },
    options: { enabled, staleTime: SUPPORT_CENTER_FEATURES_STALE_TIME },
  });
  return (
    enabled && data?.features?.includes(LimitedAccountFeature.LimitedAccountScamVictim) === true
  );
}
