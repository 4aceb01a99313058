/*
 * Exercises hooks of the portfolio and its neighbours inside the app's own providers, with one
 * sign-in for all tests. Each test renders hooks rather than screens, then drives them through
 * stores, events or their own callbacks and checks what they return. Some of the state they touch
 * lives outside the React tree, so it outlasts an unmount, and a test that changes it may have to
 * put it back.
 */
import { useTap } from '@frontend/app-core';
import { setDexPortfolioFailureMode } from '@frontend/dex-trading';
import { useAutoEarnMetadata } from '@frontend/earn-sdk';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { tickersStore$ } from '@frontend/monorepo-websocket-legacy';
import { customerMessaging, markCardViewed } from '@frontend/notifications';
import {
  portfolioChartSelectedIntervalKeySelector,
  usePaginatedTransactionsV2ListData,
} from '@frontend/portfolio-sdk';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import type { View } from 'react-native';
import { useSelector } from 'react-redux';
import { runSandbox } from '../../../testing/runSandbox';
import { setLastPrices } from '../../../testing/setLastPrices';
import { signIn } from '../../../testing/signIn';
import { hasAnyUnreadContentCard$ } from '../../customer/notifications/unreadContentCards';
import { useShowAutoEarnPill } from '../../money/earn/useShowAutoEarnPill';
import { useSnoozeDiscoverCard, useSnoozeDiscoverCards } from '../discoverCards/card';
import { useHeaderOverlapDetection } from './banners/useHeaderOverlapDetection';
import '../../shell/startup/request';
import { onScreenshot, requestScreenshotPermission } from '../../base/platform/screenshots';
import { hasDexWallet } from '../../markets/balances/onChain/hasDexWallet';
import { useOwnDexPortfolioSummary } from '../../markets/balances/onChain/useDexPortfolio';
import { usePortfolioBalances } from '../../markets/balances/usePortfolioHoldings';
import { resetDexEnabledCacheForTests } from '../../markets/markets/useDexEnabledState';
import { AppProviders } from '../../shell/providers/AppProviders';
import { useRelativeTime } from './activity/useRelativeTime';
import { usePortfolioCategoryAssetBalances } from './balances/usePortfolioCategoryAssetBalances';
import { useDexPortfolioDegradedNotification } from './notices/notices';
import { useSelectedInterval } from './performance/useSelectedInterval';
import { useScreenshotShare } from './sharing/useScreenshotShare';

// Without a factory, jest replaces the module's functions by mocks, which lets the screenshot test
// choose when the permission comes and what stops the listening.
jest.mock('../../base/platform/screenshots');

const HOUR_MS = 3_600_000;

runSandbox();

const wrapper = ({ children }: { children: ReactNode }) => (
  <AppProviders>
    <NavigationContainer>{children}</NavigationContainer>
  </AppProviders>
);

/**
 * The result is null until the hook has run, which may be late if the providers hold back their
 * children. A hook that itself returns null would therefore never get past this wait.
 */
async function render<Result>(hook: () => Result) {
  const rendered = renderHook(hook, { wrapper });
  await waitFor(() => expect(rendered.result.current).not.toBeNull());
  return rendered;
}

const useShare = () => useScreenshotShare({ enabled: true, shareSheetRoute: 'Share' });

beforeAll(() => signIn());

test('a price tick changes the total and leaves the list as it is', async () => {
  // Wrapping the hook in a mock counts its calls, and so the renders of the list.
  const readList = jest.fn(usePortfolioCategoryAssetBalances);
  const list = await render(readList);
  const total = await render(usePortfolioBalances);
  await waitFor(() =>
    expect(list.result.current.sections?.[0]?.rows[0]).toMatchObject({
      name: 'Bitcoin',
      path: [{ symbol: 'BTC/USD' }],
    }),
  );
  // Forgets the renders that loading caused, so that the last check is about the tick alone.
  readList.mockClear();

  act(() => {
    tickersStore$.assign({ tickersUpdated: true, lastUpdate: new Date().toISOString() });
    setLastPrices({ 'BTC/USD': 1e9 });
  });
  // At a price of 1e9, a tenth of a bitcoin is worth 1e8, so the total passes this mark only if
  // the tick reached it.
  expect(Number(total.result.current.balance)).toBeGreaterThan(1e8);
  expect(readList).not.toHaveBeenCalled();
});

test('only a customer with a wallet has on-chain holdings, and is told when they can’t be had', async () => {
  // Drops what an earlier test may have left in the cache before the failure is set up.
  resetDexEnabledCacheForTests();
  setDexPortfolioFailureMode('apiFailed');
  const { result } = await render(() => ({
    summary: useOwnDexPortfolioSummary(),
    notice: useDexPortfolioDegradedNotification(),
  }));
  // The failure is already set, yet without a wallet the status is 'disabled' and there is no
  // notice.
  expect(result.current).toMatchObject({ summary: { status: 'disabled' }, notice: undefined });
  act(() => hasDexWallet.set(true));
  await waitFor(() =>
    expect(result.current).toMatchObject({
      summary: { status: 'failed' },
      notice: { title: 'On-chain assets can’t be loaded' },
    }),
  );
  // The wallet flag and the failure mode both outlive this render, so they are put back for the
  // tests that follow.
  act(() => hasDexWallet.reset());
  setDexPortfolioFailureMode(undefined);
});

test('every interval is kept, and only those with a range are tracked', async () => {
  const track = jest.spyOn(trackingPlan, 'portfolioChartTimeRangeChanged');
  const { result } = await render(() => ({
    select: useSelectedInterval(),
    key: useSelector(portfolioChartSelectedIntervalKeySelector),
  }));
  act(() => result.current.select('24H.ROLLING'));
  act(() => result.current.select('5Y'));
  // '5Y' came second and is the key that stays, although the list of tracked calls holds only the
  // one for '24H.ROLLING'.
  expect(result.current.key).toBe('5Y');
  expect(track.mock.calls).toEqual([[{ timeRangeSelected: '24 Hours' }]]);
});

test('a screen that is left before the permission comes listens for no screenshot', async () => {
  // A placeholder until the promise's executor replaces it; that runs at once, so the real
  // function is in place before any hook renders.
  let resolve = (_isGranted: boolean) => {};
  const promise = new Promise<boolean>((settle) => {
    resolve = settle;
  });
  const stop = jest.fn();
  // Both renders wait on this same promise, so a single answer reaches the screen that was left
  // and the one still shown.
  jest.mocked(requestScreenshotPermission).mockReturnValue(promise);
  jest.mocked(onScreenshot).mockReturnValue(stop);

  // The second screen is the control: exactly one call to onScreenshot means that the mounted one
  // listens and the one that was left does not.
  (await render(useShare)).unmount();
  const shown = await render(useShare);
  // The async act lets what waits on the promise run before the calls are counted.
  await act(async () => resolve(true));
  expect(onScreenshot).toHaveBeenCalledTimes(1);
  shown.unmount();
  expect(stop).toHaveBeenCalledTimes(1);
});

test('what happened yesterday is three days ago once the app comes back after two', async () => {
  // 25 hours make one whole day; the 48 added below make 73 hours, which is three.
  const yesterday = Date.now() - 25 * HOUR_MS;
  const { result } = await render(() => useRelativeTime(yesterday));
  expect(result.current).toBe('1 day ago');
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 48 * HOUR_MS);
  // The event stands for the return to the app, and the hook reads the moved clock while handling
  // it. The text is settled by then, so the clock can be restored before the check.
  fireEvent(document, new Event('visibilitychange'));
  clock.mockRestore();
  expect(result.current).toBe('3 days ago');
});

test('transactions come as rows, and a sale is about what was sold', async () => {
  const { result } = await render(() =>
    usePaginatedTransactionsV2ListData({
      params: {
        quote: 'USD',
        assets: [{ asset: 'SOL', class: 'currency' }],
        categories: ['simple_trading'],
      },
    }),
  );
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  // Matching an array also checks its length, so these are the only two rows. In the first, the 4
  // SOL that left are the primary side and USD the secondary, though the money is what came in.
  expect(result.current.data).toMatchObject([
    { primary: { asset: 'SOL', amount: '-4' }, secondary: { asset: 'USD' } },
    { primary: { assetInfo: { name: 'Solana' } }, secondary: { amount: '-2000' } },
  ]);
});

test('a snoozed card is hidden, and its next revision is not', async () => {
  // Two revisions under one card key, read by a hook for the single card and by another for the
  // list. Snoozing through the first must show in the second, and for revision 1 only.
  const cards = [1, 2].map((revision) => ({ cardKey: 'gift', revision }));
  const { result } = await render(() => ({
    first: useSnoozeDiscoverCard('gift', 1),
    all: useSnoozeDiscoverCards(cards),
  }));
  act(() => result.current.first.snoozeCard());
  expect(result.current.first.isHidden).toBe(true);
  expect(result.current.all.map(({ hidden }) => hidden)).toEqual([true, false]);
});

test('auto-earn is offered until every reward is on', async () => {
  const { result } = await render(() => ({ ...useAutoEarnMetadata(), ...useShowAutoEarnPill() }));
  await waitFor(() => expect(result.current.showAutoEarnPill).toBe(true));
  // Read after the wait, once the metadata has loaded; turning on each type listed here leaves
  // none to offer.
  const { inactiveAutoEarnTypes } = result.current;
  const sources = Object.fromEntries(inactiveAutoEarnTypes.map((type) => [type, true]));
  await act(() => result.current.updateAutoEarnSourceAsync(sources));
  await waitFor(() => expect(result.current.showAutoEarnPill).toBe(false));
});

// The title starts at 10 and is 100 wide. A pill at 126 leaves a gap of 16 and shows; one at 125
// leaves 15 and does not.
test.each([
  [126, true],
  [125, false],
])('a pill at %d, beside a title that ends at 110, shows: %p', async (x, shouldShowPill) => {
  // Stands in for a native view: it has only the method that the hook measures with, and answers
  // at once with a left edge and a width of 100.
  const at = (left: number) =>
    ({ measureInWindow: (answer) => answer(left, 0, 100, 20) }) as Pick<
      View,
      'measureInWindow'
    > as View;
  const { result } = await render(() => useHeaderOverlapDetection({ enabled: true }));
  // No header is rendered here, so the refs are filled by hand before the layout callback sets off
  // the measuring.
  result.current.headerLeftRef.current = at(10);
  result.current.headerRightRef.current = at(x);
  await act(async () => result.current.onHeaderRightLayout());
  expect(result.current).toMatchObject({ isMeasuring: false, shouldShowPill });
});

test('only an unseen card for this inbox counts as unread', async () => {
  // The fields that place a card in this inbox. Of the cards below, 'pro', 'web' and 'bare' differ
  // from 'new' in these extras, and 'gone' is dismissed.
  const extras = { platform: 'consumer', device: 'mobile', location: 'notification' };
  const card = { title: '', viewed: false, dismissed: false, pinned: false, created: 0, extras };
  jest.spyOn(customerMessaging, 'getContentCards').mockResolvedValue([
    { ...card, id: 'new' },
    { ...card, id: 'pro', extras: { ...extras, platform: 'pro' } },
    { ...card, id: 'web', extras: { ...extras, device: 'web' } },
    { ...card, id: 'bare', extras: undefined },
    { ...card, id: 'gone', dismissed: true },
  ]);
  const { result } = await render(() => useTap(hasAnyUnreadContentCard$));
  await waitFor(() => expect(result.current).toBe(true));
  act(() => markCardViewed('new'));
  // Marking 'new' as viewed is enough to turn the answer to false, which shows that none of the
  // other four had counted.
  expect(result.current).toBe(false);
});
