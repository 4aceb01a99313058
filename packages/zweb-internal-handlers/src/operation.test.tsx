/*
 * Checks bound operations from the outside: calls, cache keys and hooks run against a mocked
 * `fetch`, and the tests mostly read back the URL, headers and body of the last request. Before
 * each test the mock is reset to answer `{ result: 'answer' }` and the config gets a CSRF token; a
 * test that needs another answer or an account sets it itself before it calls.
 */
import { setZwebRequestConfig } from '@frontend/zweb-request';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import {
  approveDevice,
  bindOperation,
  bindQuery,
  cancelOrder,
  createWalletTransfer,
  type GeneratedQueryOptions,
  getPortfolioDetail,
  getReferralPlan,
  getReferralPlanCacheKeys,
  getV1ConsumerDexAuth,
  kycBffOperations,
  logout,
  operationKeyPrefix,
  query,
  selectResult,
  sessionActivity,
} from './index';

/**
 * A query made for these tests. Because `account_id` is among its names, `useReadThings` is the
 * variant of the hook that fills in the current account.
 */
const { readThings, useReadThings, createReadThingsQueryOptions } = query('readThings', {
  module: 'things',
  method: 'GET',
  route: '/things',
  query: ['account_id', 'preferred_asset_name'],
  select: selectResult<string>,
});

const fetchMock = jest.fn();

beforeEach(() => {
  // An implementation instead of one fixed value: the body of a `Response` can be read only once,
  // so each call needs a new one.
  fetchMock.mockReset().mockImplementation(async () => Response.json({ result: 'answer' }));
  global.fetch = fetchMock;
  setZwebRequestConfig({ domain: 'https://api.test', getCsrfAuthToken: () => 'token' });
});

/**
 * Cuts off the domain and the common base path, so that expected URLs begin at the route. Throws
 * if nothing has been fetched since the mock was reset.
 */
function lastCall() {
  const [url, { method, headers, body }] = fetchMock.mock.lastCall;
  return { url: String(url).replace('https://api.test/api/internal', ''), method, headers, body };
}

// The columns are the build, the environment header it sends by itself, the header sent when the
// caller sets one too, and how a key without a query ends. The `fixed` build is the one that
// overrules the caller.
test.each([
  ['preview', 'preview', 'own', []],
  ['stable', 'stable', 'own', []],
  ['fixed', 'stable', 'stable', []],
  ['early', undefined, 'own', [undefined]],
  ['legacy', undefined, 'own', [undefined]],
] as const)(
  'the %s build sends its environment and ends its keys',
  async (build, standard, own, ending) => {
    const things = bindQuery(readThings.declaration, build);
    await things.readThings();
    expect(lastCall().headers['x-handler-environment']).toBe(standard);
    await things.readThings({ options: { headers: { 'x-handler-environment': 'own' } } });
    expect(lastCall().headers['x-handler-environment']).toBe(own);

    expect(things.readThingsCacheKeys()).toEqual(['GET', 'things', ...ending]);
    // Two elements, or three in the builds that keep an `undefined` in the place of a query that
    // wasn't given.
    expect(things.readThingsCacheKeys()).toHaveLength(2 + ending.length);
    expect(things.readThingsCacheKeys({ query: {} })).toEqual(['GET', 'things', {}]);
    expect(operationKeyPrefix(things.readThingsCacheKeys({ query: {} }))).toEqual([
      'GET',
      'things',
    ]);
  },
);

test('payloads are sent as JSON and tell cache entries apart', async () => {
  const payload = { token: 'abc' };
  await approveDevice({ payload });
  expect(lastCall()).toMatchObject({ method: 'POST', body: '{"token":"abc"}' });
  expect(lastCall().headers['Content-Type']).toBe('application/json');

  const keysOf = (build: 'early' | 'stable') =>
    bindOperation(approveDevice.declaration, build).approveDeviceCacheKeys({ payload });
  // The `early` build holds the place of the missing query, so the payload is the fifth element;
  // in `stable` it moves up to the fourth.
  expect(keysOf('early')).toEqual(['POST', 'devices', 'approved', undefined, payload]);
  expect(keysOf('stable')).toEqual(['POST', 'devices', 'approved', payload]);
});

test('a CSRF context holds unless the caller names another', async () => {
  const result = { sessionLastExtended: 1, sessionExpirationTime: 2 };
  fetchMock.mockImplementation(async () => Response.json({ result }));
  await sessionActivity();
  expect(lastCall().headers['x-csrf-context']).toBe('SESSIONEXTEND');
  // No payload was given, so no content type may be announced.
  expect(lastCall().headers['Content-Type']).toBeUndefined();
  await sessionActivity({ config: { csrf: { contextId: 'OTHER' } } });
  expect(lastCall().headers['x-csrf-context']).toBe('OTHER');
});

test('an answer that lacks a figure is an error, which tells the place and nothing of the body', async () => {
  // The asset has a `cash_value` but lacks `cash_balance`, which the error has to name with its
  // full path.
  const result = { currency: 'USD', assets: [{ asset: 'BTC', cash_value: '56000' }] };
  fetchMock.mockImplementation(async () => Response.json({ result }));
  // Turns the rejection into a value, so that several things can be checked on it. Had the call
  // succeeded, its answer would fail the next check.
  const error = await getPortfolioDetail().catch((failure) => failure);
  expect(error).toMatchObject({ name: 'ZwebRequestError', reason: 'malformed' });
  expect(error.message).toContain('getPortfolioDetail.result.assets[0].cash_balance');
  expect(error.message + JSON.stringify(error)).not.toMatch(/BTC|56000/);
});

test('a change has been made where its answer has no body', async () => {
  fetchMock.mockImplementation(async () => new Response(null, { status: 204 }));
  const changes = [
    cancelOrder({ path: { id: 'O1' } }),
    createWalletTransfer({ payload: {} as never }),
  ];
  expect((await Promise.all(changes)).map(selectResult)).toEqual([undefined, undefined]);
});

test("a request's own headers win over the option headers", async () => {
  // The same header is given in both places, so the one that arrives tells which was applied last.
  await logout({ headers: { 'x-from': 'request' }, options: { headers: { 'x-from': 'option' } } });
  expect(lastCall().headers['x-from']).toBe('request');
});

test('neither method nor base path can be replaced', async () => {
  await readThings({ options: { method: 'DELETE' }, config: { basePath: '/elsewhere' } });
  expect(lastCall()).toMatchObject({ url: '/things', method: 'GET' });
});

test('path values stay within their place in the route', async () => {
  // Only the request matters here: the answer is no plan.
  await getReferralPlan({ path: { code: '../session?a=b' } }).catch(() => undefined);
  // The slash, the question mark and the equals sign are encoded, so the value remains a single
  // segment and can't start a query.
  expect(lastCall().url).toBe('/referrals/plans/..%2Fsession%3Fa%3Db');
  // Encoding leaves dots as they are, and URL parsing would resolve `.` and `..` as steps in the
  // path; an empty value would leave a gap in the route.
  for (const code of ['', '.', '..']) {
    await expect(getReferralPlan({ path: { code } })).rejects.toThrow('cannot stand for code');
  }
  // The one request is that of the encoded code: the three refused values failed before anything
  // was sent.
  expect(fetchMock).toHaveBeenCalledTimes(1);
  expect(getReferralPlanCacheKeys({ path: { code: 'A' } })).toEqual([
    ...getReferralPlanCacheKeys(),
    'A',
  ]);
});

test('bodies of the newer format are unwrapped', async () => {
  fetchMock.mockResolvedValue(Response.json({ data: { points: [] } }));
  expect((await getV1ConsumerDexAuth()).data).toEqual({ points: [] });
});

test('the older client sends only what an operation declares', async () => {
  // The same request goes to three operations: the first drops both query and payload, the second
  // keeps the query, the third keeps the payload.
  const stray = { query: { a: 1 }, payload: { b: 2 }, options: {} };
  await kycBffOperations.getV0KycBffEcho(stray);
  expect(lastCall()).toMatchObject({ url: '/v0/kyc/bff/echo', body: undefined });
  await kycBffOperations.getV0KycBffGetFlow(stray);
  expect(lastCall()).toMatchObject({ url: '/v0/kyc/bff/getFlow?a=1', body: undefined });
  await kycBffOperations.postV0KycBffVersion(stray);
  expect(lastCall()).toMatchObject({ url: '/v0/kyc/bff/version', body: '{"b":2}' });

  // The method and four route segments make 5, as this operation takes no query. The next one
  // takes a query, and its place is held even when none is given, hence 6.
  expect(kycBffOperations.getV0KycBffEchoCacheKeys(stray)).toHaveLength(5);
  expect(kycBffOperations.getV0KycBffGetFlowCacheKeys()).toHaveLength(6);
  expect(kycBffOperations.postV0KycBffVersionCacheKeys(stray).at(-1)).toBe(stray.payload);
});

test('every attempt of a query carries the number of failed ones', async () => {
  // Only the first attempt fails; the retry gets the default answer.
  fetchMock.mockImplementationOnce(async () => Response.json({}, { status: 500 }));
  const client = new QueryClient({ defaultOptions: { queries: { retry: 1, retryDelay: 0 } } });
  const options = createReadThingsQueryOptions() as GeneratedQueryOptions<object, string>;
  await client.fetchQuery(options);
  const attempts = fetchMock.mock.calls.map(([, { headers }]) => headers['x-retry-attempt']);
  // The first attempt has no failures behind it and goes without the header; the second carries
  // '1'.
  expect(attempts).toEqual([undefined, '1']);
});

test('each account has cache entries of its own', async () => {
  setZwebRequestConfig({ domain: 'https://api.test', meta: { account_id: 'first' } });
  const client = new QueryClient();
  const { result } = renderHook(() => useReadThings(), {
    wrapper: ({ children }) => (
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    ),
  });
  await waitFor(() => expect(result.current.data).toBe('answer'));
  act(() => setZwebRequestConfig({ domain: 'https://api.test', meta: { account_id: 'second' } }));
  // The new account has a new key with nothing in it yet, so the first account's answer must not
  // show under the second.
  expect(result.current.data).toBeUndefined();
  await waitFor(() => expect(result.current.data).toBe('answer'));

  const keys = client
    .getQueryCache()
    .getAll()
    .map(({ queryKey }) => queryKey.at(-1));
  // Both entries remain in the cache, told apart by the query that ends their keys.
  expect(keys).toEqual([{ account_id: 'first' }, { account_id: 'second' }]);
  expect(lastCall().url).toBe('/things?account_id=second');
});
