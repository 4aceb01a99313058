import {
  assetListParam,
  createAppSharedReducer,
  queryRequestParam,
  setAppLocale,
  setNumberFormatSetting,
  setQuote,
} from '@frontend/app-core';
import { configureStore } from '@reduxjs/toolkit';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import {
  apiDefinitions,
  FormattingSettingsProvider,
  type MarketCache,
  QUOTE_ASSET,
  useAssetForFormatting,
  useAssetFormatter,
  useDateTimeFormatter,
  useFCMContractForFormatting,
  useFormattedAsset,
  useFormattedInteger,
  useFormattedMarket,
  useFormattedPercent,
  usePairs,
  usePtlAssetForFormatting,
  usePtlAssetFormatter,
} from '..';
import { getAssetInfoCacheKeys, getPtlAssetsCacheKeys } from '../operations';

const answer = (result: unknown) => ({ data: { result, errors: [] } });

function createApp(markets?: MarketCache) {
  const store = configureStore({
    reducer: { appShared: createAppSharedReducer() },
  });
  const queryClient = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  queryClient.setQueryData(
    getAssetInfoCacheKeys({ query: assetListParam }),
    answer([{ asset: 'BTC', decimals: 8, display_decimals: 4 }]),
  );
  queryClient.setQueryData(
    getPtlAssetsCacheKeys({ query: queryRequestParam }),
    answer([{ name: 'BTC', decimals: 6 }]),
  );
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queryClient}>
      <Provider store={store}>
        <FormattingSettingsProvider markets={markets}>{children}</FormattingSettingsProvider>
      </Provider>
    </QueryClientProvider>
  );
  return { store, queryClient, wrapper };
}

const plain = (text: string) => text.replace(/[\u00a0\u202f]/g, ' ');

test('every text follows the settings of the customer', () => {
  const { store, wrapper } = createApp();
  const { result } = renderHook(
    () => [
      useAssetFormatter(QUOTE_ASSET)('1234.5'),
      useFormattedPercent(0.125),
      useFormattedInteger(5_000_000, { notation: 'compact' }),
      useDateTimeFormatter('medium', 'date', { utc: true, year: false })(new Date(0)),
    ],
    { wrapper },
  );
  expect(result.current.map(plain)).toEqual(['$1,234.50', '12.5%', '5M', 'Jan 1']);

  act(() => store.dispatch(setQuote('EUR')));
  act(() => store.dispatch(setAppLocale('de-DE')));
  expect(result.current.map(plain)).toEqual(['1.234,50 €', '12,5 %', '5 Mio.', '1. Jan.']);

  act(() => store.dispatch(setNumberFormatSetting('en-US')));
  expect(result.current.map(plain)).toEqual(['€1,234.50', '12.5%', '5 Mio.', '1. Jan.']);
  act(() => store.dispatch(setNumberFormatSetting('of an older version')));
  expect(result.current.map(plain)[0]).toBe('1.234,50 €');
});

test('a formatter stays the same while its options are equal', () => {
  const { wrapper } = createApp();
  const { result, rerender } = renderHook(
    ({ sign }: { sign: 'always' | 'never' }) =>
      useAssetFormatter({ asset: 'BTC', asset_class: 'currency' }, { sign }),
    { wrapper, initialProps: { sign: 'always' } },
  );
  const first = result.current;
  expect(plain(first('1.123456'))).toBe('+1.1235 BTC');
  rerender({ sign: 'always' });
  expect(result.current).toBe(first);
  rerender({ sign: 'never' });
  expect(plain(result.current(-1))).toBe('1.00 BTC');
});

test('the mask and the language of the caller, and assets of other classes', () => {
  const { wrapper } = createApp();
  const german = { notation: 'compact', language: 'de', obscureMask: '**' } as const;
  const { result } = renderHook(
    () => ({
      asset: useAssetFormatter('BTC', german)(5_000_000),
      ptl: usePtlAssetFormatter('BTC', german)(5_000_000),
      masked: useFormattedAsset(5, 'USD', { obscure: true }),
      maskedByCaller: useFormattedAsset(5, 'USD', { obscure: true, obscureMask: '**' }),
      missing: useFormattedAsset(undefined, 'USD', { obscure: true }),
      equity: useAssetForFormatting({ asset: 'BTC', asset_class: 'equity' }),
      ptlEquity: usePtlAssetForFormatting({ asset: 'BTC', asset_class: 'equity' }),
      ptlBundle: usePtlAssetForFormatting({ asset: 'BTC', asset_class: 'bundle' })?.decimals,
    }),
    { wrapper },
  );
  expect(result.current).toEqual({
    asset: '5\u00a0Mio.\u00a0BTC',
    ptl: '5M\u00a0BTC',
    masked: '$••••',
    maskedByCaller: '$**',
    missing: '–',
    equity: undefined,
    ptlEquity: undefined,
    ptlBundle: 6,
  });
});

test('prices have the places of their pair, else those of the forex market', () => {
  const asked: string[] = [];
  const { queryClient, wrapper } = createApp({
    getMarket: (_assetClass, symbol) => markets[symbol],
    getMarket$: (assetClass, symbol) => {
      asked.push(`${assetClass} ${symbol}`);
      return { subscribe: () => ({ unsubscribe: () => {} }) };
    },
  });
  const markets: Record<string, { quote_asset_name: string; display_decimals: number }> = {
    'EUR/JPY': { quote_asset_name: 'JPY', display_decimals: 3 },
  };
  const { result } = renderHook(
    () => ({
      spot: useFormattedMarket('67123.456', { base: 'BTC', quote: 'USD' }),
      forex: useFormattedMarket('161.5', { base: 'EUR', quote: 'JPY' }),
      contracts: usePairs('fcm'),
      contract: useFCMContractForFormatting({ fcmSymbol: 'BTC-H' }),
    }),
    { wrapper },
  );
  expect([result.current.contracts, result.current.contract, asked]).toEqual([
    undefined,
    undefined,
    [],
  ]);

  act(() => {
    const pair = { base_asset: 'BTC', quote_asset: 'USD' };
    queryClient.setQueryData(
      apiDefinitions.createPairsQuery().queryKey,
      answer([
        { ...pair, pair_decimals: 5 },
        { ...pair, pair_decimals: 1 },
      ]),
    );
    queryClient.setQueryData(
      apiDefinitions.createFCMContractsQuery().queryKey,
      answer([{ symbol: 'BTC-H' }]),
    );
  });
  expect(result.current).toEqual({
    spot: '$67,123.5',
    forex: '¥161.500',
    contracts: { 'BTC-H': { symbol: 'BTC-H' } },
    contract: { symbol: 'BTC-H' },
  });
  expect(asked).toEqual(['forex EUR/JPY']);
});

test('an answer that has left the cache is not shown to the next customer', () => {
  const { queryClient, wrapper } = createApp();
  const read = () => renderHook(() => usePtlAssetForFormatting('BTC'), { wrapper });
  const { result, unmount } = read();
  expect(result.current?.decimals).toBe(6);
  unmount();
  queryClient.clear();
  expect(read().result.current).toBeUndefined();
});
