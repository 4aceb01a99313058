/*
 * Pins down the rules of the data layer by feeding plain records to its functions, without
 * rendering a hook. The tables vary one fact at a time, so a failing row points to the rule that
 * changed. Many records are partial objects cast to the full type, which means that a rule that
 * starts to read another field can fail here although the types still pass. Where undefined, null
 * and false mean different things, the expectations keep them apart.
 */
import type { AccountSettings } from '@frontend/zweb-internal-handlers';
import { METHOD_NAMES } from '../../core/constants';
import { assetInfoMap, methodRecord, services } from '../../core/testing/fixtures';
import type { FundingSDKAsset, FundingSDKListItem, FundingSDKMethod } from '../../core/types';
import { getShouldFetchAddresses } from './addresses/getShouldFetchAddresses';
import { sortFnForAssetSearchList } from './assetLists/assetListOrder';
import { withFlowSpecificInfo } from './flowSpecificInfo/flowSpecificInfo';
import { getFundingSDKMethodList } from './getFundingSDKMethodList';
import { createComponentStatusGetter } from './networkStatus/statusComponents';
import { parseCMSNetworkWarningsDataset } from './networkStatus/useAllCMSNetworkWarnings';
import { getMayFund } from './queryGate/mayFund';
import {
  getQueryResultCombined,
  getQueryResultCombinedFromMultipleCombined,
} from './queryGate/queryResultCombined';
import { markRecommendedSDKListItemViaPredicates } from './selection/listItemTags';
import { withLastUsedAddress } from './selection/useLastUsedAddressUID';
import { getFundingSDKTravelRuleEligibility } from './travelRuleEligibility/getFundingSDKTravelRuleEligibility';

/**
 * The account A sits below the master M. The rows change one field of this by spreading, and each
 * of those changes is expected to lift the block.
 */
const MEMBER = { account_id: 'A', domain_name: 'firm', domain_master: 'M' };
const MAY = { can_withdraw_crypto: true };

// The gate has three answers, and undefined stands for not known yet. Only a withdrawal flag
// settles it here: can_fund_fiat alone leaves it undefined, while can_withdraw_fiat set to false
// gives false. The master ' A ' has to count as the account A itself, in spite of the spaces
// around it.
test.each<[boolean, object | undefined, unknown, boolean | undefined]>([
  [false, undefined, MAY, false],
  [true, undefined, MAY, true],
  [true, undefined, undefined, undefined],
  [true, undefined, { can_fund_fiat: false }, undefined],
  [true, undefined, { can_withdraw_fiat: false }, false],
  [true, MEMBER, MAY, false],
  [true, { ...MEMBER, domain_master: ' A ' }, MAY, true],
  [true, { ...MEMBER, domain_settings: { shares_kyc: false } }, MAY, true],
  [true, { ...MEMBER, domain_settings: { extended_topology: true } }, MAY, true],
])('signed in %s, with %j and %j, the gate is %s', (isAuthenticated, settings, lifecycle, gate) => {
  // toBe tells undefined from false, which a check for falsy values would mix up.
  expect(getMayFund(isAuthenticated, settings as AccountSettings, lifecycle)).toBe(gate);
});

// When the providers are out of reach, PayPal goes in either case, but Plaid stays if a linked
// bank is on record. One bank without accounts is enough for that, an empty list isn't.
test.each([
  [false, undefined, ['PlaidUSDeposit', 'PayPalDeposit']],
  [true, [], []],
  [true, [{ accounts: [] }], ['PlaidUSDeposit']],
])(
  'with providers out of reach: %s, and the linked banks %j, %j are offered',
  (isOut, banks, flows) => {
    // Both methods are always passed in, so a flow missing from the result was dropped by the list
    // itself.
    const methods = getFundingSDKMethodList({
      ...services,
      assetInfoMap,
      mode: 'deposit',
      methodModels: [
        methodRecord({
          name: METHOD_NAMES.PLAID_US_DEPOSIT,
          information: [{ plaid_banks_info: banks as never }],
        }),
        methodRecord({ name: METHOD_NAMES.PAYPAL }),
      ],
      unreachableFlows: isOut ? ['PlaidUSDeposit', 'PayPalDeposit'] : undefined,
    });
    expect(methods?.map(({ flowKey }) => flowKey)).toEqual(flows);
  },
);

test('a combination takes the first failure, and of one name the later query', () => {
  const idle = {
    isLoading: false,
    isFetching: false,
    isSuccess: true,
    isError: false,
    error: null,
    errorUpdatedAt: 0,
    refetch: jest.fn(),
  };
  // The moment doubles as the message, so the expectations can tell by either which failure came
  // through.
  const failed = (at: number) => ({
    ...idle,
    isSuccess: false,
    isError: true,
    error: new Error(`${at}`),
    errorUpdatedAt: at,
  });
  // Shaped like a mutation, with isPending in place of isLoading.
  const sending = { isPending: true, isSuccess: false, isError: false, error: null };
  const combined = getQueryResultCombined(
    { idle, first: failed(1), second: failed(2), missing: undefined, sending },
    'data',
  );
  // No other entry is loading, so ANY can be true only through the pending one. The undefined
  // entry has to read as not loading instead of throwing.
  expect(combined).toMatchObject({
    isLoading: { ANY: true, missing: false },
    isSuccess: { ALL: false },
    error: { ANY: { message: '1' } },
    errorUpdatedAt: { ANY: 1 },
  });
  // The later combination brings a healthy query under the name first, which replaces the failure
  // of moment 1. What remains is the failure of second, hence the 2 below.
  const mended = getQueryResultCombinedFromMultipleCombined(
    [combined, undefined, getQueryResultCombined({ first: idle }, 0)],
    0,
  );
  expect(mended.errorUpdatedAt.ANY).toBe(2);
});

test('assets are ordered by FX, value, rank and number of methods', () => {
  const row = (asset: string, facts: Partial<FundingSDKAsset>, value?: string) => ({
    sdkAsset: { asset, noOfMethods: 1, ...facts } as FundingSDKAsset,
    portfolioDetail: { value },
  });
  // The rows start out of order, and each but the first has one fact that lifts it. The value
  // 'abc' is no number and must count as no value at all, which leaves plain in last place.
  const rows = [
    row('plain', {}, 'abc'),
    row('many', { noOfMethods: 3 }),
    row('third', { marketCapRank: 3 }),
    row('first', { marketCapRank: 1 }),
    row('held', {}, '9'),
    row('fx', { isFxAsset: true }),
  ];
  expect(rows.sort(sortFnForAssetSearchList).map(({ sdkAsset }) => sdkAsset.asset)).toEqual([
    'fx',
    'held',
    'first',
    'third',
    'many',
    'plain',
  ]);
});

// AVAX on its own chain takes the status of the component that names the network, and on Ethereum
// falls back to the general one. A null says that the components are known and none applies.
test.each([
  ['AVAX', 'Avalanche', 'Avalanche C-Chain', 'partial_outage'],
  ['AVAX', 'Avalanche', 'Ethereum', 'under_maintenance'],
  ['EUR', 'SEPA', undefined, 'major_outage'],
  ['BTC', 'Bitcoin', 'Bitcoin', null],
  [undefined, 'Nameless', undefined, null],
])('the status of %s by %s on %s is %s', (asset, name, network, status) => {
  const component = (name: string, status: string, group_id = '8nh7rvvs6mjh') => ({
    id: name,
    name,
    status,
    group_id,
  });
  // The last component names BTC but belongs to a group that isn't looked at, which is why Bitcoin
  // expects null in spite of its outage. The lower case eur still has to match EUR.
  const getStatus = createComponentStatusGetter([
    component('Avalanche (AVAX)', 'under_maintenance'),
    component('Avalanche (AVAX) - Avalanche', 'partial_outage'),
    component('Transfers (eur)', 'major_outage', 'p52436prwj8n'),
    component('Trading (BTC)', 'major_outage', 'other'),
  ]);
  const methodModel = {
    name,
    asset,
    type_id: '1',
    deposit_network_info: network ? { name: network } : undefined,
  };
  expect(getStatus({ methodModel })).toBe(status);
  // Without a component list the status is undefined, not null: nothing is known yet.
  expect(createComponentStatusGetter(undefined)({ methodModel })).toBeUndefined();
});

/**
 * Only NEW counts as unused, as it has both an address and the is_new mark.
 */
const [USED, NEW] = [{ address: 'a' }, { address: 'b', is_new: true }];

// With an allowance of 2 and three entries, one of them unused, the limit is 2 + 3 - 1 = 4 and
// another address may be made, since 1 is below 2. With two unused entries the limit is 2 + 2 - 2
// = 2 and none may be made. A ceiling of 2 without an allowance is compared with all entries, used
// or not.
test.each<[FundingSDKMethod['flowKey'], object, object]>([
  [
    'StandardCryptoDeposit',
    { max_funding_ids: '2', information: [USED, NEW] },
    { addressesLimit: 2, canGenerateNewAddress: false },
  ],
  [
    'StandardCryptoDeposit',
    { allow_new_funding_id: 2, information: [USED, USED, NEW] },
    { addressesLimit: 4, canGenerateNewAddress: true },
  ],
  [
    'StandardCryptoDeposit',
    { allow_new_funding_id: 2, information: [NEW, NEW] },
    { addressesLimit: 2, canGenerateNewAddress: false },
  ],
  ['StandardCryptoDeposit', {}, { canGenerateNewAddress: true }],
  [
    'EtanaCustodyDeposit',
    { information: [{ url: 'https://e.test', reference: 'A 1' }] },
    { goToEtanaURL: 'https://e.test/', goToEtanaReflinkURL: 'https://e.test/A1' },
  ],
  [
    'StandardFiatDeposit',
    { name: 'OpenPayd (SEPA Instant)', supports_virtual_accounts: true },
    {
      isOpenPaydMethod: true,
      isSepa: true,
      isFps: false,
      isReferenceRequired: false,
      supportsVirtualAccounts: true,
    },
  ],
  [
    'StandardFiatDeposit',
    { name: 'Other (SEPA)', information: [{ reference: 'A' }] },
    { isOpenPaydMethod: false, isReferenceRequired: true, supportsVirtualAccounts: false },
  ],
])('%s with %j knows %j', (flowKey, record, info) => {
  // The record comes last in the spread, so a row can set its own name, which the fiat rows need
  // because their info is read from it.
  const method = { name: '', type_id: '1', ...record };
  const sdkMethod = { mode: 'deposit', asset: 'X', name: method.name, flowKey, models: { method } };
  // toEqual overlooks keys that are undefined. The row with an empty record relies on this, as its
  // addressesLimit is there without a value.
  expect(withFlowSpecificInfo(sdkMethod as FundingSDKMethod).flowSpecificInfo).toEqual({
    [flowKey]: info,
  });
});

test('a test deposit expires without a new answer, and a verified address needs no notice', () => {
  // The clock starts at 0 and the payload expires at 1000 ms, so moving it to 2000 passes the
  // deadline without any waiting.
  jest.useFakeTimers({ now: 0 });
  const payload = {
    asset: 'BTC',
    network: 'Bitcoin',
    deposit_address: { address: 'a' },
    expires_at: new Date(1000).toISOString(),
  };
  const viewOf = (is_eligible: boolean) =>
    getFundingSDKTravelRuleEligibility('id', {
      is_eligible,
      verification_methods: [{ method: 'satoshi_test', payload }],
    });
  const pending = viewOf(true);
  expect(pending).toMatchObject({ notificationNeeded: true, isExpired: false });
  jest.setSystemTime(2000);
  // The same object is asked again, so isExpired has to be worked out on reading. A value stored
  // when the object was built would still be false.
  expect(pending?.isExpired).toBe(true);
  // Not eligible is read as already verified here, and the payload that has run out by now must
  // not call for a notice.
  expect(viewOf(false)).toMatchObject({ isVerified: true, notificationNeeded: false });
  jest.useRealTimers();
});

// A withdrawal with an asset and no flow yet asks for addresses. The instant Plaid flow doesn't,
// and neither does a selection without an asset.
test('only flows with addresses ask for them', () => {
  const selection = { mode: 'withdraw', asset: 'USD' } as const;
  expect(
    [
      selection,
      { ...selection, flowKey: 'PlaidUSWithdrawalRTP' as const },
      { mode: selection.mode },
    ].map(getShouldFetchAddresses),
  ).toEqual([true, false, false]);
});

test('forgetting the last used address leaves no empty record behind', () => {
  const usdc = { mode: 'deposit', asset: 'USDC', method: 'SPL' } as const;
  const map = withLastUsedAddress({ withdraw: { BTC: { Bitcoin: 'a' } } }, usdc, 'b');
  expect(map).toMatchObject({ deposit: { USDC: { SPL: 'b' } } });
  // The deposit branch held nothing but this address, so it has to go as a whole. An empty object
  // left at any level would fail the comparison.
  expect(withLastUsedAddress(map, usdc, undefined)).toEqual({
    withdraw: { BTC: { Bitcoin: 'a' } },
  });
});

test('one item at most is tagged, and instant withdrawals as new', () => {
  const items = ['PayPalDeposit', 'PlaidUSWithdrawalRTP', 'PlaidUSWithdrawalRTP'].map(
    (flowKey) =>
      ({
        type: 'SingleMethod',
        itemTitle: flowKey,
        data: { sdkMethod: { flowKey } },
      }) as FundingSDKListItem,
  );
  // The first predicate matches nothing, so the second gets its turn. It fits two items, and only
  // the earlier one may be tagged. The translation function returns its key, which is why the
  // expected text is a key.
  const tagged = markRecommendedSDKListItemViaPredicates(items, (key) => key, [
    () => false,
    ({ itemTitle }) => itemTitle.endsWith('RTP'),
  ]);
  expect(tagged.map(({ topItemTags }) => topItemTags)).toEqual([
    undefined,
    [{ text: 'OneFunding.AssetSelection.New', emphasis: 'low', tone: 'positive' }],
    undefined,
  ]);
});

// The rule arrives as a JSON string and each field wrapped in a value object; both have to be
// undone. The empty entry stays in its place as an empty object.
test('a warning that editors left half empty takes no other along', () => {
  const rule = { '==': [1, 1] };
  const whole = {
    jsonlogic: { value: JSON.stringify(rule) },
    message: { value: 'Slow' },
    sort_weight: { value: 1 },
  };
  expect(parseCMSNetworkWarningsDataset([{}, whole])).toEqual([
    {},
    { jsonlogic: rule, message: 'Slow', sort_weight: 1 },
  ]);
});
