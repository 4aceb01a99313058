/*
 * Plays whole withdrawals through the rendered screens against a sandbox backend, and checks both
 * what the customer reads and what the backend has recorded. The helpers build on each other: one
 * finds a button that takes a press, one types an amount, and one goes on to the confirmation and
 * hands back its button unpressed. A test can therefore arrange a fault, a dearer fee or an
 * earlier withdrawal between the review and the tap. The central cases run once for each setting
 * of the API gates, the others with the gates off.
 */
import {
  createWithdrawal,
  getWithdrawalStatus,
  METHOD_NAMES,
  unsettledWithdrawal,
} from '@frontend/funding-sdk';
import { applyServiceOverrides } from '@frontend/statsig';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';

const backend = runSandbox();

const customer = 'demo@vorlan.test';
const SUBMIT = 'POST /withdrawals';
/**
 * Switched together, so that a test sees either all of them on or all of them off, and no stage in
 * between.
 */
const GATES = ['funding_api_v1_shadow', 'funding_api_v1_switchover', 'funding_api_v0_kill'];
const ON_ITS_WAY = 'Your withdrawal is on its way';

const setNewerApi = (isOn: boolean) =>
  applyServiceOverrides({
    flags: {},
    experiments: Object.fromEntries(GATES.map((gate) => [gate, isOn])),
  });

// Runs before the `beforeEach` inside the `describe` block, which can therefore turn the gates on
// again for its own tests.
beforeEach(async () => {
  setNewerApi(false);
  await backend.reset();
});
// The test of the 500 ends with a withdrawal still unsettled, and that must not reach the next
// test.
afterEach(() => unsettledWithdrawal.reset());

/** Of the screen on top, once it takes a press. */
async function button(name: string | RegExp) {
  // Matches by label come first in the list and matches by text after them, and `findLast` takes
  // the last one that is enabled. With two screens mounted, the later in the document wins among
  // matches of the same sort.
  const element = await waitFor(() => {
    const found = [...screen.queryAllByLabelText(name), ...screen.queryAllByText(name)]
      .map((each) => each.closest('button, [role=button]'))
      .findLast((each) => each && each.getAttribute('aria-disabled') !== 'true');
    // The throw is what makes `waitFor` look again. Returning nothing would end the wait at once.
    if (!found) throw new Error(`No button ${name}`);
    return found;
  });
  // A button that an answer has just enabled hears of it only in an effect, a turn later.
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  return element;
}
const press = async (name: string | RegExp) => fireEvent.click(await button(name));

/**
 * Types the way a customer does, one key at a time: '0.1' becomes presses of 0, the point and 1.
 * The wait for the available balance comes first, so that no key is pressed before the screen
 * knows it.
 */
async function enter(amount: string, asset = 'ETH', method = 'Ether (Hex)') {
  const entrypointDescriptor = { type: 'withdraw', payload: { asset, method } } as const;
  await renderRoute('OneFunding', { customer, params: { entrypointDescriptor } });
  await screen.findByText(/ available$/);
  for (const key of amount) await press(key);
}

/**
 * An asset or method left out arrives in `enter` as undefined, which lets the defaults there
 * apply, so `review()` alone means 0.1 ETH.
 */
async function review(amount = '0.1', asset?: string, method?: string) {
  await enter(amount, asset, method);
  await press('Review');
  return button('Confirm withdrawal');
}

/**
 * What the backend holds rather than what the screen claims. Entries without a request id are left
 * out.
 */
const made = async () =>
  (await getWithdrawalStatus()).data.result.filter(({ request_id }) => request_id);

describe.each([
  ['older', false],
  ['newer', true],
])('with the %s API', (_, isNewer) => {
  beforeEach(() => setNewerApi(isNewer));

  test('what the confirmation shows leaves the ledger once, however often it is tapped', async () => {
    const confirm = await review();
    await screen.findByText('To Hardware wallet');
    // `textContent` joins labels and values without a gap, hence the run-on pattern. `\s` also
    // accepts a non-breaking space between number and unit. The total is 0.1 + 0.0005 = 0.1005.
    expect(document.body.textContent).toMatch(/receives0\.1\sETHFee0\.0005\sETHTotal0\.1005\sETH/);
    // Keeps the request open for a while, so that the further taps fall before its answer.
    await backend.fault({ route: SUBMIT, delayMs: 200 });
    // Two taps with no wait between them, then a third once the withdrawal has been noted as
    // unsettled: both moments at which a second request could slip out.
    fireEvent.click(confirm);
    fireEvent.click(confirm);
    await waitFor(() => expect(unsettledWithdrawal.get()).not.toBeNull());
    fireEvent.click(confirm);
    await screen.findByText(ON_ITS_WAY);
    // The recorded amount includes the fee: it is the 0.1005 of the total, not the 0.1 that was
    // typed.
    expect(await made()).toMatchObject([{ amount: '0.1005', fee: '0.0005', asset: 'ETH' }]);
    // Counts requests as well, because a ledger with a single entry would not reveal a second
    // request that the backend had turned down.
    expect(await backend.calls(SUBMIT)).toBe(1);
  });

  test('a lost answer of a bank transfer is found by its id, and not sent again', async () => {
    const confirm = await review('25', 'USD', METHOD_NAMES.ACH);
    // Here the backend does record the withdrawal and only its answer goes missing, unlike the 500
    // below, after which the ledger stays empty.
    await backend.fault({ route: SUBMIT, loseAnswer: true });
    fireEvent.click(confirm);
    await screen.findByText(ON_ITS_WAY);
    expect(await made()).toMatchObject([{ amount: '25', asset: 'USD' }]);
    expect(await backend.calls(SUBMIT)).toBe(1);
  });

  test('after a 500 the outcome isn’t known, and nothing offers to send again', async () => {
    const confirm = await review();
    await backend.fault({ route: SUBMIT, status: 500 });
    fireEvent.click(confirm);
    await screen.findByText(/^Checking whether/);
    // The argument is worked out after the spy is in place, but a fresh spy still calls the real
    // clock, so this is the present plus 30 seconds. From then on `Date.now` stands still at that
    // moment.
    const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 30_000);
    // Restored in `finally`, so that a failed wait doesn't leave the clock frozen for the tests
    // after it.
    await screen.findByTestId('UnknownOutcome').finally(() => later.mockRestore());
    expect(screen.queryByText('Confirm withdrawal')).toBeNull();
    expect(await made()).toEqual([]);
    // The note has to outlive the failure, since it is what a later visit can use to ask about
    // this withdrawal.
    expect(unsettledWithdrawal.get()).not.toBeNull();
  });

  test('a fee that has risen is shown before anything leaves', async () => {
    const confirm = await review();
    // Raised after the review was drawn, so the customer has agreed to a fee that no longer holds:
    // 0.0005 × 4 = 0.002, which makes the total 0.102.
    await backend.control('surgeNetworkFee', { network: 'Ethereum', times: '4' });
    fireEvent.click(confirm);
    await screen.findByText(/The fee has changed/);
    await waitFor(() => expect(document.body.textContent).toMatch(/Total0\.102\sETH/));
    expect(await made()).toEqual([]);
    // Looks the button up afresh and waits until it is enabled, rather than reusing the one found
    // before the fee changed.
    await press('Confirm withdrawal');
    await screen.findByText(ON_ITS_WAY);
    expect(await made()).toMatchObject([{ amount: '0.102', fee: '0.002' }]);
  });
});

// One amount below the minimum and one above the balance. Both must leave the review button
// disabled, so the confirmation is never reached.
test.each([
  ['0.001', 'The minimum is 0.004 ETH'],
  ['99', /^You have only .* ETH available$/],
])('%s is refused before anything is sent', async (amount, message) => {
  await enter(amount);
  await screen.findByText(message);
  expect(screen.getByLabelText('Review').getAttribute('aria-disabled')).toBe('true');
});

test('the maximum can’t be confirmed once the fee has risen', async () => {
  await enter('');
  await press(/^max$/i);
  await backend.control('surgeNetworkFee', { network: 'Ethereum', times: '4' });
  await press('Review');
  await screen.findByText(/outside what you can withdraw now/);
  // Clicks the text directly, because `press` would wait for an enabled button. The tap must send
  // nothing, whatever state the button is in.
  fireEvent.click(screen.getByText('Confirm withdrawal'));
  expect(await backend.calls(SUBMIT)).toBe(0);
});

test('a wrong code is asked for again, and the right one withdraws', async () => {
  await backend.control('addSecondFactor', { email: customer, slot: 'funds' });
  fireEvent.click(await review());
  // Only fills in the field. No button is pressed afterwards, so a complete code has to be enough
  // to go on.
  const enterCode = async (value: string) =>
    fireEvent.change(await screen.findByLabelText('Code'), { target: { value } });
  await enterCode('000000');
  // Limited to an alert and what is inside it, since the label of the field matches /code/i too.
  await screen.findByText(/code/i, { selector: '[role=alert], [role=alert] *' });
  expect(await made()).toEqual([]);
  await enterCode('123456');
  await screen.findByText(ON_ITS_WAY);
  expect(await made()).toHaveLength(1);
});

test('a withdrawal that was not seen to end is told before another is sent', async () => {
  const confirm = await review();
  const payload = { asset: 'BTC', method: 'Bitcoin', amount: '0.001', address: 'Cold storage' };
  // Made straight through the SDK and noted as unsettled only once the confirmation is open, so it
  // is the tap that has to discover it.
  await createWithdrawal({ payload: { ...payload, request_id: 'earlier' } });
  unsettledWithdrawal.set('earlier');
  fireEvent.click(confirm);
  await screen.findByText('Your last withdrawal went through');
  // The one entry is the earlier withdrawal, which shows that the tap told its outcome instead of
  // sending the new one.
  expect(await made()).toHaveLength(1);
  expect(unsettledWithdrawal.get()).toBeNull();
});

test('the status follows a withdrawal that fails later', async () => {
  await backend.situations({ [customer]: ['failingWithdrawals'] });
  fireEvent.click(await review());
  await screen.findByText(ON_ITS_WAY);
  // Moves the sandbox's clock a minute on, and only after the success message, so that the failure
  // arrives on a screen that already reported progress.
  await backend.advanceClock(60_000);
  await screen.findByText('Your withdrawal didn’t go through');
});

test('a customer who holds nothing is led to a deposit', async () => {
  await renderRoute('Search', { customer: 'former@vorlan.test', params: { variant: 'withdraw' } });
  await screen.findByText(/nothing to withdraw yet/);
  // An assertion in itself: it throws if no enabled button of that name turns up.
  await button('Deposit');
});
