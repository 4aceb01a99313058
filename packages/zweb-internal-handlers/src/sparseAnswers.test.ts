/** @jest-environment node */
import { operationTable } from './row';
import { findMisfit } from './shape';
import './operations';

const usd = (amount: unknown) => ({ amount, asset: 'USD' });
const quote = {
  quote_id: 'id',
  unit_price: { amount: 50000 },
  spend: usd('100'),
  receive: { amount: '0.00198', asset: 'BTC' },
};
const action = {
  id: 'ours',
  status: 'active',
  action: {
    type: 'ptl_single_trade',
    trade_type: 'buy',
    spend_asset: { asset: 'USD', class: 'currency' },
    receive_asset: { asset: 'BTC', class: 'currency' },
    amount: 100,
    amount_asset: 'spend',
  },
  trigger: { type: 'market_open' },
  created_at: 1,
};
const held = { asset: 'BTC', cash_balance: '1', cash_value: '50000' };
const pickup = { serviceOptionCode: 'WILL_CALL', transactionId: 'id' };
const flow = { name: 'intermediate', title: 'docs', type: 'onboarding', status: 'open' };
const isDue = { document_type: 'Identity', status: 'needed' };
const pdf = { extensions: ['pdf'], mime_types: ['application/pdf'], file_size_min: 1 };
const transaction = { ref_id: 'T', type: 'trade', status: 'successful', time: '2026-01-01' };

/** What the app makes of a result, as a call reads it. */
function read(id: string, result: object | null): unknown {
  const shape = operationTable.get(id)?.row.select.shape;
  const answer = structuredClone({ result });
  const misfit = shape ? findMisfit(shape, answer) : 'no shape';
  return misfit ?? answer.result;
}

test.each<[string, object, object]>([
  ['newPtlQuote', quote, { spread_percent: '0', unit_price: { amount: '50000' } }],
  ['newPtlQuote', { ...quote, spread_percent: 0.5 }, { spread_percent: '0.5' }],
  ['newPtlQuote', { ...quote, spread_percent: 'none' }, { spread_percent: '0' }],
  ['getPtlFeeDiscounts', {}, { totalFeeDiscount: '0' }],
  ['getPtlFeeDiscounts', { totalFeeDiscount: '' }, { totalFeeDiscount: '0' }],
  ['getPtlFeeDiscounts', { totalFeeDiscount: 25 }, { totalFeeDiscount: '25' }],
  [
    'getScheduledActions',
    { actions: [{ id: 'other', action: { type: 'auto_invest' } }, action] },
    { actions: [{ id: 'ours', payment_data: {} }] },
  ],
  ['getScheduledActions', { actions: [{ action: { type: 'auto_invest' } }] }, { actions: [] }],
  [
    'getPortfolioTransactionsV2',
    {
      transactions: [
        { ...transaction, details: { core: { payment_fee: { amount: '?' }, side: null } } },
      ],
    },
    { transactions: [{ ...transaction, details: { core: {} } }] },
  ],
  [
    'getPortfolioDetail',
    { currency: 'USD', assets: [{ ...held, avail_trade: '', earn_flex_value: '' }] },
    { assets: [held] },
  ],
  [
    'getMarketCap',
    { data: { BTC: { market_cap_rank: '', price: 5 }, ETH: { market_cap_rank: 2 } } },
    { data: { BTC: { price: '5' }, ETH: { market_cap_rank: 2 } } },
  ],
  ['getAllEquities', { data: [{ symbol: 'ACME', price: 5 }] }, { data: [{ symbol: 'ACME' }] }],
  [
    'getEquityDetails',
    { ACME: { symbol: 'ACME', price: 5, status: 'active' } },
    { ACME: { status: 'active' } },
  ],
  ['getReferenceBundles', [{ asset: 'TOP', allocations: [] }], [{ status: 'tradable' }]],
  ['beginDeviceTrust', [{ type: 'persona' }, { type: 'video' }], [{ type: 'persona' }]],
  ['beginDeviceTrust', [{ type: 'video' }], []],
  [
    'listIncentivePlans',
    [
      {
        name: 'match',
        plan_type: 'deposit_match',
        reward: 'nothing',
        instance: { reward_status: 'granted' },
        deposit_match: { reward_payout: { amount: '' } },
        trading_challenge_plan_info: {},
      },
    ],
    [
      {
        conditions: [],
        instance: { completed: false },
        deposit_match: {},
        trading_challenge_plan_info: { prize_pools: [] },
      },
    ],
  ],
  ['getUserDepositMatchData', {}, { entries: [] }],
  [
    'getTermsOfService',
    [{ product: 'chat' }, { product: '4353', agreed: false, version: 'v2' }],
    [{ product: 4353, version: 'v2' }],
  ],
  [
    'getConversationsConversationIdMessages',
    [{ received: 1767225600000 }, { received: '1767225600000' }, { received: 'now' }],
    [{ received: 1767225600000 }, { received: 1767225600000 }, {}],
  ],
  [
    'listUserSubscriptions',
    { subscriptions: [{ id: 'vorlan_plus', status: 'active', price: { milliunits: '9990' } }] },
    { subscriptions: [{ price: { currency_code: 'USD' }, benefits: [] }] },
  ],
  [
    'resolveSubscriptionBenefits',
    { 'ptl/fees_1': { remaining: 250 }, 'koinly/discount_1': { discount_percent: '' } },
    { 'ptl/fees_1': { remaining: '250' } },
  ],
  [
    'getDepositMethods',
    [
      { name: 'SEPA', asset: 'EUR', fee: 0.5, limits: { minimum: '' }, sort_weight: { DE: '5' } },
      { name: 'ACH', asset: 'USD', fee: 'much' },
    ],
    // That it has a network, even none, is what tells a deposit's record.
    [{ name: 'SEPA', fee: 0.5, sort_weight: { DE: 5 }, deposit_network_info: null }],
  ],
  [
    'listWithdrawalAddresses',
    [
      { id: 'Cold', asset: 'XRP', method: 'XRP', info: { address: 'r1', tag: 7, memo: null } },
      { id: 'Bare' },
    ],
    [{ id: 'Cold', info: { address: 'r1', tag: '7' } }],
  ],
  [
    'getWithdrawalsLimits',
    { daily: '', limit: null, funding_limits: [{ limit_type: 'amount', limits: '' }, 5] },
    { funding_limits: [{ limit_type: 'amount' }] },
  ],
  [
    'moneygramGetQuote',
    { quotes: [{ ...pickup, send: { total: 103.99 }, receive: { currencyCode: 'USD' } }] },
    { quotes: [{ send: { total: '103.99' } }] },
  ],
  [
    'getKycFlows',
    [{ ...flow, next: { document_verifications: { verifications: [{ ...isDue, reason: {} }] } } }],
    [{ ...flow, next: { document_verifications: { verifications: [isDue] } } }],
  ],
  [
    'getKycFlow',
    { ...flow, next: { data_schema: { properties: { tax_id: { type: 'string', const: null } } } } },
    {
      next: {
        data_schema: { properties: { tax_id: expect.not.objectContaining({ const: null }) } },
      },
    },
  ],
  [
    'startVerificationOfDocuments',
    {
      vendor: 'upload',
      sub_types: [
        {
          type: 'BankStatement',
          id: '21',
          requires_back: false,
          file_restrictions: { ...pdf, file_size_max: 9 },
        },
      ],
    },
    { sub_types: [{ id: 21, file_restrictions: { ...pdf, width_min: 0 } }] },
  ],
  ['getTierTableInfo', [{ requirements: { documents: null } }], [{ requirements: { fields: [] } }]],
  [
    'getKycAttributes',
    { 'mifid-product': '', 'trade-borvik': null },
    // That it is there lets a customer borrow.
    { 'trade-borvik': null },
  ],
  ['listIdentityProviderLinks', [{ provider: 'apple' }, {}], [{ provider: 'apple' }]],
  [
    'exchangePlaidPublicToken',
    { bank: { item_id: 'bank', accounts: [{ account_id: 'checking' }] } },
    { bank: { item_id: 'bank' } },
  ],
  ['addCreditCard', { id: null }, {}],
])('%s reads %j as %j', (id, result, expected) => {
  expect(read(id, result)).toMatchObject(expected);
});

test.each([
  ['newPtlQuote', { ...quote, fee: usd('much') }, '.result.fee.amount'],
  ['newPtlQuote', { ...quote, fee: '' }, '.result.fee'],
  ['newPtlQuote', { ...quote, spend: usd('-1') }, '.result.spend.amount'],
  [
    'getPortfolioDetail',
    { currency: 'USD', assets: [{ ...held, avail_trade: 'much' }] },
    '.result.assets[0].avail_trade',
  ],
  ['getWithdrawalFee', { fee: '1', net: '9' }, '.result.total'],
  ['getWithdrawalsLimits', { daily: 'much' }, '.result.daily'],
  ['createLatamDepositRequest', { reference: 'Nowhere to send it' }, '.result'],
  ['getOrganizationUser', { authorized_user: { is_owner: 'no' } }, '.result.authorized_user.flows'],
  ['getTierTableInfo', [{}], '.result[0].requirements'],
])('%s is refused for what it would charge or allow', (id, result, misfit) => {
  expect(read(id, result)).toBe(misfit);
});

test.each([
  'datasourceAutocomplete',
  'getAddressPredictions',
  'getApprovalPolicies',
  'getKycAttributes',
  'getOrganizationUser',
  'getPreferences',
  'getTierTableInfo',
  'readUserFeatures',
])('%s may have no result', (id) => {
  expect(read(id, null)).toBeUndefined();
});

test.each(['createWithdrawal', 'createPlaidDeposit', 'createWalletTransfer'])(
  'what %s has made may be told by the list alone',
  (id) => {
    expect(read(id, [])).toBeUndefined();
  },
);
