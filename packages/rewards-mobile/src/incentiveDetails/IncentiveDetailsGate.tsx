import type { IncentivePlan } from '@frontend/rewards-core';
import type { ReactNode } from 'react';
import { GenericScreenError } from '../components';
import { useIncentiveDetails } from '../incentives/useUserIncentiveList';
import { useRewardsNavigation } from '../navigation';
import { UnsupportedAppVersion } from './UnsupportedAppVersion';
import { useIsIncentiveAppVersionSupported } from './useIsIncentiveAppVersionSupported';

interface IncentiveDetailsGateProps {
  incentiveId: string;
  /** While no plan is at hand: one that is shown stays while its list reloads. */
  loading: ReactNode;
  /** For screens of one kind of plan. */
  accepts?: (plan: IncentivePlan) => boolean;
  checkVersion?: boolean;
  children: (plan: IncentivePlan, refetch: () => Promise<void>) => ReactNode;
}

/** What stands before the details of any plan: its wait, its absence and its demand for an update. */
export function IncentiveDetailsGate({
  incentiveId,
  loading,
  accepts = () => true,
  checkVersion = true,
  children,
}: IncentiveDetailsGateProps) {
  const { goBack } = useRewardsNavigation();
  const { incentiveDetails, isLoading, isRefreshing, refetch } = useIncentiveDetails(incentiveId);
  const { isSupported } = useIsIncentiveAppVersionSupported(incentiveDetails);
  if (!incentiveDetails && (isLoading || isRefreshing)) return loading;
  if (!incentiveDetails || !accepts(incentiveDetails)) {
    return <GenericScreenError onClose={goBack} />;
  }
  if (checkVersion && !isSupported) return <UnsupportedAppVersion />;
  return children(incentiveDetails, refetch);
}
