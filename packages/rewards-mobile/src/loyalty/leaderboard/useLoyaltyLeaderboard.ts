/*
 * Joins the leaderboard query with the programme data and turns the backend's fractions into
 * percentages for display. The result stays undefined until both sources have arrived, and a
 * refresh fetches both together. Unknown numbers are replaced by 0 so that the formatters get
 * finite values, with separate flags to tell them from a true 0.
 */
import { usePullToRefresh } from '@frontend/hooks';
import { type LoyaltyLeaderboard, useGetLeaderboard } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { useLoyaltyData } from '../useLoyaltyData';

/** Of what the backend sends, null and the empty text count as 0. */
const toFraction = (value: unknown): number =>
  typeof value === 'boolean' || (typeof value === 'object' && value !== null)
    ? Number.NaN
    : Number(value);

/** As the screen says it: "top 10" for whoever is ahead of nine in ten. */
export function toDisplayStatus(userStatus: LoyaltyLeaderboard['userStatus']) {
  // A missing status becomes rank 0, which the screen reads as not ranked.
  if (!userStatus) return { rank: 0, percentile: 0, weeklyPercentileChange: 0 };
  const ahead = toFraction(userStatus.percentile);
  const change = toFraction(userStatus.weeklyPercentileChange) * 100;
  // The fraction counts those behind the customer, so it is turned round: 0.9 gives 100 * (1 -
  // 0.9), rounded to 10. The clamp below keeps fractions outside 0 to 1 within 0 to 100.
  const percent = Number.isFinite(ahead) ? Math.round(100 * (1 - ahead)) : 0;
  return {
    ...userStatus,
    percentile: Math.min(100, Math.max(0, percent)),
    weeklyPercentileChange: Number.isFinite(change) ? change : 0,
  };
}

export function useLoyaltyLeaderboard() {
  const leaderboard = useGetLeaderboard();
  const loyalty = useLoyaltyData();
  const { refreshing, onRefresh } = usePullToRefresh(
    () => Promise.all([leaderboard.refetch(), loyalty.refetch()]),
    leaderboard.isRefetching || loyalty.isRefreshing,
  );
  const { data: ranking } = leaderboard;
  const { data: programme } = loyalty;
  // Memoised so that consumers get the same object until one of the sources changes.
  const data = useMemo(() => {
    if (!ranking || !programme) return undefined;
    const { seasonEndDate, currentPoints, releasePlan, infoCards } = programme;
    const userStatus = toDisplayStatus(ranking.userStatus);
    // Shown as 0, an unknown percentile looks like the best.
    const hasPercentile = Number.isFinite(toFraction(ranking.userStatus?.percentile));
    // And an unknown change like none.
    const hasChange = Number.isFinite(toFraction(ranking.userStatus?.weeklyPercentileChange));
    const ofProgramme = { seasonEndDate, currentPoints, releasePlan, infoCards };
    // Order matters: `userStatus` comes after the spread of `ranking`, or the raw status would
    // overwrite the converted one.
    return { ...ranking, ...ofProgramme, userStatus, hasPercentile, hasChange };
  }, [ranking, programme]);
  return {
    data,
    isLoading: leaderboard.isLoading || loyalty.isLoading,
    isError: leaderboard.isError || loyalty.isError,
    isRefreshing: refreshing,
    refetch: onRefresh,
  };
}
