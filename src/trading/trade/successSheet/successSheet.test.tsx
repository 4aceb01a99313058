/*
 * Opens the sheet as a route of the rendered app, with a sandbox as its backend, and checks what a
 * customer reads and where the rows lead. A table covers the wording of the flows, and the tests
 * after it follow single cases through presses, store changes and requests. They share one backend
 * and the helpers `open`, `press` and `shows`.
 */
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { mapReferrerPlan } from '@frontend/rewards-core';
import { allocateStrategy } from '@frontend/zweb-internal-handlers';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { getCurrentRoute } from '../../../base/navigation/navigationRef';
import { openRoute } from '../../../base/navigation/openRoute';
import {
  addRecentlyTraded,
  canShowAppRatingSelector,
} from '../../../base/preferences/preferencesSlice';
import { queryClient } from '../../../base/queryClient';
import { BTC, buyOf, SOL, STOCK, saleOf } from '../success/testTrades';
import type { SuccessSheetParams } from './SuccessSheetParams';

// Replaces the request for a store review, so that the rating test can press through to the end
// without a real one.
jest.mock('../success/successOffers/requestStoreReview', () => ({
  requestStoreReview: jest.fn(),
}));

const backend = runSandbox();

/**
 * The flags are set before rendering, so the first render already sees them.
 */
function open(params: SuccessSheetParams, flags: Partial<DeclaredFlags> = {}) {
  setMockedFlags(flags);
  return renderRoute('SuccessSheet', { customer: 'demo@vorlan.test', params });
}

/**
 * Waits for the button to appear. A row's name can hold its description after its title, which is
 * why several callers match the start only.
 */
const press = async (name: string | RegExp) =>
  fireEvent.click(await screen.findByRole('button', { name }));
/**
 * Looks at the text of the whole page, where neighbouring elements join without a space, as in
 * "Bitcoin0.00260362". A string only has to be contained in it.
 */
const shows = (text: string | RegExp) =>
  waitFor(() => expect(document.body.textContent).toMatch(text));

const futures = {
  flow: 'Futures',
  usdAmount: '$90',
  asset: 'BTC',
  side: 'long',
  ticker: 'X',
} as const;
const earn = {
  flow: 'Earn',
  assetTicker: 'SOL',
  strategy: { id: 'flex' },
  nativeAmount: '2',
} as const;
const dexAmount = { value: '12.5', asset: 'USD', assetClass: 'currency' };

// Each row pairs a text with the params that should lead to it. `\s` also matches a no-break space
// between amount and unit. `(?! with)` is needed for the USD case, as "$90 BTC position" alone
// would match the title with a payment asset, too.
test.each<[string | RegExp, SuccessSheetParams]>([
  [/You bought Bitcoin0\.00260362\sBTC is in/, { flow: 'Trade', ...buyOf(BTC) }],
  ['1.25 shares for $250.00', { flow: 'Trade', ...saleOf(STOCK) }],
  [
    /Your order is queued.*\nWhen the market opens/,
    { flow: 'Trade', ...buyOf(STOCK, { equityOrderQueued: { type: 'market_closed' } }) },
  ],
  [
    'You sold $250.00 of TOP5',
    { flow: 'Trade', ...saleOf({ amount: '1', asset: 'TOP5', asset_class: 'bundle' }) },
  ],
  [/\$90 BTC position(?! with)/, { ...futures, paymentAsset: 'USD' }],
  ['$90 BTC position with USDG', { ...futures, paymentAsset: 'USDG' }],
  [
    'You pre-ordered $0.00 of ACME',
    { flow: 'Ipos', amount: '?', receiveAsset: 'ACME', ipoId: '1' },
  ],
  [
    'sell $12.50 of Moss',
    {
      flow: 'Dex',
      amount: { ...dexAmount, semantic: 'sell_spend' },
      tokenId: 't',
      tokenName: 'Moss',
      orderId: 'o',
    },
  ],
  [/You moved 2\S*\sSOL to Earn/, earn],
  [
    /You bought \$50 of SOL.*couldn’t move it/,
    { ...earn, spendAmount: '$50', allocationFailed: true },
  ],
  [/2\S*\sSOL is on its way to Earn/, { ...earn, isPending: true }],
  ['Your SOL isn’t earning yet', { ...earn, allocationFailed: true }],
])('the sheet says %s', async (text, params) => {
  await open(params);
  await shows(text);
});

test('what begins to earn today isn’t told to bond until today', async () => {
  const email = 'demo@vorlan.test';
  // The holdings come first, as the allocation below takes its 20 USDT from them.
  await backend.control('giveHoldings', { email, holdings: [{ asset: 'USDT', amount: '20' }] });
  // Starts the app on another screen, so that the allocation exists before the sheet opens and
  // asks for it.
  await renderRoute('Documents', { customer: email });
  const strategy = { id: 'instant-USDT' };
  await allocateStrategy({ path: { strategyId: strategy.id }, payload: { amount: '20' } });
  // The text must be missing after the strategy has answered, not merely before. The test
  // therefore waits for a further call and then for all queries to rest.
  const before = await backend.calls('GET /earn/allocations');
  act(() => {
    openRoute('SuccessSheet', { ...earn, assetTicker: 'USDT', strategy, nativeAmount: '20' });
  });
  await shows(/You moved 20/);
  await waitFor(async () =>
    expect(await backend.calls('GET /earn/allocations')).toBeGreaterThan(before),
  );
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(document.body.textContent).not.toContain('It bonds');
});

test('a buy leads on to an alert for its asset', async () => {
  await open({ flow: 'Trade', ...buyOf(BTC) });
  await press(/^Tell me when the price moves/);
  await shows('Bitcoin alert');
});

test('a one-time sheet stays although it marks itself as seen', async () => {
  const referrerPlan = mapReferrerPlan({
    name: 'plan',
    code: 'code',
    eligible_regions: [],
    conditions: [],
    reward_per_user: { asset_transfer: { asset: 'USD', amount: '25' } },
  });
  const { store } = await open(
    { flow: 'Trade', ...buyOf(BTC, { reward: { referrerPlan } }) },
    { iaBuyUpsellSheet: true },
  );
  // Waits for the mark first and looks for the title after it, so a sheet that went away on the
  // store change would fail here.
  await waitFor(() => expect(store.getState().app.hasSeenBuySuccessSheet).toBe(true));
  await shows('You bought $250.00 of Bitcoin');
});

test('the auto-earn offer waits for its checks, and is turned on from its row', async () => {
  await open({ flow: 'Trade', ...buyOf(SOL) }, { iaAutoEarnUpsellSheet: true });
  await press(/^Turn on Auto Earn/);
  // The row's own words: the toast has the same title, and is a button for as long as it stays.
  await shows(/Auto Earn is onAbout/);
  // One press must lead to exactly one request.
  expect(await backend.calls('PUT /earn/auto/set')).toBe(1);
});

test('a buy is told as done while it isn’t known what to offer next', async () => {
  // Holds the strategies back for 1.5 seconds, which leaves a span in which the offer is still
  // undecided.
  await backend.fault({ route: 'GET /earn/strategies', answerDelayMs: 1500 });
  await open({ flow: 'Trade', ...buyOf(SOL) }, { iaAutoEarnUpsellSheet: true });
  await shows('You bought Solana');
  // Asked at once and without waiting, as a spinner that came and went would otherwise be missed.
  expect(screen.queryByRole('progressbar')).toBeNull();
  await screen.findByRole('button', { name: /^View receipt/ });
});

test('who has traded a few assets is asked for a rating, once', async () => {
  const { store } = await open({ flow: 'Trade', ...buyOf(BTC) });
  // The assets are added while the sheet is open, so the question depends on the state at the time
  // "Done" is pressed.
  act(() => {
    for (const asset of [BTC, SOL, STOCK]) store.dispatch(addRecentlyTraded(asset));
  });
  await press('Done');
  await shows('Enjoying');
  expect(getCurrentRoute()).toBe('AppRaterPanel');
  // Merely having been asked is enough: the selector turns false before any answer is given.
  await waitFor(() => expect(canShowAppRatingSelector(store.getState())).toBe(false));

  await press('Rate the app');
  await shows('Thank you');
  await press('Done');
  await waitFor(() => expect(getCurrentRoute()).toBe('HomeTabs'));
});
