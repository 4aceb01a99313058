import { getAssetInfoCacheKeys } from '@frontend/zweb-internal-handlers';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import {
  buildSymbolLookupMaps,
  getTokenizedAssetFromEquityFromMaps,
  getUnderlyingEquitySymbolFromMaps,
  isEquityHalted,
  useGetTokenizedAssetFromEquity,
  useGetUnderlyingEquitySymbol,
} from '.';

const tokenized = { asset_class: 'tokenized_asset' };
const currency = { asset_class: 'currency' };
const assetList = [
  { asset: 'NFLXx', ...tokenized },
  { asset: 'BRK.BSPV', ...tokenized },
  { asset: 'AVAx', ...currency },
];

test.each([
  ['a list', assetList],
  ['a record', { NFLXx: tokenized, 'BRK.BSPV': tokenized, AVAx: currency }],
])('maps are built from %s of assets', (_form, assets) => {
  const maps = buildSymbolLookupMaps(assets);
  expect(
    ['NFLXx', 'BRK.BSPV', 'AVAx'].map((n) => getUnderlyingEquitySymbolFromMaps(maps, n)),
  ).toEqual(['NFLX', 'BRK.B', undefined]);
  expect(getTokenizedAssetFromEquityFromMaps(maps, 'BRK.B')).toBe('BRK.BSPV');
  expect(getTokenizedAssetFromEquityFromMaps(maps, 'AAPL')).toBe('AAPLx');
  expect(getTokenizedAssetFromEquityFromMaps(maps, 'AAPL', { allowMissing: true })).toBeUndefined();
});

const renderLookups = (queryClient: QueryClient) =>
  renderHook(
    () => ({
      toEquity: useGetUnderlyingEquitySymbol(),
      toTwin: useGetTokenizedAssetFromEquity(),
      toKnownTwin: useGetTokenizedAssetFromEquity({ allowMissing: true }),
    }),
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
      ),
    },
  ).result.current;

test('screens go by the names until the assets are loaded', () => {
  const queryClient = new QueryClient();
  const loading = renderLookups(queryClient);
  expect([loading.toEquity('AVAx'), loading.toTwin('NFLX'), loading.toKnownTwin('NFLX')]).toEqual([
    'AVA',
    'NFLXx',
    undefined,
  ]);

  const query = { preferred_asset_name: 'new', include_tokenized_assets: true };
  queryClient.setQueryData(getAssetInfoCacheKeys({ query }), { data: { result: assetList } });
  const loaded = renderLookups(queryClient);
  expect([loaded.toEquity('AVAx'), loaded.toTwin('AAPL'), loaded.toKnownTwin('NFLX')]).toEqual([
    undefined,
    'AAPLx',
    'NFLXx',
  ]);
});

test.each([
  [{ status: 'halted' }, true],
  [{ status: 'active' }, false],
  [undefined, false],
])('an equity with the details %j is halted: %s', (details, isHalted) => {
  expect(isEquityHalted(details)).toBe(isHalted);
});
