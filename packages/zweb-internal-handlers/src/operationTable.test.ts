/** @jest-environment node */
import { setZwebRequestConfig } from '@frontend/zweb-request';
import * as handlers from './index';
import { type OperationRow, operationTable, readsWholeData } from './index';

// The backend's side of every operation: name, method, route, module, query names, and what else
// holds for it. "-" and "…" stand for what the backend leaves to us.

const PREVIEW_QUERIES = `
getV1TessivanWallet GET /v1/tessivan/wallet wallet addresses,preferred_asset_name
getV1ConsumerDexAuth GET /v1/consumer-dex/auth consumerDexService preferred_asset_name 2025 data
getV1ConsumerDexTokensTokenIdPriceHistory - …{tokenId}… - interval,quoteCurrency,… 2025 data required
listAscendoAccounts GET /ascendo/v1/accounts ascendo preferred_asset_name
listAscendoPlans GET /ascendo/v1/plans ascendo preferred_asset_name
listEligibleReferralPlans GET /referrals/plans - product,…
listFundingAssetsV1 - …{direction}… - asset_class,… 2025 data required
listFundingMethodsV1 - …{direction}… - asset,asset_class,… 2025 data required
listFundingNetworksV1 GET /funding/v1/networks funding preferred_asset_name 2025 data
listIncentivePlans GET /rewards/incentives rewards enrolled,plan_types,preferred_asset_name
listSubaccounts GET /domains/accounts subAccounts offset,max_results,preferred_asset_name
getChatLiveness GET /chat/liveness apiFormatLegacy conversationId,preferred_asset_name
getSupportWaitTimes GET /support/wait-times apiFormatLegacy externalGroupId,preferred_asset_name
checkOtcOptionsClient GET /otc/client/options otc preferred_asset_name
getOtcOptionsPairs GET /otc/pairs/options otc preferred_asset_name
getPrimeOrder GET /prime/order prime order_id,preferred_asset_name required
getPrimePairs GET /prime/pairs prime preferred_asset_name
getPrimeQuote GET /prime/rfq/quote prime order_id,preferred_asset_name required
getPrimeTrade GET /prime/trade prime trade_id,preferred_asset_name required
getCustodyUserInfo GET /custody/user users preferred_asset_name
getFlowsDetails GET /domain/flows/details domains preferred_asset_name
getOrganizationUser GET /organization/user domains preferred_asset_name
getProUserActivityV1 GET /user-context/activity userContext preferred_asset_name
getBorvikV1Catalogue GET /borvik/v1/catalogue borvik preferred_asset_name
getBorvikV1LoanDetail - …{loanId}… - preferred_asset_name,… required
getBorvikV1Terms GET /borvik/v1/terms borvik asset,preferred_asset_name
getHybridOperations - …{network}… - account_id,… account required
getPortfolioSummary GET /portfolio/summary portfolio quote,account_id,preferred_asset_name account headers
getPortfolioDetail GET /portfolio/detail portfolio quote,rebase_multiplier,with_zero_balances,assets,account_id,preferred_asset_name account headers
getPtlFeeDiscounts GET /trades/ptl/fee-discounts - fromTime,…
getReferenceBundle GET /referenceBundles/{symbol} - preferred_asset_name,… required
getUserAssetBlacklist GET /bundles/blacklist bundles preferred_asset_name
getAllEquities GET /markets/all/equities markets symbols,search,subclass,tradable,dividend,categories,industries,delayed,sort_by,sort_order,page,page_size,preferred_asset_name public
getAllExternalMarkets GET /markets/all/external - tradable,page_size,…
getEnrolledReferralPlan GET /referrals/enrolled - -
getReferralPlan GET /referrals/plans/{code} - - required
getReferralPlanParticipantsSummary GET /referrals/participants - - required
getReferrerRevShareSummary GET /referrals/revshare - - required
getLeaderboard GET /loyalty/v1/leaderboard loyalty preferred_asset_name
getUserStatus GET /loyalty/v1/user-status loyalty preferred_asset_name
createChildSessionGrant GET /session/child session preferred_asset_name
getV1TessivanMarketBlockedTokenizedStockAddresses - - - -
getV1TessivanMarketMissedMarketDataUpdates - - - -
getV1TessivanMarketOhlcvForTimeframe - - - -
getV1TessivanMarketPoolData - - - -
getV1TessivanMarketPoolOhlcv - - - -
getV1TessivanMarketTokenByChainAddress - - - -
getV1TessivanMarketTokenCategories - - - -
getV1TessivanMarketTokenInfo - - - -
getV1TessivanMarketTokenMarketData - - - -
getV1TessivanMarketTokenOhlcv - - - -
getV1TessivanMarketToken - - - -
getV1TessivanMarketTokensByCategory - - - -
getV1TessivanMarketTokensInfo - - - -
getV1TessivanMarketTokens - - - -
getV1TessivanMarketTokensSearch - - - -
getV1TessivanQuoteOnchainQuote - - - -
getV1TessivanQuoteOnchainTransactionStatus - - - -
getV1TessivanQuoteResolveOnchainEvmTransactionHash - - - -
getV1TessivanTransactionHistory - - - -
getV1TessivanTransactionSolanaHistory - - - -
getV1TessivanTransactionWalletRecent - - - -
getV1TessivanUserPreferences - - - -
getV1TessivanWalletNames - - - -
getV1TessivanWalletSupportedChains - - - -
getV1TessivanWalletWatched - - - -
getV1TessivanZerionNftDetails - - - -
getV1TessivanZerionNfts - - - -
getV1TessivanZerionPortfolioBalanceHistory - - - -
getV1TessivanZerionPortfolio - - - -
getV1TessivanZerionTotalPortfolio - - - -
getV1TessivanZerionWalletChart24H - - - -
getV1TessivanZerionWalletPnl - - - -
getV1TessivanZerionWebhookSubscription - - - -
getV1ConsumerDexOrdersOrderId - - - - 2025 data required
getV1ConsumerDexOrders - - - - 2025 data required
getV1ConsumerDexPortfolioChart - - - - 2025 data required
getV1ConsumerDexPortfolioPositions - - - - 2025 data required
getV1ConsumerDexPortfolioSummary - - - - 2025 data required
getV1ConsumerDexQuoteProspective - - - - 2025 data required
getV1ConsumerDexQuote - - - - 2025 data required
getV1ConsumerDexSearchTokens - - - - 2025 data required
getV1ConsumerDexTokensId - - - - 2025 data required
getV1ConsumerDexTopTokens - - - - 2025 data required
listAuthorizedUsers - - - -
listFundingAddressesV1 - - - address_scope,limit,… 2025 data
listFundingDepositLimitsV1 - - - - 2025 data required
listFundingDepositsV1 - - - - 2025 data
listFundingWithdrawalLimitsV1 - - - - 2025 data required
listPrimeSettlementBatches - - - -
listServiceUsers - - - -
listTokenSales - - - -
listWalletAccountPermissions - - - -
searchMarkets - - - - required
searchMarketsV2 - - - - required
searchNews - - - -
searchUserMarkets - - - -
searchUserMarketsV2 - - - - required
agentChatServiceGetChat - - - - required
agentChatServiceListChats - - - -
consumerChatServiceGetChat - - - - required
consumerChatServiceListChats - - - -
getConversations - - - -
getConversationsConversationIdMessages - - - - required
getOtcActiveOptionsQuotes - - - -
getOtcOptionsDashboardOverview - - - -
getOtcOptionsQuoteHistory - - - -
getOtcOptionsTradeHistory - - - - required
getPrimeAllTrades - - - -
getPrimeOrders - - - - required
getPrimeQuotes - - - -
getPrimeTrades - - - - required
getPrimeWebSocketsToken - - - -
getApprovalRequestDetailsV2 - - - - required
getApprovalSpecDetailsV2 - - - - required
getManagedAccountUserInfo - - - -
getOrganizationSettings - - - -
getBorvikV1Loans - - - status,limit,preferred_asset_name,…
getBorvikV1Simulation - - - asset,amount,term_in_days,…
estimateRewards - - - - account
getAllocateStrategyStatusBulk - - - - account required
getAscendoAccount - - - account_id,… account
getAscendoPurchase - - - - required
getAscendoTradingFees - - - -
getPropPositionsOverview - - - account_id,… 2025 account data
getPropTradingStatus - - - -
getOpenOrders - - - account_id,… account
getOpenPositions - - - account_id,… account
getOrderHistory - - - account_id,… account
getTradesBalance - - - account_id,… account
getTradesHistory - - - account_id,… account
getPtlProspectiveFeeDiscounts - - - -
calculateFundingFeesV1 - - - - 2025 data required
getRecommendedReferenceBundles - - - -
getTokenSaleState - - - - required
getTokenSaleUserState - - - - required
`;

/**
 * The same columns for the `stable` build. One of these reads is a `POST`,
 * `getProspectivePtlQuote`, so its payload has to be part of its cache key. The rows of dashes at
 * the end still test something: the operation must exist, its flags must be just those listed
 * (save `public`, which such a row leaves open), and the request must match the declared row.
 */
const STABLE_QUERIES = `
getUserAssetInfo GET /markets/assets/user markets preferred_asset_name,include_tokenized_assets
getAssetsRates GET /markets/assets/rates markets base,quote,pairs,preferred_asset_name public
getLeaderboardContext GET /rewards/incentives/{planName}/leaderboard - - required
getBixobacks GET /rewards/spin_to_win/bixobacks rewards currency,preferred_asset_name required
getSpinHistory GET /rewards/spin_to_win/history rewards preferred_asset_name
getUserDepositMatchData GET /rewards/deposit-match - -
getAccountClosureEligibility GET /account/closure/eligibility - -
readSettings GET /account/settings account preferred_asset_name
geoData GET /meta/geo meta preferred_asset_name public
getCountryInfoV2 GET /countries/{countryCode} - - required
getUserCommunicationPreferences GET /communications/preferences communicationPreferences product,platform,preferred_asset_name
getKycFlows GET /kyc/flows kyc include_completed,preferred_asset_name
getUserBundles GET /userBundles bundles quote_asset,quote_asset_class,preferred_asset_name required
getUserBundle GET /userBundles/{symbol} - quote_asset,… required
getProspectivePtlQuote POST /instant/quote/prospective - - body required
getScheduledAction GET /scheduled-actions/{id} - preferred_asset_name,… required
getScheduledActions GET /scheduled-actions - -
getPairTickers GET /markets/tickers markets pairs,asset_class,quote_filter,preferred_asset_name public
getExternalPairs GET /markets/external markets preferred_asset_name public
listHybridWallets GET /earn/hybrid/wallets earnings account_id,preferred_asset_name account
getTravelRuleEligibility GET /travel-rule/eligibility - -
getPortfolioTransactionsV2 GET /portfolio/transactions - types,statuses,page_size,… account
getDepositsLimits GET /deposits/limits deposits asset_class,asset,full_precision,preferred_asset_name,account_id account required
getDepositMethods GET /deposits/methods deposits asset_class,asset,asset_type,category,skip_session_data,preferred_asset_name,tags,rebase_multiplier,account_id account headers
checkDeviceTrust GET /devices/trust devices preferred_asset_name
getFuturesApiSession GET /session/futures sessions child,preferred_asset_name
readProfile GET /account/profile account preferred_asset_name
getUserDeclaration GET /account/declaration account preferred_asset_name
listTwoFactorConfigurations GET /account/settings/mfa account preferred_asset_name
getPreferences GET /preferences preferences keys,preferred_asset_name required
getKycAttributes GET /kyc/attributes kyc preferred_asset_name
getAssetInfo GET /markets/assets markets preferred_asset_name,include_tokenized_assets public
getPtlAssets GET /trades/ptl/assets/list trades preferred_asset_name
getPairs GET /markets markets geo_restrict,preferred_asset_name,source,include_tokenized_assets,include_fees public
getPairTickHistory GET /markets/{pair}/ticker/history - - required
getMarketAlertTriggers GET /markets/alerts - -
getEquityFees GET /equities/fees equities preferred_asset_name public
getEquityRewards GET /equities/rewards equities assets,preferred_asset_name
listReports GET /reports reports type,position,limit,product,month,year,day,account_id,preferred_asset_name account data headers required
getOwnedAssets GET /portfolio/assets portfolio include_historical,only_active,account_id,preferred_asset_name account
getAccountBalance GET /account/balance account quote,full_precision,preferred_asset_name,rebase_multiplier
getHistoricalAccountBalances GET /portfolio/history - - account
getPortfolioTransactionIdV2 GET /portfolio/transactions/{id} - - account required
instantMethods GET /instant/pay instant method,local_currency,account_id,preferred_asset_name account
listDepositStatus GET /deposits/status - - account
getPaytag GET /pay/paytag pay avatar,preferred_asset_name
recommendPaytag GET /pay/paytag/recommend pay preferred_asset_name
getUserAccessListKeys GET /pay/useraccesslist/keys pay preferred_asset_name
getUserQards GET /qard/cards pay preferred_asset_name
getUserProfileForQard GET /qard/user-profile pay preferred_asset_name
listWalletAccounts GET /wallet-accounts walletAccounts cursor,ty,preferred_asset_name
getCardForUser GET /glint service card_types,product,preferred_asset_name
getAllAssetCategories - - - -
getAssetsRatesHistory - - - - required
getNationalBestBidOffer - - - - required
getInternalWebSocketsToken - - - -
listOAuthConnections - - - -
getUserNotificationPreferences - - - -
getAllFuturesContracts - - - -
getMarketTicker - - - - required
getFundamentals - - - - required
getAllMarketCharts - - - - required
`;

/**
 * Operations of the `stable` build that are only called: for these, neither a hook nor an options
 * factory may be exported, even where the method is `GET`.
 */
const STABLE_CALLS = `
spinToWin PUT /rewards/spin_to_win/spin rewards spin_version,preferred_asset_name
getDocuments GET /documents documents preferred_asset_name
getMarketDataToken GET /markets/equities/token markets preferred_asset_name
getTermsOfService GET /account/settings/tos account preferred_asset_name
listApprovedDevices GET /devices/approved devices preferred_asset_name
logout DELETE /session sessions require_reauthentication,preferred_asset_name headers
getPowChallenge GET /pow proofOfWork preferred_asset_name public
initSession GET /session sessions preferred_asset_name public
`;

/**
 * These are sent without an environment header. `csrf=` is a flag with a value: the context name
 * must match as well, not just the fact that there is one.
 */
const EARLY_CALLS = `
sessionExpiration GET /session/expiration sessions preferred_asset_name
sessionActivity POST /session/activity sessions preferred_asset_name csrf=SESSIONEXTEND
deleteAllSessions DELETE /sessions sessions include_current,preferred_asset_name
sessionStatus GET /session/status meta preferred_asset_name public
approveDevice POST /devices/approved devices preferred_asset_name body public required
getPlaidInstitutionLogos GET /deposits/plaid/institution/logos deposits asset,institution_ids,method,page,preferred_asset_name headers required
`;

/**
 * `none` and `-` differ in the query column. `none` demands that the operation declares no query
 * names, and later also that its cache key leaves the query out; `-` accepts whatever names there
 * are and expects the query in the key.
 */
const LEGACY_CALLS = `
getV0KycBffEcho GET /v0/kyc/bff/echo apiFormatLegacy none
getV0KycBffGetFlow GET /v0/kyc/bff/getFlow apiFormatLegacy -
getV0KycBffGetFlows GET /v0/kyc/bff/getFlows apiFormatLegacy -
getV0KycBffIntents GET /v0/kyc/bff/intents apiFormatLegacy none
getV0KycBffOnboardingTarget GET /v0/kyc/bff/onboarding-target apiFormatLegacy -
getV0KycBffPing GET /v0/kyc/bff/ping apiFormatLegacy -
postV0KycBffConsumerWaitlist POST /v0/kyc/bff/consumer/waitlist apiFormatLegacy none body required
postV0KycBffOnboardingTargetRequirements POST /v0/kyc/bff/onboarding-target/requirements apiFormatLegacy none body required
postV0KycBffVerificationSmsOtpStart POST /v0/kyc/bff/verification/sms-otp-start apiFormatLegacy none body required
postV0KycBffVersion POST /v0/kyc/bff/version apiFormatLegacy none body required
getV0KycOnboardingHubBixoEcho GET /v0/kyc/onboarding-hub/bixo/echo apiFormatLegacy none
getV0KycOnboardingHubBixoGetFeatureGate GET /v0/kyc/onboarding-hub/bixo/getFeatureGate apiFormatLegacy -
getV0KycOnboardingHubBixoGetFlow GET /v0/kyc/onboarding-hub/bixo/getFlow apiFormatLegacy -
getV0KycOnboardingHubBixoGetFlows GET /v0/kyc/onboarding-hub/bixo/getFlows apiFormatLegacy -
getV0KycOnboardingHubBixoIntents GET /v0/kyc/onboarding-hub/bixo/intents apiFormatLegacy none
getV0KycOnboardingHubBixoOnboardingTarget GET /v0/kyc/onboarding-hub/bixo/onboarding-target apiFormatLegacy -
getV0KycOnboardingHubBixoPing GET /v0/kyc/onboarding-hub/bixo/ping apiFormatLegacy -
postV0KycOnboardingHubBixoOnboardingTargetRequirements POST /v0/kyc/onboarding-hub/bixo/onboarding-target/requirements apiFormatLegacy none body required
postV0KycOnboardingHubBixoVerificationSmsOtpStart POST /v0/kyc/onboarding-hub/bixo/verification/sms-otp-start apiFormatLegacy none body required
postV0KycOnboardingHubBixoVersion POST /v0/kyc/onboarding-hub/bixo/version apiFormatLegacy none body required
`;

/**
 * Renders a row in the form of a table line without its id: method, route, module, query names,
 * then the flags that hold. The result can be compared with the split line column by column.
 */
function describeRow(row: OperationRow): string[] {
  const { path, query } = handlers.routeParamsOf(row);
  // In declared order. A column written out in full is compared as text, so there the order of the
  // names counts as well.
  const names = query.map(({ name }) => name);
  // The order of the keys is the order in which flags must stand in the tables. JavaScript lists
  // integer-like keys first, so `2025` would lead wherever it were written; the others follow as
  // they stand here. `required` also holds for a row with a body or a path parameter, so those
  // lines must name it even if the row itself doesn't say so.
  const facts = {
    2025: row.send === '2025',
    account: names.includes('account_id'),
    body: row.body,
    [`csrf=${row.csrf}`]: row.csrf,
    data: readsWholeData(row),
    headers: row.headerParams,
    public: row.security === false,
    required: row.required || row.body || path.length > 0,
  };
  // The values are of mixed kinds, so being truthy decides. A row without a CSRF context yields
  // the key `csrf=undefined`, which is dropped here because its value is undefined.
  const flags = Object.entries(facts).flatMap(([flag, holds]) => (holds ? [flag] : []));
  // `none` stands in for an empty list, as an empty column would be hard to see in a line that is
  // split at spaces.
  return [row.method, row.route, row.module, names.join() || 'none', ...flags];
}

/** The actual value, or the expected one where that leaves the difference open. */
function compare(expected: string, actual: string): string {
  // A dash accepts anything: giving back the expected text makes the two sides equal.
  if (expected === '-') return expected;
  // Splitting `…{tokenId}…` leaves empty pieces at both ends, and `product,…` leaves one at its
  // end. Unless they were filtered out, they would be looked for among the words and would fail a
  // list of query names.
  const parts = expected.split(/[,…]+/).filter(Boolean);
  // Commas separate query names and slashes separate route segments, so one split serves both
  // columns. Parts are then compared with whole words: `asset` isn't found in `asset_class`.
  const words = actual.split(/[,/]/);
  // With an ellipsis the listed parts must occur, in whatever order and with whatever else. For
  // `interval,quoteCurrency,…` a row with these two and a third name passes; a row without
  // `interval` gives back its actual names, so the failed test shows them beside the expected
  // ones. Without an ellipsis the actual text is returned and must be equal.
  return expected.includes('…') && parts.every((part) => words.includes(part)) ? expected : actual;
}

/**
 * The operations of the older client are exported in two groups. Spreading them out lets a test
 * find an operation by its name alone, wherever it is exported.
 */
const exported = { ...handlers, ...handlers.kycBffOperations, ...handlers.onboardingHubOperations };
/**
 * The names come from the tables as plain text, so they are looked up without types. A name that
 * isn't exported throws here and fails its test.
 */
const run = (name: string, request: object) => Reflect.get(exported, name)(request);
/**
 * Answers with both `data` and `result`, the two places where the formats keep their content. The
 * unused parameters give the recorded calls their type, which the look at the headers below relies
 * on.
 */
const fetchMock = jest.fn(async (_url: unknown, _init?: RequestInit) =>
  Response.json({ data: {}, result: {} }),
);

// Once for the whole file: recorded calls pile up from row to row, which is why the tests look at
// the last one. No account is configured, so none is added to the URLs.
beforeAll(() => {
  global.fetch = fetchMock;
  setZwebRequestConfig({ domain: 'https://api.test', getCsrfAuthToken: () => 'token' });
});

// One group for each table. `environment` is the header value the build must send, with
// `undefined` for none, and `hasHook` tells whether the operations must have a hook and an options
// factory or must have neither. `stable` comes twice because its queries and its plain calls
// differ in just that.
describe.each([
  { build: 'preview', environment: 'preview', hasHook: true, table: PREVIEW_QUERIES },
  { build: 'stable', environment: 'stable', hasHook: true, table: STABLE_QUERIES },
  { build: 'stable', environment: 'stable', hasHook: false, table: STABLE_CALLS },
  { build: 'early', environment: undefined, hasHook: false, table: EARLY_CALLS },
  { build: 'legacy', environment: undefined, hasHook: false, table: LEGACY_CALLS },
])('the $build build', ({ build, environment, hasHook, table }) => {
  // Every line becomes a test with the line as its name. The template strings begin and end with a
  // line break, and trimming keeps those from becoming empty tests.
  test.each(table.trim().split('\n'))('%s', async (line) => {
    // After the id, `expected` holds the method at 0, the route at 1, the module at 2, the query
    // names at 3, and the flags from 4 on.
    const [id = '', ...expected] = line.split(' ');
    const { row } = operationTable.get(id) ?? {};
    if (!row) throw new Error('The operation is missing');

    // Index 2 is the module. A line that leaves it open doesn't tell whether the operation is
    // public either, so that flag is taken out of the comparison; a line with a module has to
    // state it.
    const isOpenToAll = expected[2] === '-' ? (fact: string) => fact !== 'public' : () => true;
    const actual = describeRow(row).filter(isOpenToAll);
    // Compared in both directions. A flag that the line lacks meets an empty expectation, stays in
    // the list and makes it too long; a flag that the row lacks leaves the list too short. For
    // `getScheduledAction` the dash accepts any module, the query column needs
    // `preferred_asset_name` among its names, and `required` must be the one flag besides a
    // possible `public`.
    expect(actual.map((fact, index) => compare(expected[index] ?? '', fact))).toEqual(expected);

    // Each path parameter gets its own name as its value: `code` is filled with 'code', so
    // `/referrals/plans/{code}` is sent as `/referrals/plans/code`.
    const names = handlers.routeParamsOf(row).path.map(({ name }) => name);
    const path = Object.fromEntries(names.map((name) => [name, name]));
    // Taking the braces away gives the same text as filling in those values, so the expected URL
    // needs no code that fills in routes.
    const route = row.route.replace(/[{}]/g, '');
    // Only what is sent matters here, and one answer cannot have every row's shape.
    await Promise.allSettled([run(id, { path })]);
    // The URL must end with the route: neither a query nor an account was given that could follow
    // it.
    expect(fetchMock.mock.lastCall).toMatchObject([
      `https://api.test/api/internal${route}`,
      { method: row.method },
    ]);
    // `Headers` finds the name in whatever case it was written, and gives `null` for a header that
    // wasn't sent, hence the `null` for builds without an environment.
    expect(new Headers(fetchMock.mock.lastCall?.[1]?.headers).get('x-handler-environment')).toBe(
      environment ?? null,
    );

    // Query and payload are given to every operation, whether it takes them or not, so that the
    // key shows which of them count.
    const request = { path, query: { a: 1 }, payload: { b: 2 } };
    // A key is the method, the route segments with the path values filled in, then the query and
    // the payload. Slicing drops the empty text before the first slash. For `approveDevice` this
    // gives 'POST', 'devices', 'approved', `{ a: 1 }`, `{ b: 2 }`; `postV0KycBffVersion` has no
    // query in its key, and an operation without a body has no payload there.
    expect(run(`${id}CacheKeys`, request)).toEqual([
      row.method,
      ...route.split('/').slice(1),
      ...(build === 'legacy' && expected[3] === 'none' ? [] : [request.query]),
      ...(row.body ? [request.payload] : []),
    ]);

    const name = id.charAt(0).toUpperCase() + id.slice(1);
    // Tested for absence as well: a plain call that gains a hook fails here, just like a query
    // that has lost its own.
    expect([`create${name}QueryOptions` in exported, `use${name}` in exported]).toEqual([
      hasHook,
      hasHook,
    ]);
  });
});

test('versioned operations are named after their routes', () => {
  // Takes ids such as `getV1ConsumerDexQuote`, where the version follows the method. Names like
  // `listFundingAssetsV1` end with theirs and follow another pattern, so they stay out.
  const versioned = [...operationTable.values()].filter(({ id }) => /^(get|post)V\d/.test(id));
  // The braces go first, so that the letter after the slash is the first one of the parameter's
  // name. Then each slash or hyphen is dropped and the next character put in upper case:
  // `/v0/kyc/bff/onboarding-target` becomes `V0KycBffOnboardingTarget`, and with the method in
  // front, the id `getV0KycBffOnboardingTarget`.
  const wordsOf = (route: string) =>
    route.replace(/[{}]/g, '').replace(/[/-](.)/g, (_separator, letter) => letter.toUpperCase());
  expect(versioned.map(({ id }) => id)).toEqual(
    versioned.map(({ row }) => row.method.toLowerCase() + wordsOf(row.route)),
  );
  // Two empty lists would be equal too, so this makes sure that the pattern still finds the
  // operations.
  expect(versioned.length).toBeGreaterThan(60);
});
