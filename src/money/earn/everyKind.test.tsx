/*
 * Takes money into and out of each kind of strategy through the real screens, with a sandbox
 * backend whose clock can be moved. The main test is a table: each row allocates, checks what the
 * screens say, lets any holding time pass, withdraws, and compares the free balance with the one
 * at the start. The other tests cover sparse answers, shares of a holding, closed vaults and an
 * asset held in two places. The backend is reset before each test, since they all leave holdings,
 * faults or a moved clock behind.
 */
import { EarnMode } from '@frontend/earn-sdk';
import { getPrivy } from '@frontend/hybrid-earn-sdk';
import {
  allocateStrategy,
  getPortfolioDetail,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { act, screen } from '@testing-library/react';
import { shownText, shows, take } from '../../../testing/money/steps';
import { renderApp, renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { openRoute } from '../../base/navigation/openRoute';
import type { AssetSectionProps } from '../../trading/assetView';
import { EarnSection } from './assetPage/EarnSection';
import { useAssetAllocate } from './gates/useAssetAllocate';

const backend = runSandbox();
const customer = 'demo@vorlan.test';
const DAY_MS = 86_400_000;

/**
 * The two times are independent, and one left out counts as 0. DOT has both: it can be asked back
 * after 1 day and arrives 28 days after that. LTC only waits, the fixed term is only held, and
 * USDT does neither.
 */
interface Kind {
  asset: string;
  /**
   * Kept as text because it goes into the route as it is; a number is made of it only for display.
   */
  amount: string;
  strategyId: string;
  /** The buttons that put it in and take it out. */
  buttons: readonly [string, string];
  /** In days: until it can be asked back, and until it is back then. */
  heldFor?: number;
  wait?: number;
}

const STAKING = ['Stake', 'Unstake'] as const;
const OTHERS = ['Allocate', 'Withdraw'] as const;

/**
 * Asks the backend directly instead of reading a screen. Gives undefined when the asset isn't in
 * the portfolio.
 */
const readFree = async (asset: string) =>
  selectResult(await getPortfolioDetail({ query: {} as never })).assets.find(
    (each) => each.asset === asset,
  )?.avail_trade;

/** From the backend's time, as every screen writes it: "Jan 3". */
const dayIn = async (days: number) =>
  new Date((await backend.advanceClock(0)) + days * DAY_MS).toLocaleDateString('en-US', {
    month: 'short',
    day: 'numeric',
  });

/**
 * Moves within the app that is already rendered, unlike `renderRoute`. The `void` keeps `act` from
 * getting a return value it might treat as a promise.
 */
const open = (...route: Parameters<typeof openRoute>) => act(() => void openRoute(...route));

beforeEach(() => backend.reset());

test.each<[string, Kind]>([
  [
    'staking',
    {
      asset: 'DOT',
      amount: '2.5',
      strategyId: 'bonded-DOT',
      buttons: STAKING,
      heldFor: 1,
      wait: 28,
    },
  ],
  [
    'staking that pays in another coin',
    {
      asset: 'BTC',
      amount: '0.02',
      strategyId: 'bonded-BTC',
      buttons: STAKING,
      heldFor: 1,
      wait: 7,
    },
  ],
  [
    'a bond off any chain',
    { asset: 'LTC', amount: '2.5', strategyId: 'bonded-LTC', buttons: OTHERS, wait: 14 },
  ],
  [
    'a fixed term',
    { asset: 'USDC', amount: '250', strategyId: 'timed-USDC', buttons: OTHERS, heldFor: 90 },
  ],
  ['instant', { asset: 'USDT', amount: '25', strategyId: 'instant-USDT', buttons: OTHERS }],
  ['custody', { asset: 'LINK', amount: '2.5', strategyId: 'custody-LINK', buttons: OTHERS }],
  ['a vault', { asset: 'USDC', amount: '25', strategyId: 'vault-high-yield', buttons: OTHERS }],
  [
    'the bitcoin vault',
    { asset: 'BTC', amount: '0.02', strategyId: 'vault-btc', buttons: OTHERS, wait: 1 },
  ],
])('what goes into %s is seen everywhere, and comes out again', async (_name, kind) => {
  const { asset, amount, strategyId, buttons, heldFor = 0, wait = 0 } = kind;
  // 500 covers the largest amount in the table, the 250 of the fixed term.
  await backend.control('giveHoldings', { email: customer, holdings: [{ asset, amount: '500' }] });
  const flow = { asset, strategyId, skipToReview: true, nativeAmount: amount };
  // At least two decimals, as the screens write it: "2.5" becomes "2.50 DOT" and "250" becomes
  // "250.00 USDC".
  const written = `${Number(amount).toLocaleString('en-US', { minimumFractionDigits: 2 })} ${asset}`;
  // Worked out now, because the term counts from the allocation and the clock is moved further
  // down.
  const release = await dayIn(heldFor);

  await renderRoute('EarnAmountInputFlow', {
    customer,
    params: { ...flow, mode: EarnMode.allocate },
  });
  await getPrivy().loginWithCode({ email: customer, code: '123456' });
  // Read before the button is pressed, so it still includes the amount about to be moved.
  const before = await readFree(asset);
  await take([buttons[0]], backend);
  await shows(new RegExp(`You moved ${written} to Earn${heldFor ? `.*until ${release}` : ''}`));

  // The asset's earnings, and what can be done with this part of them.
  open('EarnAssetEarningScreen', { asset });
  await shows(new RegExp(written));
  const params = {
    asset,
    strategyId,
    restaking: false,
    showAllStrategiesAllocationPercentages: false,
  };
  open('EarnStrategyOptionSheet', params);
  await shows(heldFor ? new RegExp(`You can withdraw from ${release}`) : /Withdraw/);
  if (heldFor) {
    // The extra 0.01 day, a little over 14 minutes, puts the clock past the end of the term and
    // not right on it.
    await backend.advanceClock((heldFor + 0.01) * DAY_MS);
  }

  await renderRoute('EarnStrategyOptionSheet', { customer, params });
  await getPrivy().loginWithCode({ email: customer, code: '123456' });
  // Counts from the clock as it is now, after the holding time: for DOT, 28 days from the
  // withdrawal, not from the allocation.
  const back = await dayIn(wait);
  // Held once, but with no wait after it: in this table, only the fixed term of 90 days.
  const isTermOver = heldFor > 0 && wait === 0;
  if (isTermOver) await shows(/You can withdraw now/);
  await take(['Withdraw', 'Max', 'Review'], backend);
  // Label and value stand in separate elements, so their texts meet without a space.
  if (isTermOver) await shows(/Time to withdrawInstant/);
  // This confirms the review. For the kinds that aren't staked it is a second "Withdraw", after
  // the one that opened the flow.
  await take([buttons[1]], backend);
  await shows(
    wait
      ? new RegExp(`is on its way out of Earn.*locked until ${back}`)
      : /You took .* out of Earn/,
  );
  // Money on its way out must be listed as pending with the same date, and only counts as free
  // once the clock has passed it.
  if (wait) {
    open('PendingEarnAllocations');
    await shows(new RegExp(`${asset}.*until ${back}`));
    await backend.advanceClock((wait + 0.01) * DAY_MS);
  }
  // At least as much, not exactly: taking out the maximum may bring earnings along. An asset
  // missing from the portfolio gives NaN and fails here.
  expect(Number(await readFree(asset))).toBeGreaterThanOrEqual(Number(before));
  expect(shownText()).not.toMatch(/NaN|undefined/);
});

test.each([
  ['DOT', 'bonded-DOT', STAKING],
  ['USDC', 'vault-high-yield', OTHERS],
])(
  '%s goes in and out where the backend tells no more than it must',
  async (asset, strategyId, buttons) => {
    await backend.control('giveHoldings', {
      email: customer,
      holdings: [{ asset, amount: '500' }],
    });
    // Set before the first render, so that no screen has seen a fuller answer.
    await backend.answerSparsely();
    const flow = { asset, strategyId, skipToReview: true, nativeAmount: '25' };
    await renderRoute('EarnAmountInputFlow', {
      customer,
      params: { ...flow, mode: EarnMode.allocate },
    });
    await getPrivy().loginWithCode({ email: customer, code: '123456' });
    await shows(new RegExp(`Allocate 25.00 ${asset}`));
    // Not even the rate is told: what isn't known is left out, and is no "0%".
    expect(shownText()).not.toMatch(/\b0%|NaN|undefined/);
    await take([buttons[0]], backend);
    await shows(/You moved/);
    // Two days get past the one day for which staked DOT is held.
    await backend.advanceClock(2 * DAY_MS);
    await renderRoute('EarnAmountInputFlow', {
      customer,
      params: { ...flow, mode: EarnMode.deallocate },
    });
    await getPrivy().loginWithCode({ email: customer, code: '123456' });
    await take([buttons[1]], backend);
    // Covers both outcomes: DOT has a wait ahead of it, while the vault pays out at once.
    await shows(/on its way out of Earn|out of Earn/);
  },
);

test('the share of one strategy is one of all that is held', async () => {
  const openStrategy = (strategyId: string) =>
    renderRoute('EarnStrategyOptionSheet', {
      customer,
      params: {
        asset: 'USDC',
        strategyId,
        restaking: false,
        showAllStrategiesAllocationPercentages: false,
      },
    });
  await openStrategy('vault-balanced');
  await shows(/40% of your USDC is allocated/);
  // With nothing else in this strategy, 750 shown as 25% puts the whole at about 3,000 USDC. That
  // whole has to include what is allocated, or moving money into Earn would change it.
  await allocateStrategy({ path: { strategyId: 'timed-USDC' }, payload: { amount: '750' } });
  await backend.advanceClock(DAY_MS);
  await openStrategy('timed-USDC');
  await shows(/25% of your USDC is allocated/);
});

test('an asset that can only be put in and out at once has its place on its page', async () => {
  // The cast lets the section be rendered with nothing but the ticker filled in.
  await renderApp(() => <EarnSection {...({ asset: { asset: 'USDT' } } as AssetSectionProps)} />, {
    customer,
  });
  await screen.findByText('Earn');
});

/**
 * Shows nothing while loading, so the text searched for can only come from a settled answer. The
 * boolean is made a string because React renders nothing for true or false.
 */
function Closed() {
  const { isClosed, isLoading } = useAssetAllocate('USDC');
  return isLoading ? null : <p>{String(isClosed)}</p>;
}

test.each([
  ['2', 'true'],
  ['5', 'false'],
])(
  'of 5 in a closed vault %s are on their way back: more can be asked for: %s',
  async (native, shown) => {
    // Answers a list route with exactly one item, in the envelope the backend uses.
    const answerWith = (route: string, item: object) =>
      backend.fault({ route, body: { result: { items: [item] }, errors: [] } });
    await answerWith('GET /earn/strategies', {
      id: 'vault',
      asset: 'USDC',
      lock_type: { type: 'hybrid' },
      yield_source: { type: 'defi' },
      can_deallocate: true,
    });
    // The vault always holds 5. With 2 unbonding, 3 can still be asked back and `isClosed` is
    // true; with all 5 unbonding nothing is left to ask for, and it is false.
    await answerWith('GET /earn/allocations', {
      strategy_id: 'vault',
      native_asset: 'USDC',
      amount_allocated: {
        total: { native: '5', converted: '5' },
        unbonding: { native, converted: native },
      },
    });
    await renderApp(Closed, { customer });
    await screen.findByText(shown);
  },
);

test('who has an asset in two places says from which it comes back', async () => {
  // `allocateStrategy` names no customer, so the app is first rendered for one; which screen it
  // shows doesn't matter here.
  await renderRoute('Documents', { customer });
  await allocateStrategy({ path: { strategyId: 'restaked-ETH' }, payload: { amount: '0.5' } });
  await backend.advanceClock(2 * DAY_MS);
  // No strategy is named, which is why the flow has to ask for the place first.
  const params = { asset: 'ETH', mode: EarnMode.deallocate };
  await renderRoute('EarnAmountInputFlow', { customer, params });
  await shows(/Where do you want to withdraw ETH from\?/);
  await take([/^Restaking, 0\.50 ETH/, 'Continue', 'Max'], backend);
  // The maximum is the 0.5 in the chosen place, not the sum of both.
  await shows(/Unstake ETH0\.5/);
});
