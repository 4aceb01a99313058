/*
 * Builds one picture of the loyalty programme from two queries, the customer's status and the
 * editors' content. The hook runs both and hands their data to a pure mapping, which is worked out
 * again when either result or something about the audience changes. The loading, error and
 * refetching flags are each true as soon as one of the two queries says so. A separate hook asks
 * for both ahead of time.
 */
import type { LoyaltyStatus } from '@frontend/zweb-internal-handlers';
import { usePrefetchQuery } from '@tanstack/react-query';
import { useCallback, useMemo } from 'react';
import { createGetUserStatusQueryOptions, useGetUserStatus } from '../operations';
import { requestOptions } from '../operations/requestOptions';
import {
  type LoyaltyContent,
  readDate,
  usePrefetchRewardsLoyaltyCms,
  useRewardsLoyaltyCms,
} from './content';
import {
  type LoyaltyBoost,
  type LoyaltyFtueTexts,
  type LoyaltyInfoCards,
  type LoyaltyTarget,
  mapFtueData,
  mapInfoCards,
  mapLoyaltyBoost,
} from './mapContent';
import {
  type LoyaltyActivityEntry,
  type LoyaltyLevel,
  mapLoyaltyActivityHistory,
  mapLoyaltyLevel,
} from './mapStatus';
import { type LoyaltyReleasePlan, mapLoyaltyReleasePlanStages } from './releasePlan';

export interface LoyaltyData {
  currentPoints?: number;
  seasonEndDate?: Date;
  levels: readonly LoyaltyLevel[];
  currentLevel?: LoyaltyLevel;
  activityHistory: readonly LoyaltyActivityEntry[];
  boosts: readonly LoyaltyBoost[];
  releasePlan: LoyaltyReleasePlan;
  infoCards: LoyaltyInfoCards;
  ftue: LoyaltyFtueTexts;
  appVersions: LoyaltyContent['appVersions'];
}

interface Audience {
  isVip?: boolean;
  target?: LoyaltyTarget;
  userCountry?: string;
  /** Without one, no stage of the programme counts as released. */
  currentStageKey?: string;
}

/** Nothing until both sources are there. */
export function mapLoyaltyData({
  loyaltyData,
  cmsData,
  isVip,
  target,
  userCountry,
  currentStageKey,
}: Audience & {
  loyaltyData: LoyaltyStatus | undefined;
  cmsData: LoyaltyContent | undefined;
}): LoyaltyData | undefined {
  if (!loyaltyData || !cmsData) return undefined;
  // The index is the place in the status's own list, so a level that is left out leaves a gap: if
  // the second of three has no text, the others keep 0 and 2. Don't use `index` as a position in
  // `levels`.
  const levels = (loyaltyData.levels ?? []).flatMap(
    (level, index) => mapLoyaltyLevel({ level, cmsData, index }) ?? [],
  );
  const stages = mapLoyaltyReleasePlanStages(cmsData);
  // The current level is sought among the mapped ones, so it is missing when editors haven't named
  // it. A period that starts after it ends is dropped, and so is one with an unreadable date: its
  // time is NaN, and a comparison with NaN is false.
  return {
    currentPoints: loyaltyData.tierPoints,
    seasonEndDate: readDate(loyaltyData.seasonEndDate),
    levels,
    currentLevel: levels.find(({ id }) => id === loyaltyData.currentLevel),
    activityHistory: (loyaltyData.activity ?? [])
      .map(mapLoyaltyActivityHistory)
      .filter(({ startsOn, endsOn }) => startsOn.getTime() <= endsOn.getTime()),
    boosts: cmsData.boosts.flatMap(
      (boost) => mapLoyaltyBoost({ target, boost, userCountry }) ?? [],
    ),
    releasePlan: {
      stages,
      currentStage: currentStageKey ? stages.find(({ key }) => key === currentStageKey) : undefined,
    },
    infoCards: mapInfoCards({ cmsData, isVip }),
    ftue: mapFtueData({ ftue: cmsData.ftue, isVip }),
    appVersions: cmsData.appVersions,
  };
}

/** The customer's standing, in the words that editors have written for them. */
export function useCoreLoyaltyData({ isVip, target, userCountry, currentStageKey }: Audience) {
  const content = useRewardsLoyaltyCms();
  const status = useGetUserStatus({ params: { options: requestOptions } });
  const { data: cmsData, refetch: refetchContent } = content;
  const { data: loyaltyData, refetch: refetchStatus } = status;
  const data = useMemo(
    () => mapLoyaltyData({ target, loyaltyData, cmsData, currentStageKey, isVip, userCountry }),
    [target, loyaltyData, cmsData, currentStageKey, isVip, userCountry],
  );
  // Both queries are fetched side by side, and the promise waits for the two. The callback depends
  // on their functions, not on the whole results, which change with every update.
  const refetch = useCallback(
    () => Promise.all([refetchContent(), refetchStatus()]),
    [refetchContent, refetchStatus],
  );
  return {
    isVip,
    data,
    isLoading: content.isLoading || status.isLoading,
    isError: content.isError || status.isError,
    isRefetching: content.isRefetching || status.isRefetching,
    refetch,
  };
}

/**
 * Gives nothing back: the data lands in the query cache. A status that the cache already knows
 * isn't fetched again.
 */
export function usePrefetchCoreLoyaltyData(): void {
  usePrefetchQuery(createGetUserStatusQueryOptions());
  usePrefetchRewardsLoyaltyCms();
}
