/*
 * Runs the earn hooks in the app's own providers against a sandbox backend, and checks the figures
 * and states they hand to the screens. The first test needs a signed-out customer, so it stands
 * before the group that signs in once for the rest. Within that group the query cache is emptied
 * before each test, while the backend is steered by moving its clock, planting faults and counting
 * calls. Faults are lifted by the test that planted them.
 */
import {
  type EarnStrategy,
  getAllocationAmounts,
  useAllEarnStrategiesWithAllocation,
  useAllocateStrategyMutation,
  useAllocationsGroupedByAsset,
  useAutoEarnEligibility,
  useEarnAssetConversionHelpers,
  useEarnBalancesSummary,
  useGetHybridConversions,
  useGetSingleAssetAllocations,
  useIsOnlyEligibleForBaseRewards,
  useListAllocations,
  useListStrategies,
  useNextPayouts,
  usePendingAllocations,
  useRefetchEarnQueries,
  useStrategyConvertibleAssets,
} from '@frontend/earn-sdk';
import { usePortfolioDetail } from '@frontend/portfolio-sdk';
import { act, renderHook, waitFor } from '@testing-library/react';
import { runSandbox } from '../../../testing/runSandbox';
import { signIn } from '../../../testing/signIn';
import '../../shell/startup/request';
import { queryClient } from '../../base/queryClient';
import { AppProviders } from '../../shell/providers/AppProviders';
import { useAllAssetRewardsBadges } from './home/useAllAssetRewardsBadges';

const backend = runSandbox();
const DAY_MS = 86_400_000;

/**
 * Returns the live holder, not a snapshot: read `result.current` anew after every wait. It stays
 * null until the hook has first run inside the providers, hence the wait.
 */
async function render<Result>(hook: () => Result) {
  const { result } = renderHook(hook, { wrapper: AppProviders });
  await waitFor(() => expect(result.current).not.toBeNull());
  return result;
}

test('signed out, nothing is asked for, and what depends on it is still loading', async () => {
  const result = await render(() => ({
    joined: useAllEarnStrategiesWithAllocation(),
    allocations: useListAllocations(),
  }));
  expect([result.current.joined.isLoading, result.current.allocations.isEnabled]).toEqual([
    true,
    false,
  ]);
  // The flags above could be right while a request still went out, so the backend's own count is
  // checked too.
  expect(await backend.calls('GET /earn/strategies')).toBe(0);
});

describe('signed in', () => {
  beforeAll(() => signIn());
  // Without this, answers cached by one test could satisfy the waits of the next before the
  // backend is asked.
  beforeEach(() => queryClient.clear());

  test('an allocation is followed from its start to its payouts, and agrees with the portfolio', async () => {
    // All hooks share one render and so one cache, which lets a single mutation be followed
    // through every one of them.
    const result = await render(() => ({
      allocate: useAllocateStrategyMutation(),
      pending: usePendingAllocations({ query: { strategy_id: 'bonded-ETH' } }).data,
      byAsset: useAllocationsGroupedByAsset().data,
      summary: useEarnBalancesSummary(),
      payout: useNextPayouts().bonded,
      holdings: usePortfolioDetail().data?.assets,
      refetch: useRefetchEarnQueries(),
    }));
    // Sums native amounts over all strategies of the asset. An asset without a group counts as 0,
    // so this can be polled before anything has loaded.
    const heldIn = (asset: string) =>
      (result.current.byAsset[asset]?.allocations ?? [])
        .map(({ strategy }) => getAllocationAmounts(strategy).native)
        .reduce((sum, amount) => sum + amount, 0);
    // What the portfolio holds but can't trade. Until the asset has loaded this is NaN, which is
    // close to no number, so the waits below go on trying.
    const lockedOf = (asset: string) => {
      const held = result.current.holdings?.find((each) => each.asset === asset);
      return Number(held?.cash_balance) - Number(held?.avail_trade);
    };
    await waitFor(() => expect(heldIn('ETH')).toBeCloseTo(1.2));
    await waitFor(() => expect(lockedOf('ETH')).toBeCloseTo(1.2));
    // Read before the new allocation and the clock's jump, as the baseline that later rewards must
    // exceed.
    const rewardedBefore = result.current.summary.rewards.bonded;

    await act(() =>
      result.current.allocate.mutateAsync({ strategyId: 'bonded-ETH', amount: '0.5' }),
    );
    // 1.2 held before plus 0.5 now. The portfolio is compared with the same 1.7 only after the
    // clock has moved.
    await waitFor(() => expect(heldIn('ETH')).toBeCloseTo(1.7));
    // Matching against an array also fixes its length: exactly one allocation is pending.
    expect(result.current.pending).toMatchObject([{ asset: 'ETH', amount: { native: '0.5' } }]);
    await act(() => backend.advanceClock(9 * DAY_MS));
    // Moving the backend's clock doesn't touch answers already cached, so they are asked for
    // again.
    act(() => result.current.refetch());
    await waitFor(() => expect(lockedOf('ETH')).toBeCloseTo(1.7));
    await waitFor(() =>
      expect(result.current.summary.rewards.bonded).toBeGreaterThan(rewardedBefore),
    );
    await waitFor(() => expect(result.current.pending).toEqual([]));
    expect(Date.parse(result.current.payout?.period_end ?? '')).toBeGreaterThan(Date.now());
  });

  test('once an asset earns nothing any more, what it had is not shown on', async () => {
    const result = await render(() => ({
      eth: useGetSingleAssetAllocations({ asset: 'ETH' }),
      refetch: useRefetchEarnQueries(),
    }));
    // The allocation has to be there first, or its absence below would prove nothing.
    await waitFor(() => expect(result.current.eth.data).toHaveLength(1));
    // A well-formed answer with an empty list, not a failed request. The hook itself turns it into
    // the error awaited below.
    const body = { result: { items: [] }, errors: [] };
    await backend.fault({ route: 'GET /earn/allocations', body });
    act(() => result.current.refetch());
    await waitFor(() =>
      expect(result.current.eth.error?.message).toBe('Asset allocations not found'),
    );
    expect(result.current.eth.data).toBeUndefined();
    await backend.endFaults();
  });

  test('nobody is said to earn in one way only while the others can’t be loaded', async () => {
    // Both faults are planted before the render, so the first requests already meet them.
    await backend.fault({
      route: 'GET /earn/auto/set',
      body: { result: { base_rewards: true }, errors: [] },
    });
    await backend.fault({ route: 'GET /earn/strategies', status: 400 });
    const result = await render(() => ({
      isKnown: useAutoEarnEligibility().isKnown,
      ...useIsOnlyEligibleForBaseRewards(),
    }));
    // Waits until eligibility is known and loading is over, so that the false below is a settled
    // answer and not the starting state.
    await waitFor(() => expect(result.current).toMatchObject({ isKnown: true, isLoading: false }));
    expect(result.current.isOnlyEligibleForBaseRewards).toBe(false);
    await backend.endFaults();
  });

  test('holdings can be turned into what a vault takes, at a quote', async () => {
    const result = await render(() => {
      // Undefined until the strategies have loaded; the hook below is called on each render
      // regardless and takes that.
      const vault = useListStrategies().data?.items.find(({ id }) => id === 'vault-balanced');
      return {
        convertible: useStrategyConvertibleAssets({
          strategy: vault as EarnStrategy | undefined,
          enableHybridConversionsLimits: true,
        }),
        conversions: useGetHybridConversions({ targetAsset: 'USDC' }),
        bitcoin: useEarnAssetConversionHelpers('BTC'),
      };
    });
    await waitFor(() => expect(result.current.convertible.canConvertAssetsForStrategy).toBe(true));
    const names = result.current.convertible.convertingAssets.map(({ asset }) => asset);
    expect(names).toEqual(expect.arrayContaining(['USD', 'BTC', 'USDC']));

    // USDC is already the target and the BTC amount is zero, so nothing is left to convert and no
    // quote may be asked for.
    act(() => result.current.conversions.getHybridConversions({ USDC: 5, BTC: 0 }));
    expect(await backend.calls('POST /instant/quote/bulk')).toBe(0);
    // Now 0.001 BTC needs converting while the 5 USDC still doesn't, which makes one quote, not
    // two.
    act(() => result.current.conversions.getHybridConversions({ USDC: 5, BTC: 0.001 }));
    await waitFor(() =>
      expect(result.current.conversions.conversionData?.result.receives).toHaveLength(1),
    );
    await waitFor(() => expect(result.current.bitcoin.rate).toBeDefined());
    const { convertToAsset, convertToDefaultCurrency } = result.current.bitcoin;
    // There and back through the default currency, a ten-millionth of a bitcoin must survive to
    // within half a trillionth.
    expect(Number(convertToAsset(convertToDefaultCurrency('0.0000001')))).toBeCloseTo(1e-7, 12);
    // A tiny result must be written out in decimals: a form such as "1e-8" would not match.
    expect(convertToAsset('0.001')).toMatch(/^0\.0+\d+$/);
  });

  test('a badge tells which rate the membership raises, and which is paid for now only', async () => {
    await backend.situations({ 'demo@vorlan.test': ['member'] });
    const assetTickers = ['USDC', 'ETH', 'SOL'];
    const result = await render(() => ({
      best: useAllAssetRewardsBadges({ assetTickers, allocatableOnly: true }),
      byThemselves: useAllAssetRewardsBadges({ assetTickers, autoEarnOnly: true }),
    }));
    // Reduces each badge to its text and border, in the order of `assetTickers`, so the rows below
    // are USDC, ETH and SOL.
    const read = ({ getBadgeData }: ReturnType<typeof useAllAssetRewardsBadges>) =>
      assetTickers
        .map((asset) => getBadgeData(asset))
        .map((badge) => [badge?.badgeText, badge?.hasGoldenBorder]);
    await waitFor(() => expect(result.current.best.isLoading).toBe(false));
    expect(read(result.current.best)).toEqual([
      ['11.6% APY', false],
      ['3-5% APR', false],
      ['8.86% now', false],
    ]);
    expect(read(result.current.byThemselves)).toEqual([
      ['3.75% APR', true],
      ['2-3% APR', false],
      ['3-5% APR', false],
    ]);
  });
});
