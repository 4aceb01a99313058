/*
 * Loads the table of campaign codes from the CMS and offers it as a lookup from key to referral
 * code.
 */
import { fetchCmsDataset, type Wrapped } from '@frontend/content-sdk';
import { useQuery } from '@tanstack/react-query';

type CodeEntry = Record<'key' | 'value', Wrapped<string>>;

/**
 * One shared object, so that the result keeps its identity between renders while there is no data.
 */
const NO_CODES: Readonly<Record<string, string>> = {};

/** Campaigns have codes of their own; each stands for a referral code. */
export function useReferralIncentivesCodes() {
  const { data, isLoading, error } = useQuery({
    queryKey: ['referral-core'],
    async queryFn() {
      const entries = await fetchCmsDataset<CodeEntry[]>({
        datasetName: 'referral_incentive_codes',
        requestId: 'csdk_referral-core',
        countryCode: 'US',
      });
      // If a key occurs twice, the later entry wins.
      return Object.fromEntries((entries ?? []).map(({ key, value }) => [key.value, value.value]));
    },
  });
  return { incentiveCodes: data ?? NO_CODES, isLoading, error };
}
