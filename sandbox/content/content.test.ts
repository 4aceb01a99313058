/*
 * Reads the sandbox's content through the app's own hooks and fetchers, to show that its answers
 * have the form these readers take. `fetch` is replaced by a direct call of
 * `answerContentRequest`, so no server runs, while addresses, parsing and rules work as they do
 * for the app. Hook results go through `read`, which waits for them, and most tests start from the
 * shared `content` settings. Many expectations count or name seed records, so a change of the
 * seeds may need one here.
 */
import { fetchCmsContent, fetchCmsDataset } from '@frontend/content-sdk';
import {
  AssetTabs,
  useCmsAssetDescription,
  useCmsDataset,
  useExploreCmsDatasetParams,
  useGetAirdrop,
  useGetCmsBundles,
  useGetDiscoverCards,
  useGetEquityCategories,
  useGetExplore,
  useGetScreenById,
} from '@frontend/explore-content';
import { getStatsigClient } from '@frontend/statsig';
import { QueryClient } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import { answerContentRequest } from './index';

beforeAll(() => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
    // An undefined answer turns into a 404, as that function's contract says.
    const answer = answerContentRequest(new URL(`${address}`));
    return answer ? Response.json(answer) : Response.json({}, { status: 404 });
  });
});

/**
 * Without retries an error shows at once, before `waitFor` gives up. The query client is shared,
 * so a later read with the same key may be served from its cache.
 */
const content = {
  queryClient: new QueryClient({ defaultOptions: { queries: { retry: false } } }),
  locale: 'en-US',
  statsigClient: getStatsigClient(),
  onExperimentStarted: undefined,
  rules: { country: 'BE', equities: { equitiesEnabled: false } },
};

async function read<Data>(useRead: () => { data: Data | undefined; error: unknown }) {
  const { result } = renderHook(useRead);
  // Waits for data or an error, whichever is there first. A hook whose result is null or otherwise
  // falsy would time out here.
  await waitFor(() => expect(result.current.data ?? result.current.error).toBeTruthy());
  expect(result.current.error).toBeNull();
  return result.current.data;
}

test('each explore tab has its sections, without drafts and what its rules hide', async () => {
  // `changes` replaces top-level settings whole: the `rules` passed below take the place of the
  // shared ones, country included.
  const keysOf = async (assetTab: Parameters<typeof useGetExplore>[0]['assetTab'], changes = {}) =>
    (await read(() => useGetExplore({ ...content, ...changes, assetTab })))?.map(
      ({ _key }) => _key,
    );
  expect(await keysOf(AssetTabs.Stocks)).toEqual(['featured', 'categories', 'ipos']);
  const rules = { equities: { equitiesEnabled: true } };
  // Stocks and the editor's view are switched on together, so this list does not tell which of the
  // two brings a section.
  expect(await keysOf(AssetTabs.Stocks, { rules, isEditor: true })).toEqual([
    'featured',
    'AssetCarousel-mostPopular',
    'categories',
    'ipos',
    'AssetCarousel-gainers',
    'AssetCarousel-losers',
  ]);
});

test('the other content of the app is served in the form that its readers take', async () => {
  expect(await read(() => useGetScreenById({ ...content, id: 'More' }))).toMatchObject({
    content_items: [{ kind: 'Featured' }, { kind: 'Cards' }, { kind: 'Cards' }, { kind: 'Cards' }],
  });
  const [cards] = (await read(() => useGetDiscoverCards(content))) ?? [];
  const keys = cards?.cards?.map(({ _key }) => _key);
  expect(keys).toEqual(expect.arrayContaining(['welcome', 'airdrop', 'recurring']));
  expect(keys).not.toContain('stocks');
  expect(await read(() => useGetAirdrop({ ...content, assetName: 'SOL' }))).toMatchObject({
    task_asset: 'SOL',
  });
  const bundles = await read(() => useGetCmsBundles({ ...content, withDescription: true }));
  expect(bundles?.map(({ symbol }) => symbol)).toEqual([
    'TOP10',
    'DEFI',
    'STEADY',
    'MAKERS',
    'MAKERSX',
  ]);
  // Index 2 is `STEADY` in the list above.
  expect(bundles?.[2]?.influencer?.name).toBe('Marta Olsen');
  expect(await read(() => useGetEquityCategories(content))).toHaveLength(6);
});

test('rules of both forms are understood', async () => {
  const { result } = renderHook(() =>
    useCmsAssetDescription({ ...content, assetName: 'BTC', countryCode: 'GB' }),
  );
  // The dot does not match a line break, so both phrases have to be in one paragraph, in this
  // order.
  await waitFor(() =>
    expect(result.current.description).toMatch(/^Bitcoin is money.*all the money/),
  );

  const readSpotlights = (assetTab: 'crypto' | 'stock') =>
    read(() => {
      const params = useExploreCmsDatasetParams({
        datasetName: 'explore_spotlights',
        assetTab,
        locale: 'en-US',
        baseUrl: 'https://vorlan.example/api/cms/data',
      });
      return useCmsDataset<{ dataset: object[] }>({ ...content, params });
    });
  expect((await readSpotlights('crypto'))?.dataset).toHaveLength(2);
  // The dataset exists and its rules leave nothing over, so the answer is an empty list and not a
  // 404.
  expect((await readSpotlights('stock'))?.dataset).toHaveLength(0);
});

test('a dataset has a twin with drafts, and a name that nobody knows has no answer', async () => {
  const request = { countryCode: 'BE', requestId: 'csdk_test' };
  const count = async (datasetName: string) =>
    (await fetchCmsDataset<object[]>({ ...request, datasetName }))?.length;
  const published = (await count('rewards_hub_v2')) ?? 0;
  // Exactly one record of this dataset may be a draft; a second one in the seeds would break the
  // sum.
  expect(await count('rewards_hub_v2_uat')).toBe(published + 1);
  // `constructor` is a name that plain objects inherit, so a careless lookup would find something
  // under it.
  expect(await count('constructor')).toBeUndefined();
  expect(await fetchCmsContent({ ...request, key: 'home-banner' })).toHaveLength(1);
  // The tags are alternatives: with both required, fewer documents could match, never more.
  expect(await fetchCmsContent({ ...request, tags: ['home', 'demo'] })).toHaveLength(2);
});

// Where quotes are in US dollars, as for the first two countries, the sign stays bare. The others
// have to see which dollar is meant.
test.each([
  ['US', 'Trade for $20 and get $10'],
  ['BR', 'Trade for $20 and get $10'],
  ['CA', 'Trade for US$20 and get US$10'],
  ['GB', 'Trade for US$20 and get US$10'],
])('in %s, an offer in US dollars reads "%s"', async (countryCode, text) => {
  const request = { countryCode, requestId: 'csdk_test', datasetName: 'rewards_hub_v2' };
  // The quotes belong to the JSON, so the text must be the whole value of a field and not a part
  // of a longer one.
  expect(JSON.stringify(await fetchCmsDataset(request))).toContain(`"${text}"`);
});
