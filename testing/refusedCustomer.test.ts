/*
 * Walks a customer along each road that ends in an order, then has the backend refuse the last
 * press and checks what the screen says. ROADS is a table: each entry opens a screen, may take
 * some steps, and names the button to press and the text expected. The suite at the end runs each
 * entry under two situations, against one sandbox that is reset before each test.
 */
import { EarnMode } from '@frontend/earn-sdk';
import { getPrivy } from '@frontend/hybrid-earn-sdk';
import { clearMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { setLocalExperiments } from '@frontend/statsig';
import { act, fireEvent, screen } from '@testing-library/react';
import type { RootParamList } from '../src/base/navigation/routes';
import { setPtlPaymentMethod } from '../src/trading/trade/ptlSlice';
import { draftPosition, openOffering, reviewToken, toPreOrder } from './money/roads';
import { at, findButton, type Steps, shows, take } from './money/steps';
import { runSandbox } from './runSandbox';

const backend = runSandbox();
const customer = 'demo@vorlan.test';

interface Road {
  open: (customer: string) => unknown;
  steps?: Steps;
  press: string;
  /** Where nothing is due. */
  told?: RegExp;
}

const coin = (asset: string) => ({ asset, asset_class: 'currency' });
/**
 * Returns a function that opens the review step, as a road's open must be. Values in order replace
 * the defaults: the bundle puts TOP10 in place of ADA and keeps the amount of 100 and USD as the
 * means to pay.
 */
const review =
  (order: object = {}) =>
  async () => {
    const USD = coin('USD');
    const buy = { tradeType: 'buy', spendAsset: USD, receiveAsset: coin('ADA'), inputAsset: USD };
    const params = { screen: 'Review', params: { ...buy, amount: '100', ...order } };
    const { store } = await at('Trade', params as never)(customer);
    // Possible only after the screen is open, because the store comes from there.
    act(() => void store.dispatch(setPtlPaymentMethod({ type: 'balance', id: 'USD' })));
  };
/**
 * Starts from a SOL stake, and params win: VAULT replaces both the asset and the strategy.
 */
const openEarn = (params: Partial<RootParamList['EarnAmountInputFlow']>) =>
  at('EarnAmountInputFlow', {
    mode: EarnMode.allocate,
    asset: 'SOL',
    strategyId: 'bonded-SOL',
    ...params,
  });
/**
 * A step given as a function: the vault roads sign in to the wallet with it before they go on to
 * the amount.
 */
const enterWallet = () => getPrivy().loginWithCode({ email: customer, code: '123456' });
const VAULT = { asset: 'USDC', strategyId: 'vault-balanced' };
const TRADE = { press: 'SubmitOrder', told: /Trading is locked on your account.*Contact support/ };

/** The screen below the sheet, which stays, says so too. */
const ALSO_BELOW =
  /Trading is locked on your account.*Contact support.*Your account can’t do this.*Contact support/;

/** All roads on which the backend asks whether the customer may trade. */
const ROADS: Record<string, Road> = {
  'a buy': { open: review(), ...TRADE },
  'a bundle': {
    open: review({ receiveAsset: { asset: 'TOP10', asset_class: 'bundle' } }),
    ...TRADE,
  },
  'a recurring order': { open: review({ recurringInterval: 'week' }), ...TRADE },
  'small balances': { open: at('DustSweep'), steps: ['Review'], press: 'Confirm conversion' },
  'a futures position': {
    open: draftPosition,
    steps: ['SelectedPaymentMethod', 'FuturesPaymentMethod-USD', ...'100', 'Submit button'],
    press: 'Open long position',
    told: /You can close futures positions, but not open new ones/,
  },
  'a token on a chain': { open: reviewToken('50'), press: 'SubmitDexOrder' },
  'a stake': {
    open: openEarn({ skipToReview: true, nativeAmount: '2' }),
    press: 'Stake',
    told: ALSO_BELOW,
  },
  'several stakes': {
    open: at('MultiAssetStaking'),
    steps: ['Review'],
    press: 'Stake all',
    told: ALSO_BELOW,
  },
  'a vault': {
    open: openEarn(VAULT),
    steps: [enterWallet, 'Convert', 'All BTC', 'Review'],
    press: 'Allocate',
    told: ALSO_BELOW,
  },
  'a purchase for a vault': {
    open: openEarn(VAULT),
    steps: [enterWallet, 'Buy', '5', '0', 'Review'],
    press: 'Buy and earn',
    told: ALSO_BELOW,
  },
  'a pre-order': { open: openOffering(false), steps: toPreOrder, press: 'Place pre-order' },
};

beforeEach(() => {
  setLocalExperiments({ futures_instant_payments: 'A' });
  // Returned so that Jest waits for the reset before the test begins.
  return backend.reset();
});
afterEach(() => clearMockedFlags());

describe.each(Object.entries(ROADS))('%s', (_name, road) => {
  // Roads without a text of their own expect the general refusal.
  const { open, steps, press, told = /Your account can’t do this.*Contact support/ } = road;

  test.each([
    ['usTerms', /We’ve updated our terms|Terms of service/i],
    ['tradingLocked', told],
  ] as const)('is refused under “%s”, and says what helps', async (situation, text) => {
    await open(customer);
    await take(steps, backend);
    const button = await findButton(press);
    // Set only once the last button is there, so the way to it runs as for an unrestricted
    // customer and the refusal answers the press itself.
    await backend.situations({ [customer]: [situation] });
    fireEvent.click(button);
    await shows(text);
    // New terms are something the customer can accept alone, so support isn't offered. The check
    // counts only after the text has shown; earlier, nothing would be found in either case.
    if (situation === 'usTerms') expect(screen.queryByText('Contact support')).toBeNull();
  });
});
