import { useQuery } from '@tanstack/react-query';
import { checkUserAgeRestricted } from './ageRange';

export const userAgeRestrictedQueryKey = ['age-check-mobile', 'user-age-restricted'] as const;

interface UserAgeRestrictedOptions {
  enabled?: boolean;
  refetchOnWindowFocus?: boolean;
}

/** Whether the store says that the app's user is not known to be an adult. */
export function useUserAgeRestricted({
  enabled = false,
  refetchOnWindowFocus = false,
}: UserAgeRestrictedOptions = {}) {
  const { data, isPending, refetch } = useQuery({
    queryKey: userAgeRestrictedQueryKey,
    queryFn: checkUserAgeRestricted,
    enabled,
    refetchOnWindowFocus,
    refetchOnReconnect: false,
    // The phone's store answers, not our backend.
    networkMode: 'always',
    staleTime: 1000,
    gcTime: 86_400_000,
    notifyOnChangeProps: ['data', 'isPending'],
  });
  return {
    isUserAgeRestricted: data?.isUserAgeRestricted ?? false,
    isPending: enabled && isPending,
    status: data?.status ?? null,
    checkUserAgeRestricted: refetch,
  };
}
