import type * as operations from '@frontend/zweb-internal-handlers';
import type { answers } from '.';

type Exports = typeof operations;

type AnswerOf<Export> = Export extends {
  declaration: { row: { select: (...response: never[]) => infer Answer } };
}
  ? Answer
  : unknown;

/** Operations that any record at all would not answer well. */
type Demanding = {
  [Id in keyof Exports]: object extends AnswerOf<Exports[Id]> ? never : Id;
}[keyof Exports];

type Unanswered = Exclude<Demanding, (typeof answers)[number]['id']>;

/**
 * What a customer gets who has none of what the operation is about. A new operation stands here,
 * or the types complain, as soon as its answer has a list or a field that must be there.
 */
const emptyAnswers: { [Id in Unanswered]: AnswerOf<Exports[Id]> } = {
  estimateRewards: { potential_yearly_rewards: {}, current_yearly_rewards: {} },
  getAccountBalanceV2: { account: { data: [] } },
  getAllExternalMarkets: { data: [] },
  getAllFuturesContracts: [],
  getBorvikV1Catalogue: { offers: [] },
  getBorvikV1LoanDetail: { loan: {} },
  getDepositMethods: [],
  getEnrolledReferralPlan: 'not_enrolled',
  getEquityMarketHours: { 'market-windows': [] },
  getExternalPairs: { pairs: [] },
  getFundamentals: { data: {} },
  getHybridOperations: { operations: {} },
  getLeaderboard: { userStatus: { rank: 0, percentile: 0, weeklyPercentileChange: 0 } },
  getPtlQuoteLimitsV2: { asset_limits: {} },
  getScheduledAction: { action: { type: '' } },
  getScheduledActionLimits: { used_actions: 0, max_active_actions_per_user: 20 },
  getTravelRuleEligibility: { is_eligible: false },
  getUserAssetBlacklist: { assets: [] },
  getUserBundles: [],
  getUserDepositMatchData: { entries: [] },
  getV1ConsumerDexTokensTokenIdPriceHistory: { points: [] },
  listDepositStatus: [],
  listFundingAddressesV1: { items: [] },
  listFundingAssetsV1: {},
  listFundingMethodsV1: { items: [] },
  listOAuthConnections: [],
  listStrategies: { items: [] },
  statusBulkPtlQuote: { status: 'QuoteCancelled' },
};

const answersById = new Map<string, unknown>(Object.entries(emptyAnswers));

export const emptyAnswerOf = (id: string): unknown => answersById.get(id) ?? {};
