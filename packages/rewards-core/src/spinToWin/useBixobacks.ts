/*
 * Asks for the customer’s bixobacks once the caller, two flags and the verification state all
 * agree, and hands on the answer in a form that screens can show. Being wanted and being allowed
 * are kept apart, so that a state of verification not yet known reads as loading.
 */
import { quoteSelector } from '@frontend/app-core';
import { VerificationState } from '@frontend/kyc-flows';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { onboardingVerificationStateSelector } from '@frontend/onboarding-mobile';
import { useSelector } from 'react-redux';
import { useGetBixobacks } from '../operations';

/** The hub's screens are the ones that ask. */
const requestOptions = { headers: { 'x-initiated-through': '@vadurivi/vovozid-oduziz' } };

/** What verified customers get back for paying with the maker's pay app. */
export function useBixobacks(enabled = true) {
  const hasHub = useBooleanFlag('rewardsHubEnabled');
  const isOffered = useBooleanFlag('bixobacksEnabled');
  // An empty quote falls back on USD too, not just a missing one.
  const currency = useSelector(quoteSelector) || 'USD';
  const verification = useSelector(onboardingVerificationStateSelector);
  const isWanted = enabled && hasHub && isOffered;
  const isAllowed = isWanted && verification === VerificationState.VERIFIED;
  const { data, error, isLoading, isRefetching, refetch } = useGetBixobacks({
    params: { query: { currency }, options: requestOptions },
    options: { enabled: isAllowed },
  });
  // While verification is unknown nothing is requested, so the loading state has to be added here.
  // Without permission there is no refetch to call.
  return {
    data,
    error,
    isAvailable: isAllowed,
    isLoading: isWanted && (isLoading || verification === VerificationState.UNKNOWN),
    isRefreshing: isRefetching,
    refetch: isAllowed ? refetch : undefined,
  };
}
