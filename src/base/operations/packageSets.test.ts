/*
 * Calls each listed operation through the set that a package exports and checks which environment
 * its request names. A row of the table gives the set, the kind of build and the operations; each
 * operation becomes one test, which sends two requests to a mocked fetch and compares their
 * headers with the build's entry in ENVIRONMENTS. The same test then checks the operation's cache
 * keys and, unless it is marked with "!", that its query options and hook exist. All tests share
 * one fetch mock, so the requests must run one after the other.
 */
import * as accounts from '@frontend/accounts-sdk';
import * as assetSearch from '@frontend/asset-catalog-search';
import * as loans from '@frontend/consumer-loans';
import * as trade from '@frontend/cts-core';
import * as acats from '@frontend/equities-acats';
import * as formatting from '@frontend/formatting-core';
import * as fundingMobile from '@frontend/funding-mobile';
import * as funding from '@frontend/funding-sdk';
import * as hybridEarn from '@frontend/hybrid-earn-sdk';
import * as interac from '@frontend/interac';
import * as kyc from '@frontend/kyc-flows';
import * as auth from '@frontend/monorepo-auth-native-legacy';
import * as preferenceCenter from '@frontend/monorepo-preference-center-legacy';
import * as websocket from '@frontend/monorepo-websocket-legacy';
import * as payPal from '@frontend/paypal';
import * as plaid from '@frontend/plaid';
import * as plaidUS from '@frontend/plaid-us';
import * as portfolio from '@frontend/portfolio-sdk';
import * as rewards from '@frontend/rewards-core';
import * as security from '@frontend/security-mobile';
import * as statsig from '@frontend/statsig';
import * as support from '@frontend/support-center-mobile';
import { setZwebRequestConfig } from '@frontend/zweb-request';
import * as app from './operations';

/** What each build sends as its environment: by itself, and when the caller names another. */
const ENVIRONMENTS = {
  stable: ['stable', 'own'],
  fixed: ['stable', 'stable'],
  early: [undefined, 'own'],
};

/** An operation with a "!" after it needs no query options and no hook. */
const SETS: [name: string, set: object, build: keyof typeof ENVIRONMENTS, operations: string][] = [
  [
    'app',
    app,
    'stable',
    `getUserBundles getUserBundle getUserAssetBlacklist getAssetsRatesHistory
    getProspectivePtlQuote getPtlFeeDiscounts getScheduledAction getScheduledActions getOpenOrders
    getNationalBestBidOffer getPairTickers getMarketDataToken! getInternalWebSocketsToken
    getAllExternalMarkets getExternalPairs listHybridWallets getTravelRuleEligibility
    getTermsOfService! listOAuthConnections getEnrolledReferralPlan listAscendoAccounts!
    listApprovedDevices!`,
  ],
  ['accounts', accounts, 'fixed', 'readSettings listTwoFactorConfigurations'],
  ['asset search', assetSearch, 'fixed', 'readProfile'],
  [
    'auth',
    auth,
    'early',
    `sessionExpiration! sessionActivity! getPowChallenge! deleteAllSessions!
    sessionStatus! approveDevice!`,
  ],
  [
    'formatting',
    formatting,
    'fixed',
    'getAssetInfo getPtlAssets getPairs getPreferences readSettings getAllFuturesContracts',
  ],
  [
    'funding',
    funding,
    'stable',
    `getAssetInfo readSettings readProfile getPreferences getAssetsRates getOrganizationUser
    checkDeviceTrust getKycAttributes getPtlAssets listDepositStatus instantMethods
    listTwoFactorConfigurations listFundingAddressesV1 listFundingAssetsV1 listFundingMethodsV1`,
  ],
  [
    'funding screens',
    fundingMobile,
    'early',
    'listTwoFactorConfigurations readSettings getPreferences',
  ],
  ['hybrid earn', hybridEarn, 'stable', 'getHybridOperations'],
  ['interac', interac, 'early', 'getDepositsLimits! getDepositMethods!'],
  ['loans', loans, 'stable', 'getPortfolioSummary getUserAssetInfo getAssetsRates'],
  ['PayPal', payPal, 'early', 'getDepositsLimits! getDepositMethods!'],
  ['Plaid', plaid, 'early', 'getPlaidInstitutionLogos!'],
  ['Plaid US', plaidUS, 'early', 'getPlaidInstitutionLogos! getDepositsLimits! getDepositMethods!'],
  [
    'portfolio',
    portfolio,
    'stable',
    `getPortfolioSummary getPortfolioDetail getHistoricalAccountBalances getOwnedAssets
    getPortfolioTransactionsV2 getPortfolioTransactionIdV2 listReports getAccountBalance`,
  ],
  [
    'portfolio',
    portfolio.earlyOperations,
    'early',
    `getPortfolioSummary getPortfolioDetail getHistoricalAccountBalances getOwnedAssets
    getPortfolioTransactionsV2 getPortfolioTransactionIdV2 listReports getAccountBalance
    readProfile getAssetInfo getAllEquities getAssetsRates`,
  ],
  ['preference centre', preferenceCenter, 'early', 'getUserCommunicationPreferences'],
  [
    'rewards',
    rewards,
    'stable',
    `getLeaderboardContext listIncentivePlans getBixobacks getSpinHistory spinToWin!
    getUserDepositMatchData getUserStatus listEligibleReferralPlans`,
  ],
  ['security', security, 'early', 'listTwoFactorConfigurations readSettings checkDeviceTrust'],
  ['security', security.fixedOperations, 'fixed', 'listTwoFactorConfigurations'],
  ['statsig', statsig, 'fixed', 'readSettings'],
  [
    'support',
    support,
    'stable',
    'getConversations getSupportWaitTimes getVipAccountManagers readUserFeatures',
  ],
  [
    'trade',
    trade,
    'fixed',
    `readProfile getPtlAssets getPortfolioDetail getAccountBalance! instantMethods!
    getUserAssetInfo getScheduledAction getScheduledActions`,
  ],
  ['transfers in', acats, 'stable', 'getPortfolioTransactionsV2'],
  ['verification', kyc, 'stable', 'getKycFlows getKycAttributes readProfile readSettings!'],
  ['verification', kyc.fixedOperations, 'fixed', 'getKycFlows!'],
  ['websocket', websocket, 'early', 'getMarketDataToken! getTradeWebSocketsToken!'],
];

/**
 * Every operation gets these same path values, whichever of them it uses.
 */
const path = { id: 'a', symbol: 'a', network: 'a', direction: 'a', planName: 'a' };
const fetchMock = jest.fn();

beforeAll(() => {
  // A Response's body can be read only once, so each call gets a new one. The implementation set
  // here outlasts the tests' mockClear, which drops only the recorded calls.
  global.fetch = fetchMock.mockImplementation(async () => Response.json({ data: {}, result: {} }));
  setZwebRequestConfig({ domain: 'https://api.test', getCsrfAuthToken: () => 'token' });
});

describe.each(SETS)('%s', (_name, set, build, operations) => {
  // Some lists run over several lines, so any run of blanks parts two names. Portfolio, security
  // and verification each have two rows, and the build in the title tells their tests apart.
  test.each(operations.split(/\s+/))(`has %s in the ${build} build`, async (entry) => {
    const id = entry.replace('!', '');
    // Sends the operation with the given headers and reads the environment from the last call's
    // second argument, the fetch options. With the earlier calls cleared, an operation that sends
    // nothing fails here instead of passing on the header of the one before.
    const environmentOf = async (headers: object) => {
      fetchMock.mockClear();
      // Only what is sent matters here, and one answer cannot have every row's shape.
      await Promise.allSettled([Reflect.get(set, id)({ path, options: { headers } })]);
      return fetchMock.mock.lastCall[1].headers['x-handler-environment'];
    };
    // The awaits run in order, which keeps the two requests from clearing each other's call. In a
    // fixed build the second must come back as 'stable', the caller's 'own' overridden; in an
    // early build the first must be undefined, since nothing is filled in.
    expect([
      await environmentOf({}),
      await environmentOf({ 'x-handler-environment': 'own' }),
    ]).toEqual(ENVIRONMENTS[build]);
    // Called without arguments, the cache keys must contain undefined in an early build and must
    // not in the other two.
    expect(Reflect.get(set, `${id}CacheKeys`)().includes(undefined)).toBe(build === 'early');

    const name = id.charAt(0).toUpperCase() + id.slice(1);
    // getPairs must come with createGetPairsQueryOptions and useGetPairs; for an entry with the
    // mark the list stays empty and the check below passes.
    const queryNames = entry === id ? [`create${name}QueryOptions`, `use${name}`] : [];
    // Comparing the missing names with an empty list makes a failure name them.
    expect(queryNames.filter((queryName) => !(queryName in set))).toEqual([]);
  });
});
