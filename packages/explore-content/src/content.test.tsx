import { QueryClient } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { isTradeTask, isTradeTaskMin } from './airdropTasks';
import { useCmsAssetDescription } from './assetDescription';
import { type BundleRecord, processPortableText, transformBundleCmsData } from './bundles';
import { useGetAirdrop } from './datasets/ruledContent';
import { useGetEquityCategories } from './datasets/useGetEquityCategories';
import { isPastDeadline, useDeadlineCheck } from './deadline';

const fetchMock = jest.spyOn(globalThis, 'fetch');
const answerWith = (body: object, init?: ResponseInit) =>
  fetchMock.mockImplementation(async () => new Response(JSON.stringify(body), init));
const createClient = () => new QueryClient({ defaultOptions: { queries: { retry: false } } });
const askedParameters = () =>
  Object.fromEntries(new URL(`${fetchMock.mock.calls[0]?.[0]}`).searchParams);

beforeEach(() => fetchMock.mockReset());

const wrap = <Value,>(value: Value) => ({ value });
const bundle: BundleRecord = {
  symbol: wrap('TOP10'),
  name: wrap('Top ten'),
  description: wrap([
    { children: [{ text: 'Hello ' }, { text: 'world' }] },
    { children: [{ text: '{{ "!" if locale == "en" }}' }] },
  ]),
  shortDescription: wrap('Ten large coins'),
  backgroundGradient: wrap('A'),
  marketingDescriptionShort: wrap('Short'),
  marketingDescriptionLong: wrap('Long'),
  volatility: wrap('high'),
  showInWizard: wrap(true),
};

test('a bundle has its description when asked, and its influencer when there is one', () => {
  expect(transformBundleCmsData(bundle, 'en').description).toBe('Hello world!');
  expect(transformBundleCmsData(bundle, 'en', false).description).toBeUndefined();
  const named = { name: wrap('Ada'), socials: { x: wrap('@ada') } };
  expect(transformBundleCmsData({ ...bundle, influencer: named }, 'en').influencer).toEqual({
    name: 'Ada',
    socials: { x: '@ada' },
  });
  const unnamed = { about: wrap('Nobody') };
  expect(transformBundleCmsData({ ...bundle, influencer: unnamed }, 'en')).toMatchObject({
    symbol: 'TOP10',
    influencer: undefined,
  });
  expect(processPortableText([{ children: [{ text: '{{ open' }] }], 'en')).toBeUndefined();
});

test('an asset description is rendered for the country of the customer', async () => {
  answerWith({
    taxonomyCryptocurrency: [
      {
        description: [
          { children: [{ text: 'Sold in ' }] },
          {},
          { children: [{ text: '{{ countryCode }}' }] },
        ],
        _fallback_description: true,
      },
    ],
  });
  const queryClient = createClient();
  const { result } = renderHook(() =>
    useCmsAssetDescription({ assetName: 'BTC', countryCode: 'BE', locale: 'en', queryClient }),
  );
  await waitFor(() => expect(result.current.description).toBe('Sold in BE'));
  expect(result.current.isFallbackDescription).toBe(true);
  expect(askedParameters()).toMatchObject({ filtering_rule: '{{field_crypto_shortcode}}=="BTC"' });
});

test('an asset name that could rewrite the filtering rule is never sent', () => {
  const { result } = renderHook(() =>
    useCmsAssetDescription({ assetName: 'BTC or 1==1', queryClient: createClient() }),
  );
  expect(result.current).toMatchObject({ isLoading: false, error: null });
  expect(fetchMock).not.toHaveBeenCalled();
});

test('stock categories leave out those without content, and report a failed read', async () => {
  const energy = {
    field_consumer_title: 'Energy',
    field_consumer_description: 'Oil, gas and wind',
    field_consumer_gradient_type: 'B',
    field_consumer_sector_name: 'energy',
  };
  answerWith({ taxonomyEquityCategory: [{}, energy] });
  const read = () => renderHook(() => useGetEquityCategories({ queryClient: createClient() }));
  const { result } = read();
  await waitFor(() => expect(result.current.data).toMatchObject([{ title: 'Energy' }]));
  expect(askedParameters()).toMatchObject({
    dataset_name: 'taxonomyEquityCategory',
    include: 'taxonomyEquityCategory',
  });

  answerWith({}, { status: 503 });
  const { result: failed } = read();
  await waitFor(() => expect(failed.current.error).toBeTruthy());
});

test('of an asset’s campaigns, the one whose coins are yet to come is shown', async () => {
  const campaign = (_id: string, year: number, airdrop_asset = 'SOL') => ({
    _id,
    airdrop_asset,
    drop_date: `${year}-03-01T12:00:00Z`,
  });
  answerWith({
    dataset: [campaign('old', 2020), campaign('else', 2999, 'ADA'), campaign('new', 2999)],
  });
  const settings = { queryClient: createClient(), rules: {}, assetName: 'SOL' } as const;
  const { result } = renderHook(() => useGetAirdrop(settings as never));
  await waitFor(() => expect(result.current.data?._id).toBe('new'));
});

test('a deadline is noticed from the next frame on, and stays passed', () => {
  jest.useFakeTimers({ now: Date.parse('2026-03-01T12:00:00Z') });
  expect(isPastDeadline('2026-03-01T11:59:59Z', Date.now())).toBe(true);
  expect(isPastDeadline('2026-03-01T12:00:00Z', Date.now())).toBe(false);
  expect(isPastDeadline('1 March 2020', Date.now())).toBe(false);
  expect(isPastDeadline('', Date.now())).toBe(false);

  const { result, rerender } = renderHook(useDeadlineCheck, {
    initialProps: '2026-03-01T12:00:01Z',
  });
  act(() => jest.advanceTimersByTime(900));
  expect(result.current).toBe(false);
  act(() => jest.advanceTimersByTime(200));
  expect(result.current).toBe(true);
  rerender('2027-03-01T12:00:00Z');
  act(() => jest.advanceTimersByTime(100));
  expect(result.current).toBe(true);
  jest.useRealTimers();
});

test('a trade task counts towards a minimum only with a start date', () => {
  const task = { task_type: 'trade', trade_task_type: 'min', trade_amount: 0 } as const;
  expect([isTradeTask(task), isTradeTaskMin(task)]).toEqual([true, false]);
  expect(isTradeTaskMin({ ...task, trade_start_date: '2026-03-01' })).toBe(true);
  expect(isTradeTask({ task_type: 'trade', trade_task_type: 'min' })).toBe(false);
});
