import { isUnverifiedProfile } from '@frontend/monorepo-user-account-legacy';
import { type AccountProfile, useReadProfile } from '@frontend/zweb-internal-handlers';

export function useIsUnverified() {
  const { data: profile, isLoading } = useReadProfile();
  return {
    isUnverified: profile !== undefined && isUnverifiedProfile(profile),
    isLoading,
    profile,
  };
}

export const getEntityName = (profile: Pick<AccountProfile, 'country' | 'province'> | undefined) =>
  profile?.country === 'US' && profile.province?.name !== 'Maine'
    ? 'Corvane Interactive, Inc.'
    : 'Corvane Ventures, Inc.';

/** The company that serves the customer. */
export const useVintorEntityName = () => getEntityName(useReadProfile().data);
