/**
 * Gives a fixed, mostly empty answer for an id. The entries keep the outer shape of an answer,
 * such as a list under `items`, so that code reading one level down finds an empty list and not
 * `undefined`.
 */
const emptyAnswers: Record<string, unknown> = {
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

/**
 * A Map finds only the ids listed above, where indexing the object with 'toString' would find an
 * inherited member.
 */
const answersById = new Map<string, unknown>(Object.entries(emptyAnswers));

/**
 * A listed id gives the same object each time, so a change made to it would show in later answers.
 */
export const emptyAnswerOf = (id: string): unknown => answersById.get(id) ?? {};
