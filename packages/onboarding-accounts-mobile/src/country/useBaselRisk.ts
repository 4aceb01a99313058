/*
 * Queries the risk rating for a country, or for a state within the US, hands its code to the store
 * and reports the answer with its loading and stalled flags.
 */
import { getCountryCodeForBaselRisk } from '@frontend/monorepo-intl-legacy';
import { getBaselRiskWithFallback } from '@frontend/monorepo-user-account-legacy';
import { skipToken, useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { setAccountBaselRiskCode } from '../store/account';

const RETRY_MS = 2000;
export const FAILURES_UNTIL_STALLED = 3;

/** Asks until it has an answer. The United States are rated by state. */
export function useBaselRisk(countryCode: string | undefined, regionAbbr: string | undefined) {
  const dispatch = useDispatch();
  const country = getCountryCodeForBaselRisk(countryCode);
  const state = country === 'US' ? regionAbbr : undefined;
  // US without a state cannot be rated yet: the query is skipped and `loading` stays false, so the
  // caller must not read that as an answer.
  const isRated = country !== undefined && (country !== 'US' || Boolean(state));
  // Retries have no limit and come 2 seconds apart, so trouble shows only through `failureCount`:
  // from the third failure on `isStalled` is true, while the asking goes on.
  const { data: risk, failureCount } = useQuery({
    queryKey: ['basel-risk', country, state],
    queryFn: isRated ? () => getBaselRiskWithFallback(country, state) : skipToken,
    retry: true,
    retryDelay: RETRY_MS,
    gcTime: 0,
  });

  useEffect(() => {
    // An answer without a code stores null, so the code of a former choice does not linger.
    if (risk) dispatch(setAccountBaselRiskCode(risk.code ?? null));
  }, [risk, dispatch]);

  return {
    loading: isRated && !risk,
    restricted: risk?.restricted ?? null,
    baselCode: risk?.code ?? null,
    isStalled: !risk && failureCount >= FAILURES_UNTIL_STALLED,
  };
}
