import { setZwebRequestConfig } from '@frontend/zweb-request';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import * as venue from '.';

const fetchMock = jest.fn(async (_url: unknown, _init?: RequestInit) => Response.json({}));

beforeEach(() => {
  globalThis.fetch = fetchMock;
  fetchMock.mockClear();
  setZwebRequestConfig({ domain: 'https://api.test' });
});

const lastCall = () => {
  const [url, { method, body } = {}] = fetchMock.mock.lastCall ?? [];
  return [method, String(url).replace(/^https?:\/\/[^/]+/, ''), body];
};

test.each<[string, () => Promise<unknown>, [string, string, unknown]]>([
  [
    'a document has a route of its own',
    () =>
      venue.signFuturesTermsAndConditions({ documentName: 'ztq_terms_and_conditions', body: {} }),
    ['POST', '/derivatives/api/v4/terms-and-conditions/ztq_terms_and_conditions', '{}'],
  ],
  [
    'a setting is sent in the query',
    () => venue.setFuturesPnLCurrencyPreference({ query: { symbol: 'PF_XBTUSD' } }),
    ['PUT', '/derivatives/api/v4/pnl-preferences?symbol=PF_XBTUSD', undefined],
  ],
  [
    'no value in a path leads to another route',
    () => venue.cancelUserRfq({ rfqUid: 'a/../b' }),
    ['DELETE', '/derivatives/api/v4/rfqs/open-rfqs/a%2F..%2Fb', undefined],
  ],
  [
    'a body may be missing',
    () => venue.migrateFuturesTradingPlatform(),
    ['POST', '/api/auth/v1/migrate-platform', undefined],
  ],
])('%s', async (_what, call, sent) => {
  await call();
  expect(lastCall()).toEqual(sent);
});

test('keys that belong together begin alike', () => {
  const { getRfqsCacheKeys, getOpenRfqsCacheKeys, getOpenRfqCacheKeys } = venue;
  const rfqs = getRfqsCacheKeys();
  for (const key of [getOpenRfqsCacheKeys(), getOpenRfqCacheKeys('uid')]) {
    expect(key.slice(0, rfqs.length)).toEqual(rfqs);
  }
  expect(venue.getSetFuturesPnLCurrencyPreferenceCacheKeys()).toEqual(
    venue.getFuturesPnLCurrencyPreferencesCacheKeys(),
  );
  expect(venue.getFuturesPayoutsCacheKeys()).toEqual(venue.getFuturesPayoutsCacheKeys({}));
  expect(venue.getFuturesPayoutsCacheKeys({ from: '1' }).at(-1)).toEqual({
    market: null,
    from: '1',
    to: null,
  });
  const candles = { tick_type: 'trade', symbol: 'PF_XBTUSD', resolution: '1h' };
  expect(venue.getFuturesMarketCandlesCacheKeys(candles)).toEqual([
    ...['GET', 'futures', 'api', 'charts', 'v1', 'trade', 'PF_XBTUSD', '1h', undefined],
  ]);
});

test('a refusal is an error with the text of the service, and misfitting figures are one too', async () => {
  fetchMock.mockResolvedValueOnce(Response.json({ error: 'Insufficient funds' }, { status: 400 }));
  await expect(venue.getFuturesTickers()).rejects.toMatchObject({
    message: 'Insufficient funds',
    code: 400,
  });
  fetchMock.mockResolvedValueOnce(Response.json({ flexAccount: { portfolioValue: null } }));
  await expect(venue.getFuturesBalances()).rejects.toThrow('flexAccount.portfolioValue');
  await expect(venue.getFuturesBalances({ options: { enabled: false } })).rejects.toThrow(
    'Session:No session',
  );
});

const POSITION = { instrument: 'PF_XBTUSD', type: 'buy', size: 1, entryPrice: 100, margin: 20 };

test.each<[string, () => Promise<{ data: unknown }>, object, unknown]>([
  [
    'figures come as text, and what can’t be read costs only itself',
    () => venue.getFuturesOpenPositions(),
    { openPositions: [{ ...POSITION, size: '1', pnl: 'much' }, { type: 'buy' }] },
    { openPositions: [POSITION] },
  ],
  ['no list of positions says that there are none', () => venue.getFuturesOpenPositions(), {}, {}],
  [
    'a book may have one side',
    () => venue.getFuturesOrderBook({ path: { symbol: 'PF_XBTUSD' } }),
    { asks: [['101', '2'], [102]], bids: null },
    { asks: [[101, 2]] },
  ],
  [
    'a contract needs no levels, step or fees',
    () => venue.getFuturesInstruments(),
    { instruments: [{ symbol: 'PF_XBTUSD', base: 'BTC', type: 'new', marginLevels: '' }] },
    { instruments: [{ symbol: 'PF_XBTUSD', base: 'BTC', type: 'new' }] },
  ],
])('%s', async (_what, call, answer, read) => {
  fetchMock.mockResolvedValueOnce(Response.json(answer));
  expect((await call()).data).toEqual(read);
});

test('the offers are read anew also after one could not be placed', async () => {
  const client = new QueryClient({ defaultOptions: { mutations: { retry: false } } });
  const invalidate = jest.spyOn(client, 'invalidateQueries');
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  fetchMock.mockResolvedValueOnce(Response.json({ error: 'Closed' }, { status: 400 }));
  const { result } = renderHook(() => venue.usePlaceOffer(), { wrapper });
  act(() => result.current.mutate({ rfqUid: 'uid', body: {} }));
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(invalidate).toHaveBeenCalledWith({ queryKey: venue.getOpenOffersCacheKeys() });
});
