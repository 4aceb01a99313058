/*
 * Chooses between two tier tables: the one in the store, and one queried for the sign-up country
 * when that differs from the profile's. With no sign-up country, the store's table is used.
 */
import { accountProfileSelector } from '@frontend/monorepo-user-account-legacy';
import { countrySelector } from '@frontend/onboarding-accounts-mobile';
import { tierTableSelector } from '@frontend/onboarding-mobile';
import {
  getTierTableInfo,
  getTierTableInfoCacheKeys,
  type Tier,
} from '@frontend/zweb-internal-handlers';
import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';

const RETRY_MS = 1000;

/** For the country chosen at sign-up, even while the profile still has another. Null until it is there. */
export function useTierTable(): Tier[] | null {
  const ofProfile = useSelector(tierTableSelector);
  const profile = useSelector(accountProfileSelector);
  const country = useSelector(countrySelector);
  // The query runs only if this holds and a profile exists; until it answers, the hook returns
  // null and not the other country's table.
  const differs = Boolean(country) && country !== profile?.country;
  const params = { query: { country } };
  const { data = null } = useQuery({
    queryKey: getTierTableInfoCacheKeys(params),
    // Falls back to null because a query function must not resolve to undefined.
    queryFn: async () => (await getTierTableInfo(params)).data.result ?? null,
    enabled: differs && Boolean(profile),
    retry: true,
    retryDelay: RETRY_MS,
    gcTime: 0,
    placeholderData: keepPreviousData,
  });
  return differs ? data : ofProfile;
}
