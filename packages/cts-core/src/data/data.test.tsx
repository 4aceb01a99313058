import { decodeQuery, setZwebRequestConfig } from '@frontend/zweb-request';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import {
  data,
  flows,
  useAssetPairRestrictedCheck,
  useGetBulkQuote,
  useStatusPtlQuoteV2,
  useUserRegion,
} from '..';

const side = { minimum_tradable_amount: '1', maximum: '9.999', precision: 2 };
const dollar = { amount: '1', asset: 'USD' };
const RESULTS: Record<string, unknown> = {
  '/trades/ptl/assets/list': [
    {
      name: 'BTC',
      status: 'tradable',
      decimals: 2,
      disabled_against: ['EUR'],
      conditional_overrides: [{ other_asset_class: ['tokenized_asset'], status: 'disabled' }],
    },
  ],
  '/portfolio/detail': {
    currency: 'USD',
    assets: [
      { asset: 'BTC', cash_balance: '2', avail_trade: '1.239', cash_value: '10' },
      { asset: 'BTC', class: 'equity', cash_balance: '7', cash_value: '70' },
    ],
  },
  '/instant/quote/limits': { spendLimits: side, receiveLimits: side },
  '/instant/quote/Q1': { status: 'OrderComplete' },
  '/instant/quote/bulk': {
    quote_id: 'Q2',
    spends: [{ asset: 'BTC', amount: '0.0001', value: '2' }],
    receive: dollar,
    fee: dollar,
  },
  '/scheduled-actions/limits': { used_actions: '10', max_active_actions_per_user: '9' },
  '/account/profile': {
    country: 'CA',
    province: { name: 'Ontario' },
    created_time: 1,
    tier: 3,
    tier_bucket: 'intermediate',
  },
  '/markets/assets': [
    { asset: 'WBTC', name: 'Wrapped Bitcoin' },
    { asset: 'BTCX', name: 'Gone', status: 'disabled' },
    { asset: 'BTC', name: 'Bitcoin' },
    { asset: 'BTC', name: 'Bitcoin Fund', asset_class: 'equity' },
  ].map((asset) => ({ decimals: 8, display_decimals: 5, ...asset })),
};

let requests: { route: string; query: unknown; initiator: string | null }[];

beforeEach(() => {
  requests = [];
  setZwebRequestConfig({ domain: 'http://backend', getCsrfAuthToken: () => 'csrf' });
  globalThis.fetch = async (input, init) => {
    const { pathname, search } = new URL(String(input));
    const route = pathname.replace('/api/internal', '');
    const initiator = new Headers(init?.headers).get('x-initiated-through');
    requests.push({ route, query: decodeQuery(search.slice(1)), initiator });
    const errors = route.endsWith('Q1') ? [{ type: 'Receipt not sent' }] : [];
    return Response.json({ result: RESULTS[route], errors });
  };
});

function render<Result>(hook: () => Result) {
  const client = new QueryClient();
  return renderHook(hook, {
    wrapper: ({ children }) => (
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    ),
  }).result;
}

async function expectData(hook: () => { data: unknown }, expected: unknown) {
  const result = render(hook);
  await waitFor(() => expect(result.current.data).toEqual(expected));
}

const BTC = { asset: 'BTC', asset_class: 'currency' };
const USD = { asset: 'USD', class: 'currency' };

test('a balance is what may be traded, cut on request, and apart from its namesake', () =>
  expectData(
    () =>
      data.getPortfolioDetail.useGetPortfolioDetail({
        params: { query: { quote: USD } },
        options: { trimAccountBalances: true, select: (balances) => balances.get(BTC)?.amount },
      }),
    '1.23',
  ));

test('bounds are asked for once, with the balance, and only for a complete request', async () => {
  const { useGetPtlQuoteBounds } = data.getPtlQuoteBounds;
  const trade = { receive_asset: USD, display_asset: USD, funding_type: 'balance' };
  for (const spend_asset of [undefined, { asset: 'BTC', class: 'equity' }]) {
    render(() => useGetPtlQuoteBounds({ params: { query: { ...trade, spend_asset } } }));
  }
  const query = { ...trade, spend_asset: { asset: 'BTC', class: 'currency' } };
  await expectData(
    () => useGetPtlQuoteBounds({ params: { query } }),
    expect.objectContaining({ min: '1', max: '9.99' }),
  );
  expect(requests.filter(({ route }) => route.endsWith('limits'))).toMatchObject([
    {
      query: { user_balance: '1.239', preferred_asset_name: 'new' },
      initiator: '@frontend/cts-core',
    },
  ]);
});

test('without the portfolio, the bounds are not those of a small balance', async () => {
  jest.replaceProperty(RESULTS, '/portfolio/detail', undefined);
  const JPY = { asset: 'JPY', class: 'currency' };
  const query = {
    spend_asset: JPY,
    receive_asset: USD,
    display_asset: JPY,
    funding_type: 'balance',
  };
  render(() => data.getPtlQuoteBounds.useGetPtlQuoteBounds({ params: { query } }));
  const asked = () => requests.find(({ route }) => route.endsWith('limits'))?.query;
  await waitFor(() => expect(asked()).toBeDefined(), { timeout: 20_000 });
  expect(Number((asked() as { user_balance: string }).user_balance)).toBeGreaterThan(1e10);
});

test('a status that comes with an error beside it still counts', () =>
  expectData(() => useStatusPtlQuoteV2({ params: { path: { quoteId: 'Q1' } } }), {
    status: 'OrderComplete',
  }));

test('a bulk quote is asked for only with both sides, and anew after a reset', async () => {
  const quoteFor = (receive_asset?: string) =>
    render(() =>
      useGetBulkQuote({ params: { payload: { spend_assets: [{ asset: 'BTC' }], receive_asset } } }),
    );
  expect(quoteFor().current.isValid).toBe(false);
  const quote = quoteFor('USD');
  await waitFor(() => expect(quote.current.data).toMatchObject({ quote_id: 'Q2' }));
  await act(() => quote.current.reset());
  expect(requests.map(({ initiator }) => initiator)).toEqual(Array(2).fill('@frontend/cts-core'));
});

test('the limit of scheduled orders is compared in numbers, once it has loaded', async () => {
  const limits = render(flows.scheduled.useScheduledActionLimitDetails);
  expect(limits.current.data.isOverScheduledOrderLimit).toBe(false);
  await waitFor(() => expect(limits.current.data.isOverScheduledOrderLimit).toBe(true));
});

test('a pair is restricted by name, or by the class of the other asset', async () => {
  expect(render(() => useAssetPairRestrictedCheck(BTC, undefined)).current.data).toBeUndefined();
  const result = render(() => [
    useAssetPairRestrictedCheck(BTC, { asset: 'EUR', asset_class: 'currency' }).data,
    useAssetPairRestrictedCheck(BTC, { asset: 'USD', asset_class: 'currency' }).data,
    useAssetPairRestrictedCheck(BTC, { asset: 'AAPLx', asset_class: 'tokenized_asset' }).data,
  ]);
  await waitFor(() => expect(result.current).toEqual([true, false, true]));
  expect(requests).toMatchObject([{ initiator: '@frontend/asset-catalog-search' }]);
});

test('a province outside the United States is no state', () =>
  expectData(useUserRegion, { country: 'CA', stateName: undefined }));
