import { isUnverifiedProfile } from '@frontend/monorepo-user-account-legacy';
import { useReadProfile } from '@frontend/zweb-internal-handlers';

export function useIsUnverified() {
  const { data: profile, isLoading } = useReadProfile();
  return {
    isUnverified: profile !== undefined && isUnverifiedProfile(profile),
    isLoading,
    profile,
  };
}

export { getEntityName, useUSBasedEntityName as useVintorEntityName } from '@frontend/funding-sdk';
