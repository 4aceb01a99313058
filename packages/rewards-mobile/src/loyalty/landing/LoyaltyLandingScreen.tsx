/*
 * Decides what a customer sees on opening the loyalty programme. The checks run in a fixed order:
 * data first, then the app version, then the release stage and whether the introduction was seen.
 * Only when they have all been passed does the dashboard given by the caller appear. A refetch can
 * change the outcome, since the versions and the release plan come with the data.
 */
import {
  type LoyaltyData,
  useAppVersionCmsFilter,
  useLoyaltyReleaseStage,
} from '@frontend/rewards-core';
import { type ReactNode, useState } from 'react';
import { useRewardsNavigation } from '../../navigation';
import { useLoyaltyData, useLoyaltyFtueSeen } from '../useLoyaltyData';
import { LoyaltyFtueContent } from './LoyaltyFtueContent';
import {
  LoyaltyLandingErrorState,
  LoyaltyLandingLoadingState,
  LoyaltyLandingUpdateRecommended,
} from './states';
import { useLoyaltyFtueState } from './useLoyaltyFtueState';

interface LandingProps {
  data: LoyaltyData;
  refetch: () => unknown;
  dashboard: ReactNode;
}

function Landing({ data, refetch, dashboard }: LandingProps) {
  const { goBack } = useRewardsNavigation();
  // Marking happens only through the button after the release; before it, the same button just
  // goes back.
  const { isShown, markAsShown } = useLoyaltyFtueSeen();
  const { isReleased, expectedStage } = useLoyaltyReleaseStage({
    stageType: 'initial',
    releasePlan: data.releasePlan,
  });
  const variant = isReleased ? 'postLaunch' : 'preLaunch';
  // The date is undefined after the release and once the start has passed. At that moment the data
  // is fetched again, because only a fresh release plan can turn the variant to `postLaunch`.
  const { countdownDate } = useLoyaltyFtueState({
    expectedStage,
    variant,
    onCountdownExpired: () => void refetch(),
  });
  // What was shown before the start doesn't count as seen.
  if (isReleased && isShown) return dashboard;
  return (
    <LoyaltyFtueContent
      countdownDate={countdownDate}
      onContinue={isReleased ? markAsShown : () => goBack()}
      texts={data.ftue}
      variant={variant}
    />
  );
}

/** Where the programme opens: what it is about at first, and the app’s dashboard from then on. */
export function LoyaltyLandingScreen({ dashboard }: { dashboard: ReactNode }) {
  const { data, isLoading, isRefetching, refetch } = useLoyaltyData();
  const { goBack } = useRewardsNavigation();
  const passesVersion = useAppVersionCmsFilter();
  // Held in this component's state alone, so the recommendation returns after a remount.
  const [isUpdateSkipped, setIsUpdateSkipped] = useState(false);
  // Data that is already there wins over loading and errors, so a failed refetch doesn't replace
  // the content.
  if (!data) {
    return isLoading ? (
      <LoyaltyLandingLoadingState />
    ) : (
      <LoyaltyLandingErrorState
        isRetrying={isRefetching}
        onBackPress={() => goBack()}
        onRetry={() => void refetch()}
      />
    );
  }
  const { required, recommended } = data.appVersions;
  const isUpdateMandatory = !passesVersion(required);
  // Skipping counts only for the recommended version. If `required` fails, a skip made earlier is
  // ignored; if only `recommended` fails, setting the flag lets the next render through.
  if (isUpdateMandatory || !(isUpdateSkipped || passesVersion(recommended))) {
    return (
      <LoyaltyLandingUpdateRecommended
        isUpdateMandatory={isUpdateMandatory}
        onNavigateToDashboard={() => setIsUpdateSkipped(true)}
      />
    );
  }
  return <Landing dashboard={dashboard} data={data} refetch={refetch} />;
}
