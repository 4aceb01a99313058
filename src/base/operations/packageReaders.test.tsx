/*
 * Checks hooks and helpers of several packages against a mocked fetch, looking at what they
 * request, what they leave in the query cache and what they return. Each test sets the answer
 * first, then renders a hook or calls a helper, and waits for the outcome. The mock and the query
 * client are made anew before each test, so neither calls nor cached data pass from one to the
 * next.
 */
import { useRemoveTwoFactorConfiguration } from '@frontend/accounts-sdk';
import { useGetSingleAssetInfo, useGetSingleAssetRate } from '@frontend/earn-sdk';
import {
  DISPLAY_CURRENCY_PREFERENCE_KEY,
  DISPLAY_LANGUAGE_PREFERENCE_KEY,
  useAssetRate,
  useCheckDeviceTrustOnDemand,
  useUserPreference,
} from '@frontend/funding-sdk';
import {
  getKycFlowsCacheKeys,
  invalidateAllKycFlowsCaches,
  silentlyFetchKycFlows,
  useIsNDVOnlyWithdrawalLimit,
} from '@frontend/kyc-flows';
import { setZwebRequestConfig } from '@frontend/zweb-request';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';

const fetchMock = jest.fn();
let queryClient: QueryClient;

/**
 * Builds a new response for each call, because the body of a response can be read only once.
 */
const answerWith = (result: unknown) =>
  fetchMock.mockImplementation(async () => Response.json({ result }));
const refuseWith = (type: string, status = 400) =>
  fetchMock.mockImplementation(async () => Response.json({ errors: [{ type }] }, { status }));

const render = <Result,>(useHook: () => Result) =>
  renderHook(useHook, {
    wrapper: ({ children }) => (
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    ),
  }).result;

/**
 * One flag for each entry, in the order in which the entries came into the cache; the length thus
 * also tells how many there are.
 */
const staleness = () =>
  queryClient
    .getQueryCache()
    .getAll()
    .map(({ state }) => state.isInvalidated);

beforeEach(() => {
  global.fetch = fetchMock.mockReset();
  setZwebRequestConfig({ domain: 'https://api.test', getCsrfAuthToken: () => 'token' });
  // These are defaults, which a query's own options override. The endless cache time keeps entries
  // that no hook is using, so that the tests can still inspect them.
  queryClient = new QueryClient({
    defaultOptions: {
      queries: { retry: false, retryDelay: 0, gcTime: Number.POSITIVE_INFINITY },
      mutations: { gcTime: 0 },
    },
  });
});

test('even a failed removal of a second factor refreshes the list, and nothing below it', async () => {
  const list = ['GET', 'account', 'settings', 'mfa'];
  // The second and third key both begin with the list's key, so invalidating by prefix would mark
  // all three. Only an exact match gives the expected true, false, false.
  for (const key of [list, [...list, undefined], [...list, 'main']])
    queryClient.setQueryData(key, {});
  refuseWith('Invalid token');
  const onError = jest.fn();
  const removal = render(() => useRemoveTwoFactorConfiguration({ onError }));
  act(() => removal.current.mutate({ id: 'key-1', stepUpToken: 'proof' }));
  await waitFor(() => expect(removal.current.isError).toBe(true));

  expect(fetchMock.mock.lastCall).toMatchObject([
    'https://api.test/api/internal/account/settings/mfa/key-1',
    { method: 'DELETE', body: '{"step_up":"proof"}' },
  ]);
  expect(onError).toHaveBeenCalledTimes(1);
  expect(staleness()).toEqual([true, false, false]);
});

test('a silent fetch replaces the flows, keeps them on a failure and leaves nothing behind', async () => {
  const flow = { name: 'a', title: 'A', type: 'onboarding', modality: 'blocking', status: 'open' };
  const flows = { data: { result: [flow] } };
  answerWith(flows.data.result);
  await silentlyFetchKycFlows({ queryClient });
  expect(queryClient.getQueryData(getKycFlowsCacheKeys())).toMatchObject(flows);

  refuseWith('Unavailable', 503);
  await silentlyFetchKycFlows({ queryClient });
  // The failed fetch must leave the earlier flows in place and record no error on the entry.
  expect(queryClient.getQueryState(getKycFlowsCacheKeys())).toMatchObject({
    data: flows,
    error: null,
  });
  // A single flag means that the two fetches left no second entry in the cache.
  expect(staleness()).toEqual([true]);

  queryClient.setQueryData(getKycFlowsCacheKeys({ query: { include_completed: true } }), flows);
  // Reaches the entry with a query in its key as well as the plain one.
  await invalidateAllKycFlowsCaches(queryClient);
  expect(staleness()).toEqual([true, true]);
});

// The second profile contains the wanted tag as the beginning of a longer one, so a plain text
// search would wrongly find it.
test.each([
  [{ access: { user_kyc: 'trade-equities ndv-limit-withdrawal' } }, true],
  [{ access: { user_kyc: 'ndv-limit-withdrawal-lifted' } }, false],
  [{}, false],
])('the withdrawal limit goes by whole tags: %j', async (profile, isLimited) => {
  answerWith({ created_time: 1, tier: 3, tier_bucket: 'intermediate', ...profile });
  const limit = render(useIsNDVOnlyWithdrawalLimit);
  // Waiting for the fetches to end matters where false is expected: the hook could give false
  // before the answer has arrived.
  await waitFor(() => expect([queryClient.isFetching(), limit.current]).toEqual([0, isLimited]));
});

test('a failed check of the device is not answered from the earlier one', async () => {
  answerWith(true);
  const trust = render(useCheckDeviceTrustOnDemand);
  await act(() => expect(trust.current.checkDeviceTrustAsync()).resolves.toBe(true));
  expect(fetchMock).toHaveBeenCalledTimes(1);
  refuseWith('Unavailable', 503);
  // With the first answer reused, this would resolve to true without a request.
  await act(() => expect(trust.current.checkDeviceTrustAsync()).rejects.toThrow());
});

test('the display preferences share one request, and an invalid one counts as absent', async () => {
  answerWith({
    [DISPLAY_CURRENCY_PREFERENCE_KEY]: { value: 'EUR', is_valid: false },
    [DISPLAY_LANGUAGE_PREFERENCE_KEY]: { value: 'de', is_valid: true },
  });
  const values = render(() => [
    useUserPreference(DISPLAY_CURRENCY_PREFERENCE_KEY).data,
    useUserPreference(DISPLAY_LANGUAGE_PREFERENCE_KEY).data,
  ]);
  // The currency comes back as "EUR" but marked invalid, so the hook gives nothing for it.
  await waitFor(() => expect(values.current).toEqual([undefined, 'de']));
  expect(fetchMock).toHaveBeenCalledTimes(1);
});

// "Busy" is asked for once and then three times more, despite the client's default of no retries;
// "No data" is final at once. The status is 200 in both cases, so the failure is known from the
// errors in the body.
test.each([
  ['No data', 1],
  ['Busy', 4],
])('a rate that fails with "%s" is asked for %i times', async (type, attempts) => {
  refuseWith(type, 200);
  const rate = render(() => useAssetRate({ base: 'BTC', quote: 'USD' }).isError);
  await waitFor(() => expect(rate.current).toBe(true));
  expect(fetchMock).toHaveBeenCalledTimes(attempts);
});

/**
 * Boils each hook down to one value: the error's message, else the error itself, else the name of
 * the asset it found.
 */
const useOutcomes = (asset: string) =>
  [useGetSingleAssetInfo({ asset }), useGetSingleAssetRate({ asset, quoteAsset: 'USD' })].map(
    ({ data, error }) => error?.message ?? error ?? data?.asset,
  );

test("another asset's information or rate is never taken for the one that was asked for", async () => {
  // One record with the fields of both an asset and a rate, so the same answer serves both
  // requests. It is also what the requests for "BTC" get, and there it has to end in an error.
  answerWith([
    { asset: 'ETH', decimals: 8, display_decimals: 5, base: 'ETH', quote: 'USD', rate: '3500' },
  ]);
  const outcomes = render(() => [...useOutcomes('ETH'), ...useOutcomes('BTC')]);
  await waitFor(() =>
    expect(outcomes.current).toEqual([
      'ETH',
      'ETH',
      'Asset info not found',
      'Asset rates not found',
    ]),
  );
});
