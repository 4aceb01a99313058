/*
 * Runs the deposit flow in the rendered app against a sandbox backend and checks what the customer
 * reads at each point. A test first bends the backend (situations, faults, its clock, the choice
 * of API), then opens the flow, presses texts and waits for the next ones. That order matters,
 * because the flow starts asking as soon as it is rendered. `deposit` opens it in the tests up to
 * the last, which comes to it from a trade. The sandbox is shared by the tests and reset after
 * each of them.
 */
import {
  accountSettingsSelector,
  setAccountSettings,
} from '@frontend/monorepo-user-account-legacy';
import { setLocalExperiments } from '@frontend/statsig';
import { persistentStorage, toSyncStorage } from '@frontend/storage';
import { listDepositStatusCacheKeys, operationKeyPrefix } from '@frontend/zweb-internal-handlers';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { shows } from '../../../../testing/money/steps';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { openRoute } from '../../../base/navigation';
import { queryClient } from '../../../base/queryClient';

const sandbox = runSandbox();
afterEach(() => sandbox.reset());

beforeEach(() => {
  toSyncStorage(persistentStorage).removeItem('methodInstructions');
  toSyncStorage(persistentStorage).removeItem('networkInstructions');
});

/** An activation takes the backend three seconds, and is asked about every two. */
const press = async (name: string | RegExp) =>
  fireEvent.click((await screen.findAllByText(name)).at(-1) as HTMLElement);

const deposit = (asset: string, customer: string) =>
  renderRoute('OneFunding', {
    customer,
    params: { entrypointDescriptor: { type: 'depositAsset', payload: { asset } } },
  });

const GATES = ['funding_api_v1_shadow', 'funding_api_v1_switchover', 'funding_api_v0_kill'];

/**
 * The three gates move together: “newer” turns them all on, and another word turns them all off.
 * It has to run before the flow is rendered, or the flow could begin with the other API.
 */
function offerApi(generation: string): void {
  const experiments = Object.fromEntries(GATES.map((gate) => [gate, generation === 'newer']));
  setLocalExperiments(experiments);
}

// Both customers ask for the same asset, so a different first text can come only from the
// customer.
test.each([
  ['demo', 'I understand'],
  ['totp', 'Your SOL will earn rewards'],
])('%s, who has Auto Earn on or not, reads first: %s', async (customer, text) => {
  await deposit('SOL', customer);
  await screen.findByText(text);
});

test('a lock on deposits that no verification lifts leads to support', async () => {
  await sandbox.situations({ 'demo@vorlan.test': ['noStockAccount'] });
  const { store } = await deposit('XLM', 'demo');
  // The account settings must have reached the store first. Were the flags dispatched earlier, the
  // settings that arrive later could replace them and the lock would be gone.
  await waitFor(() => expect(accountSettingsSelector(store.getState())).toBeDefined());
  const flag_layers = [{ active: true, period_expired: true }];
  act(() => void store.dispatch(setAccountSettings({ flag_layers } as never)));
  await screen.findByText('We need a few details from you');
  await screen.findByText('Contact support');
});

describe.each(['older', 'newer'])('with the %s API', (generation) => {
  beforeEach(() => offerApi(generation));

  test('a first address is made once, again after a failure, and shown whatever the list says', async () => {
    // In the newer API both routes are POST, the list included, so the method alone doesn't tell
    // making an address from reading the list.
    const [route, list] =
      generation === 'older'
        ? ['POST /deposits/addresses', 'GET /deposits/addresses']
        : ['POST /funding/v1/deposit-address', 'POST /funding/v1/claimed-addresses'];
    await sandbox.fault({ route, status: 500 });
    await deposit('XLM', 'empty');
    await press('I understand');
    const retry = await screen.findByRole('button', { name: 'Try again' });
    await sandbox.endFaults();
    // This comes after `endFaults`, which would lift it too. With the list failing from here on,
    // the address can reach the screen only from the answer that made it.
    await sandbox.fault({ route: list, status: 500 });
    fireEvent.click(retry);
    await screen.findByText('Memo');
    // Two calls are the one that failed and the one behind “Try again”. A third would mean that an
    // address was asked for although there was one.
    expect(await sandbox.calls(route)).toBe(2);
  });

  test('a network shows the mark of its own coin, and not a letter', async () => {
    await deposit('USDC', 'demo');
    const card = await screen.findByLabelText(/^Ethereum, /);
    // A letter in place of the mark would be part of the text and come first, as in “EEthereum”,
    // which the pattern refuses.
    expect(card.textContent).toMatch(/^Ethereum/);
  });

  test('a minimum is written alike before the address and beside it', async () => {
    await deposit('XLM', 'demo');
    await screen.findByText('2 XLM minimum');
    await press('I understand');
    // A string has to match the whole text of an element, so “2 XLM minimum” doesn't satisfy this:
    // the amount must stand by itself beside the address.
    await screen.findByText('2 XLM');
  });

  test('an account of one’s own is activated first, and needs no reference', async () => {
    await deposit('EUR', 'totp');
    await press('Bank transfer');
    await press(/OpenPayd/);
    await press('Activate');
    await press('I understand');
    await screen.findByText(/^MT84 MALT/);
    // The absence is checked only after the account number is there. Earlier it would hold merely
    // because no details were shown yet.
    expect(screen.queryByText('Reference')).toBeNull();
    await press('See your limits');
    await screen.findAllByText(/a day$/);
  });
});

test('an address that doesn’t last is shown with its end', async () => {
  offerApi('older');
  await sandbox.situations({ 'empty@vorlan.test': ['expiringAddresses'] });
  await deposit('XLM', 'empty');
  await press('I understand');
  await screen.findByText('Valid until');
  // The pattern wants a year and, after it, a time: “3 May 2031, 14:05” fits, a date alone
  // doesn't.
  screen.getByText(/ 20\d\d\b.* \d+:\d\d/);
});

test('a start by the newer API whose assets cannot be loaded says so', async () => {
  offerApi('newer');
  await sandbox.fault({ route: 'GET /funding/v1/{direction}/assets', status: 503 });
  await deposit('XLM', 'demo');
  const retry = await screen.findByRole('button', { name: 'Try again' });
  await sandbox.endFaults();
  fireEvent.click(retry);
  await screen.findByText('I understand');
});

test('a missed look for what has arrived is told only once it has long been out of sight', async () => {
  await deposit('XLM', 'demo');
  await press('I understand');
  await screen.findByText('Memo');
  const refetch = () =>
    act(async () => {
      // The prefix matches the status queries whatever their parameters, so the test needn't know
      // with which ones the screen asks.
      const queryKey = operationKeyPrefix(listDepositStatusCacheKeys());
      await queryClient.refetchQueries({ queryKey });
      // Its readers hear of it a moment later.
      await new Promise((resolve) => setTimeout(resolve, 10));
    });
  await refetch();
  await sandbox.fault({ route: 'GET /deposits/status', status: 404 });
  // This look fails, but the one before it succeeded a moment ago, so nothing may be said yet.
  await refetch();
  expect(screen.queryByText(/what has arrived/)).toBeNull();
  // Moves only the app's idea of now, by a minute. The next failed look then finds the last good
  // one 60 seconds old, and the message is due.
  const now = Date.now() + 60_000;
  jest.spyOn(Date, 'now').mockReturnValue(now);
  await refetch();
  screen.getByText(/what has arrived/);
  // `Date.now` would otherwise stand still for the tests that follow.
  jest.restoreAllMocks();
});

// The shift is longer than the hour itself, so reading the backend's time by the device's clock
// would show. At 70 minutes fast, the request would seem to have ended 10 minutes ago; at 70 slow,
// it would seem to last 2:10:00.
test.each([70, -70])(
  'a Lightning request lasts an hour, by a clock that is %i minutes fast',
  async (fast) => {
    await sandbox.advanceClock(-fast * 60_000);
    await deposit('BTC', 'demo');
    await press(/^Lightning/);
    await screen.findByText('Create request');
    // A string is walked by character: 0, a point, 0, 0, 2. Each press is awaited, so the digits
    // arrive in order.
    for (const key of '0.002') await press(key);
    await press('Create request');
    await screen.findByTestId('DepositQRCode');
    await screen.findByText(/^(1:00:00|01:00:00|60:00|59:\d\d)$/);
  },
);

test('a Lightning payment without a time, made before the first look, is told of', async () => {
  await sandbox.answerSparsely();
  await deposit('BTC', 'demo');
  await press(/^Lightning/);
  await screen.findByText('Create request');
  for (const key of '0.002') await press(key);
  // Holds back one status answer for half a second, which leaves time to pay before the first look
  // is over.
  await sandbox.fault({ route: 'GET /deposits/status', delayMs: 500, times: 1 });
  await press('Create request');
  await screen.findByTestId('DepositQRCode');
  await sandbox.control('payLightningRequest', { email: 'demo@vorlan.test' });
  await screen.findByText(/is in your portfolio/);
});

// Three assets are in play: the trade below is open on SOL, the deposit is in USD, and the button
// must turn the trade to BTC.
test('“Buy Bitcoin” buys it, though the deposit was begun for another coin', async () => {
  setLocalExperiments({ funding_success_trade_cta: 'variant_b' });
  const params = { tradeType: 'buy', contextualAsset: 'SOL' } as const;
  await renderRoute('Trade', { customer: 'demo', params });
  await shows(/1 SOL = /);
  const payload = { asset: 'USD', method: 'Dart Bank (Fedwire)' };
  const entrypointDescriptor = { type: 'depositAsset', payload } as const;
  act(() => openRoute('OneFunding', { entrypointDescriptor }));
  await press('I understand');
  await shows(/Routing number/);
  await sandbox.control('sendDeposit', { email: 'demo@vorlan.test', asset: 'USD', amount: '500' });
  // Moves the sandbox's clock on by a minute, so that the deposit can get as far as offering the
  // purchase.
  await sandbox.advanceClock(60_000);
  await press('Buy Bitcoin');
  await shows(/1 BTC = /);
});
