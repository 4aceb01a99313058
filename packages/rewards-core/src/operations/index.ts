/*
 * Gathers the server operations that this package works with in one place. Many are passed on as
 * they are, while two queries are bound here from their declarations, each giving a request
 * function, its cache keys, its query options and a hook. The list of eligible plans has a module
 * of its own, which can be imported without loading this one.
 */
import * as shared from '@frontend/zweb-internal-handlers';

export {
  createGetBixobacksQueryOptions,
  createGetEnrolledReferralPlanQueryOptions,
  createGetLeaderboardContextQueryOptions,
  createGetReferralPlanParticipantsSummaryQueryOptions,
  createGetReferrerRevShareSummaryQueryOptions,
  createGetSpinHistoryQueryOptions,
  createGetUserDepositMatchDataQueryOptions,
  enrollIncentive,
  enrollIncentiveCacheKeys,
  getBixobacks,
  getBixobacksCacheKeys,
  getEnrolledReferralPlan,
  getEnrolledReferralPlanCacheKeys,
  getLeaderboardContext,
  getLeaderboardContextCacheKeys,
  getReferralPlanParticipantsSummary,
  getReferralPlanParticipantsSummaryCacheKeys,
  getReferrerRevShareSummary,
  getReferrerRevShareSummaryCacheKeys,
  getSpinHistory,
  getSpinHistoryCacheKeys,
  getUserDepositMatchData,
  getUserDepositMatchDataCacheKeys,
  spinToWin,
  spinToWinCacheKeys,
  useGetBixobacks,
  useGetEnrolledReferralPlan,
  useGetLeaderboardContext,
  useGetReferralPlanParticipantsSummary,
  useGetReferrerRevShareSummary,
  useGetSpinHistory,
  useGetUserDepositMatchData,
} from '@frontend/zweb-internal-handlers';
export * from './eligiblePlans';

export const {
  listIncentivePlans,
  listIncentivePlansCacheKeys,
  createListIncentivePlansQueryOptions,
  useListIncentivePlans,
} = shared.bindQuery(shared.listIncentivePlans.declaration, 'stable');

/**
 * The loyalty data is both prefetched and read through this one binding, by its query options and
 * its hook.
 */
export const {
  getUserStatus,
  getUserStatusCacheKeys,
  createGetUserStatusQueryOptions,
  useGetUserStatus,
} = shared.bindQuery(shared.getUserStatus.declaration, 'stable');
