/*
 * Checks the CMS filters and the content record hook by rendering them over faked account data, a
 * small Redux state and a settable configuration, and the merge of incentive content as a plain
 * function. The tests share state: `mockAccount` and the configuration keep the last values put
 * there. The clock stands at `NOW` until the final test, which goes back to real timers and
 * follows a request down to a mocked `fetch`.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { setRewardsCoreModuleConfig } from '../appConstants';
import { normalizeCmsContentRecord, useCmsContentRecord } from './contentRecord';
import * as filters from './filters';
import { mergeIncentiveContent } from './incentives';

const NOW = Date.parse('2026-03-01T12:00:00Z');
jest.useFakeTimers({ now: NOW });
afterAll(() => jest.useRealTimers());

/**
 * Jest lifts `jest.mock` above this line and lets its factory refer only to outside variables
 * whose names begin with `mock`. The faked hooks read the object when they are called, so it
 * exists by then, and a test can change the account between renders.
 */
const mockAccount = { country: 'gb', createdAt: 0 };
jest.mock('./account', () => ({
  useUserCountry: () => mockAccount.country,
  useAccountCreationTime: () => mockAccount.createdAt,
}));

jest.mock('react-redux', () => ({
  useSelector: (select: (state: object) => unknown) => select({ appShared: { locale: 'en-US' } }),
}));

/**
 * Passes a full set of settings, so a change made by an earlier call is gone unless it is named
 * again.
 */
const configure = (changes: Partial<Parameters<typeof setRewardsCoreModuleConfig>[0]> = {}) =>
  setRewardsCoreModuleConfig({
    isUatEnv: false,
    isDev: false,
    appVersion: '2.10.0',
    CFHeaders: {},
    cmsUatHost: 'https://uat.example',
    ...changes,
  });

const use = <Predicate,>(useFilter: () => Predicate) => renderHook(useFilter).result.current;

test('countries are compared in any case, and an empty list admits nobody', () => {
  const passes = use(filters.useCountryCmsFilter);
  expect([['GB'], ['US'], [], undefined].map(passes)).toEqual([true, false, false, false]);
});

test('drafts show in development and acceptance builds only', () => {
  configure();
  const passes = use(filters.useDraftCmsFilter);
  expect([true, false, undefined, 'true'].map(passes)).toEqual([false, true, true, true]);
  // The predicate reads the configuration when it is called, so the one rendered before this
  // change answers by the new settings.
  configure({ isDev: true });
  expect(passes(true)).toBe(true);
});

test.each([
  [3600, true],
  [60, false],
  [0, false],
  [undefined, false],
])('an account of 100 seconds, with a limit of %p seconds: %s', (limit, expected) => {
  // The account is 100 seconds old. With a limit of 60 it stopped qualifying 40 seconds before
  // `NOW`; with 3600 it still has 3500 seconds to go.
  mockAccount.createdAt = NOW - 100_000;
  expect(use(filters.useAccountCreationCmsFilter)(limit)).toBe(expected);
  // A creation time of 0 stands for unknown, which fails even the limit of 3600.
  mockAccount.createdAt = 0;
  expect(use(filters.useAccountCreationCmsFilter)(limit)).toBe(false);
});

// Versions compare by number: as text, "2.10.0" would sort before "2.9.5" and the first row would
// fail. An empty or missing minimum sets no bound.
test.each([
  ['2.9.5', true],
  ['2.10.0', true],
  ['2.10.1', false],
  ['', true],
  [undefined, true],
])('version 2.10.0 against the minimum %p: %s', (minimum, expected) => {
  configure();
  expect(use(filters.useAppVersionCmsFilter)(minimum)).toBe(expected);
});

test.each([
  ['consumer', { isConsumer: true }, ['consumer', 'consumer-pro']],
  ['pro', { isPro: true }, ['pro', 'consumer-pro']],
  ['pay', { isPay: true }, ['bixo']],
  [undefined, {}, []],
])('the %s app takes its own products', (slug, flavour, products) => {
  // The filters module puts the app flags into its product map while it loads, so each row needs a
  // fresh module registry. `doMock` is not lifted as `mock` is: it can use the row's flags, but
  // has to come before the `require`.
  jest.isolateModules(() => {
    jest.doMock('@frontend/content-sdk', () => ({}));
    jest.doMock('@frontend/design-system-core', () => flavour);
    const { useAppSlug, useProductCmsFilter }: typeof filters = require('./filters');
    expect(useAppSlug()).toBe(slug);
    const known = ['consumer', 'pro', 'bixo', 'consumer-pro', 'pay', undefined];
    expect(known.filter(useProductCmsFilter())).toEqual(products);
  });
});

describe('incentive content', () => {
  const wrap = (fields: object) =>
    Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, { value }]));
  const plans = [{ name: 'match' }, { name: 'spin' }, { name: 'draft' }];
  const records = [
    wrap({ name: 'match', card: { default: { title: 'Old' } } }),
    wrap({
      name: 'match',
      platforms: ['consumer'],
      card: {
        default: { title: 'Match', image: { url: 'light', darkUrl: 'dark' } },
        consumer: { title: 'Matched for you' },
      },
    }),
    wrap({ name: 'spin', platforms: ['pro'] }),
    wrap({ name: 'draft', draft: true }),
  ];
  const merge = (changes = {}) =>
    mergeIncentiveContent({
      plans,
      records,
      appSlug: 'consumer' as const,
      includeDrafts: false,
      ...changes,
    });

  it('joins plans with the last record of their name that is meant for this app', () => {
    // The second "match" record replaces the first whole, so "Old" is gone. Its consumer title
    // covers the default one, while the image comes from the default and takes its dark address.
    // "spin" is for the pro app, and "draft" is held back. `toEqual` passes over keys that are
    // undefined, here `draft` and `behavior`.
    expect(merge({ isDarkTheme: true })).toEqual([
      {
        name: 'match',
        cmsData: {
          name: 'match',
          card: { title: 'Matched for you', image: { url: 'dark' } },
          details: {},
          cta: {},
          conditions: [],
          prizes: [],
        },
      },
      { name: 'spin' },
      { name: 'draft' },
    ]);
    expect(merge({ includeDrafts: true })?.[2]).toHaveProperty('cmsData.draft', true);
  });

  it('leaves the plans alone without content', () => {
    // `toBe` asks for the very same array, not an equal copy.
    expect(merge({ records: [] })).toBe(plans);
    expect(merge({ plans: undefined })).toBeUndefined();
  });
});

test('a content record is read from a single object alone', () => {
  expect(normalizeCmsContentRecord({ slug: { value: 7 }, isActive: { value: 1 } })).toEqual({
    slug: '7',
    heading: '',
    body: '',
    ctaLabel: '',
    imageUrl: '',
    isActive: true,
  });
  expect([undefined, null, 'text', []].map(normalizeCmsContentRecord)).toEqual(
    Array(4).fill(undefined),
  );
});

test('a content record is asked for by its slug, and never without one', async () => {
  jest.useRealTimers();
  configure({ isUatEnv: true, CFHeaders: { 'CF-Access-Client-Id': 'id' } });
  const fetchMock = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json({ dataset: { slug: { value: 'spring' } } }));
  const client = new QueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  // Two spaces trim to nothing, which keeps the query disabled.
  const { result, rerender } = renderHook(useCmsContentRecord, { initialProps: '  ', wrapper });
  expect(fetchMock).not.toHaveBeenCalled();
  rerender('spring');
  await waitFor(() => expect(result.current.data).toMatchObject({ slug: 'spring' }));
  const [address, options] = fetchMock.mock.calls[0] ?? [];
  const { origin, searchParams } = new URL(`${address}`);
  expect(origin).toBe('https://uat.example');
  expect(options).toMatchObject({ headers: { 'CF-Access-Client-Id': 'id' } });
  expect(Object.fromEntries(searchParams)).toMatchObject({
    dataset_name: 'rewards_content_uat',
    response_type: 'single record',
    filtering_rule: '{{slug.value=="spring"}}',
  });
});
