/*
 * Drives the app through its screens against a sandbox backend and compares what the customer is
 * shown with what the backend has recorded. Most tests reach the confirmation through `open`,
 * `type` and `review`, then bend the backend with faults, situations or controls before they press
 * on. The backend, the API gates and the `unsettledWithdrawal` store are shared by the tests, so
 * hooks put them back between tests. Where a fault is set matters: it has to come after the
 * requests that should still succeed.
 */
import { localVendor } from '@frontend/fraud-sdk-shared';
import {
  createWithdrawal,
  getWithdrawalStatus,
  METHOD_NAMES,
  unsettledWithdrawal,
} from '@frontend/funding-sdk';
import { setLocalExperiments } from '@frontend/statsig';
import {
  deleteWithdrawalAddress,
  getPortfolioDetail,
  getWithdrawalMethods,
  updatePreferences,
} from '@frontend/zweb-internal-handlers';
import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import Decimal from 'decimal.js';
import { addressOn, NETWORKS } from '../../../../sandbox/features/funding/catalogue/networks';
import { encodeLightningRequest } from '../../../../sandbox/features/funding/lightningRequests';
import { askAsTest } from '../../../../testing/browserFetch';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { getCurrentRoute, navigationRef } from '../../../base/navigation/navigationRef';
import { openRoute } from '../../../base/navigation/openRoute';
import { queryClient } from '../../../base/queryClient';

const backend = runSandbox();

const customer = 'demo@vorlan.test';
const SUBMIT = 'POST /withdrawals';
const ELIGIBILITY = 'GET /travel-rule/eligibility';
const GATES = ['funding_api_v1_shadow', 'funding_api_v1_switchover', 'funding_api_v0_kill'];
const ON_ITS_WAY = 'Your withdrawal is on its way';

/**
 * Switches the three gates together, so a test doesn't run with a mixture of them.
 */
const setNewerApi = (isOn: boolean) =>
  setLocalExperiments(Object.fromEntries(GATES.map((gate) => [gate, isOn])));

// Tests start on the older API unless they choose otherwise.
beforeEach(async () => {
  setNewerApi(false);
  await backend.reset();
});
// The id of an open withdrawal lives outside the rendered app, and some tests end with it still
// set. Left there, it would make the next test's confirmation report the earlier withdrawal
// instead of sending its own.
afterEach(() => unsettledWithdrawal.reset());

/** Of the screen on top, once it takes a press. */
async function button(name: string | RegExp) {
  const element = await waitFor(() => {
    // A name may match a label or a text inside the button, so each match is traced up to its
    // button. The last enabled one wins, and as text matches come after label matches, they take
    // precedence. Without the filter on `aria-disabled`, a press could land on a button that
    // ignores it.
    const found = [...screen.queryAllByLabelText(name), ...screen.queryAllByText(name)]
      .map((each) => each.closest('button, [role=button]'))
      .findLast((each) => each && each.getAttribute('aria-disabled') !== 'true');
    if (!found) throw new Error(`No button ${name}`);
    return found;
  });
  // A button that an answer has just enabled hears of it only in an effect, a turn later.
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  return element;
}
const press = async (name: string | RegExp) => fireEvent.click(await button(name));

function open(asset = 'ETH', method = 'Ether (Hex)') {
  const entrypointDescriptor = { type: 'withdraw', payload: { asset, method } } as const;
  return renderRoute('OneFunding', { customer, params: { entrypointDescriptor } });
}

/**
 * The available balance has to be on screen first, as the keys are pressed one by one: 0.1 becomes
 * the presses 0, . and 1.
 */
async function type(amount: string) {
  await screen.findByText(/ available$/);
  for (const key of amount) await press(key);
}

const enter = (amount: string) => open().then(() => type(amount));
const enterAndReview = (amount: string) => type(amount).then(() => press('Review'));

/**
 * Stops at the confirmation and returns its button unpressed, so that a test can set a fault or
 * change the account between the review and the submit.
 */
async function review(amount = '0.1', asset?: string, method?: string) {
  await open(asset, method);
  await enterAndReview(amount);
  return button('Confirm withdrawal');
}

/**
 * Records without a request id are left out, so a withdrawal counts here if it was sent with one.
 * That is why tests can expect exact lists and lengths.
 */
const made = async () =>
  (await askAsTest(getWithdrawalStatus)).data.result.filter(({ request_id }) => request_id);

/**
 * Gives undefined for an asset that isn't in the portfolio, which is why callers fall back to 0.
 */
const holding = async (code: string) =>
  (await askAsTest(getPortfolioDetail)).data.result.assets.find(({ asset }) => asset === code);

describe.each([
  ['older', false],
  ['newer', true],
])('with the %s API', (_, isNewer) => {
  // Runs after the outer hook, which has just chosen the older API, and so has the last word.
  beforeEach(() => setNewerApi(isNewer));

  test('what the confirmation shows leaves the ledger once, however often it is tapped', async () => {
    const confirm = await review();
    await screen.findByText('To Hardware wallet');
    expect(document.body.textContent).toMatch(/receives0\.1\sETHFee0\.0005\sETHTotal0\.1005\sETH/);
    // Read before the submit, since the expected balance is worked out from it: the 0.1 typed and
    // the fee of 0.0005 make 0.1005, which must leave once.
    const before = new Decimal((await holding('ETH'))?.cash_balance ?? 0);
    // The answer is held back so that the further taps fall while the submit is still running. Two
    // come at once, and the third only after the id of the open withdrawal has been stored, so
    // both stages are covered.
    await backend.fault({ route: SUBMIT, delayMs: 200 });
    fireEvent.click(confirm);
    fireEvent.click(confirm);
    await waitFor(() => expect(unsettledWithdrawal.get()).not.toBeNull());
    fireEvent.click(confirm);
    await screen.findByText(ON_ITS_WAY);
    expect(await made()).toMatchObject([{ amount: '0.1005', fee: '0.0005', asset: 'ETH' }]);
    expect(await backend.calls(SUBMIT)).toBe(1);
    expect(localVendor.getSubmissions()).toMatchObject([{ flow: 'transaction' }]);
    // The success screen comes before the ledger is checked; a minute on the sandbox's clock lets
    // the withdrawal take effect there.
    await backend.advanceClock(60_000);
    expect((await holding('ETH'))?.cash_balance).toBe(before.minus('0.1005').toFixed());
  });

  test('a lost answer of a bank transfer is found by its id, and not sent again', async () => {
    const confirm = await review('25', 'USD', METHOD_NAMES.ACH);
    // The backend records the withdrawal but its answer doesn't arrive. With a single submit
    // counted below, the success can only have been learned by asking for the status.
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
    // Moves `Date.now` half a minute ahead instead of waiting that long. The mocked time stands
    // still, so it is restored as soon as the search for the unknown outcome ends, also when that
    // search fails.
    const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 30_000);
    await screen.findByTestId('UnknownOutcome').finally(() => later.mockRestore());
    expect(screen.queryByText('Confirm withdrawal')).toBeNull();
    expect(await made()).toEqual([]);
    // The stored id must outlive the unknown outcome even though nothing is on record, because it
    // is what a later check of this withdrawal goes by.
    expect(unsettledWithdrawal.get()).not.toBeNull();
  });

  test('a fee that has risen is shown before anything leaves', async () => {
    const confirm = await review();
    // The fee is raised after the review, so the confirmation on screen is out of date. Four times
    // 0.0005 is 0.002, which turns the total from 0.1005 into 0.102. The first press may only
    // bring up the new total; the second one sends it.
    await backend.control('surgeNetworkFee', { network: 'Ethereum', times: '4' });
    fireEvent.click(confirm);
    await screen.findByText(/The fee has changed/);
    await waitFor(() => expect(document.body.textContent).toMatch(/Total0\.102\sETH/));
    expect(await made()).toEqual([]);
    await press('Confirm withdrawal');
    await screen.findByText(ON_ITS_WAY);
    expect(await made()).toMatchObject([{ amount: '0.102', fee: '0.002' }]);
  });
});

/**
 * Returns a function, so the table below can name a fault without setting it while the tests are
 * being collected.
 */
const failList = (route: string) => () => backend.fault({ route, status: 500 });

test.each([
  ['older', 'lags behind', false, undefined],
  ['older', 'can’t be read', false, failList('GET /withdrawals/addresses')],
  ['newer', 'lags behind', true, undefined],
  ['newer', 'can’t be read', true, failList('GET /funding/v1/addresses')],
])(
  'the coins go to the address that was just saved, while the %s API’s list %s',
  async (...row) => {
    const [, , isNewer, failLater] = row;
    setNewerApi(isNewer);
    // Rows without a fault of their own use the sandbox's unkind mode, and it is set before the
    // app opens. The other rows need the first reading of the list to work, so their fault waits
    // until just before the address is saved.
    if (!failLater) await backend.beUnkind();
    await open();
    await press(/^Hardware wallet/);
    await press('Add an address');
    const address = addressOn(NETWORKS.ethereum, 'new');
    const values = { Address: address, 'Name for this address': 'New' };
    for (const [label, value] of Object.entries(values))
      fireEvent.change(await screen.findByLabelText(label), { target: { value } });
    await failLater?.();
    await press('Save');
    // The new address has to be selected although the list can't confirm it yet; a return to the
    // earlier choice would show up as a different name at the confirmation.
    await button(/^New, 0x/);
    await enterAndReview('0.1');
    await screen.findByText('To New');
    await press('Confirm withdrawal');
    await screen.findByText(ON_ITS_WAY);
  },
);

test('a restricted account is led to support', async () => {
  await backend.situations({ [customer]: ['scamVictim'] });
  fireEvent.click(await review());
  await screen.findByText(/^Your account is restricted/);
  await press('Contact support');
  await screen.findByText('How can we help?');
});

test('a refusal that may be one of a copy is told once nothing is on record', async () => {
  const confirm = await review();
  const errors = [{ type: 'Account restricted' }];
  // The refusal comes as a 409, which could also be the answer to a copy of a withdrawal that
  // exists. The message is therefore expected together with a count of one submit, which shows
  // that the doubt was settled without sending again.
  await backend.fault({ route: SUBMIT, status: 409, errors });
  fireEvent.click(confirm);
  await screen.findByText(/^Your account is restricted/);
  expect(await backend.calls(SUBMIT)).toBe(1);
});

test('a recipient whom the list no longer has is told of, and read again', async () => {
  await review();
  await backend.fault({ route: 'GET /withdrawals/addresses', body: { result: [] } });
  // The confirmation already holds the recipient, so the emptied list is noticed only once the
  // queries are made stale and read again.
  await act(() => queryClient.invalidateQueries());
  await screen.findByText(/^We couldn’t load the recipient/);
  await backend.endFaults();
  await press('Try again');
  await press('Confirm withdrawal');
  await screen.findByText(ON_ITS_WAY);
});

test('an address that was deleted elsewhere gives way to the others', async () => {
  await open('BTC', 'Bitcoin');
  await press(/^Cold storage/);
  await enterAndReview('0.01');
  const confirm = await button('Confirm withdrawal');
  const query = { asset: 'BTC', method: 'Bitcoin' };
  // The deletion goes straight to the backend and no query is invalidated, so the app still offers
  // Cold storage when the withdrawal is confirmed.
  await askAsTest(() => deleteWithdrawalAddress({ path: { id: 'Cold storage' }, query }));
  fireEvent.click(confirm);
  await press('Choose another destination');
  await enterAndReview('0.01');
  await screen.findByText('To Phone wallet');
  await press('Confirm withdrawal');
  await screen.findByText(ON_ITS_WAY);
});

test('what was refused can be sent again, though the fee’s token was spent on it', async () => {
  const confirm = await review();
  await backend.situations({ [customer]: ['scamVictim'] });
  fireEvent.click(confirm);
  await screen.findByText(/^Your account is restricted/);
  // Lifting the restriction leaves the confirmation on screen. Its second press must fetch a new
  // fee token, since the refused submit has used up the first.
  await backend.situations({ [customer]: [] });
  await press('Confirm withdrawal');
  await screen.findByText(ON_ITS_WAY);
});

test.each([
  ['0.001', 'The minimum is 0.004 ETH'],
  ['99', /^You have only .* ETH available$/],
])('%s is refused before anything is sent', async (amount, message) => {
  await enter(amount);
  await screen.findByText(message);
  expect(screen.getByLabelText('Review').getAttribute('aria-disabled')).toBe('true');
});

test.each([
  ['the fee', [], () => backend.control('surgeNetworkFee', { network: 'Ethereum', times: '4' })],
  [
    'the price',
    ['lowFundingLimits'],
    () => backend.control('movePrice', { asset: 'ETH', to: '3900' }),
  ],
] as const)('what was the most before %s rose gives way to the new most', async (...row) => {
  const [, situations, rise] = row;
  await backend.situations({ [customer]: [...situations] });
  await enter('');
  await press(/^max$/i);
  await rise();
  await press('Review');
  // The limit is found to have shrunk either on the way there or by the refusal.
  const offered = await button(/^(Confirm withdrawal|Withdraw [\d.]+\sETH)$/);
  // Both routes end at the offer of a new amount. If the button already reads Withdraw, this click
  // accepts it. If it reads Confirm, the click is refused and the offer that follows has to be
  // pressed as well. Nothing may be on record by then, and one more confirmation sends the smaller
  // amount.
  fireEvent.click(offered);
  if (offered.textContent?.startsWith('Confirm')) await press(/^Withdraw [\d.]+\sETH$/);
  expect(await made()).toEqual([]);
  await press('Confirm withdrawal');
  await screen.findByText(ON_ITS_WAY);
  expect(await made()).toHaveLength(1);
});

test('an amount in the display currency is converted as shown, also once another tab has changed that', async () => {
  await enter('');
  await press(/^≈/);
  await screen.findByText(/^≈.*ETH$/);
  for (const key of '100') await press(key);
  // Takes the number out of the converted line, which shows ETH while the customer types in the
  // display currency. It is read before the currency changes to JPY, so it stands for what the
  // customer agreed to.
  const converted = Number(/[\d.]+/.exec(screen.getByText(/^≈/).textContent)?.[0]);
  await updatePreferences({ payload: { 'global.display_currency': 'JPY' } });
  await act(() => queryClient.invalidateQueries());
  await press('Review');
  await press('Confirm withdrawal');
  await screen.findByText(ON_ITS_WAY);
  // The recorded amount includes the fee, hence the added 0.0005.
  expect(Number((await made())[0]?.amount)).toBeCloseTo(converted + 0.0005, 3);
});

test('a look at what an amount is worth leaves it as it is', async () => {
  await enter('');
  await press(/^≈/);
  for (const key of '25') await press(key);
  await press(/^≈.*ETH$/);
  // Switching back to ETH must not recompute the amount from a rounded figure, so the line still
  // has to say 25 dollars.
  await screen.findByText(/^≈ \$25(\.00)?$/);
  await press(/^max$/i);
  await press(/^≈/);
  // The text starts with the number, so the first part before a space is the balance that can be
  // withdrawn. It already leaves out the fee, which is why the record is expected to be 0.0005
  // higher.
  const [available = ''] = (await screen.findByText(/ available$/)).textContent.split(/\s/);
  await press('Review');
  await press('Confirm withdrawal');
  await screen.findByText(ON_ITS_WAY);
  expect(await made()).toMatchObject([{ amount: new Decimal(available).add('0.0005').toFixed() }]);
});

test('another network leaves the amount, and a look at it the saved address', async () => {
  // Names no method, so the network is picked on screen and can be changed later in the flow.
  const entrypointDescriptor = { type: 'withdraw', payload: { asset: 'ETH' } } as const;
  await renderRoute('OneFunding', { customer, params: { entrypointDescriptor } });
  await press(/^Ethereum, /);
  await button(/^Hardware wallet/);
  await type('0.5');
  await press(/^Network/);
  await press(/^Arbitrum One, /);
  await screen.findByText('Add an address');
  // Leaving the address form without saving must bring back the wallet saved for Ethereum. The
  // second visit to Arbitrum One then does save an address, and the 0.5 typed at the start has to
  // survive both changes.
  await press('Back');
  await press(/^Ethereum, /);
  await button(/^Hardware wallet/);
  await press(/^Network/);
  await press(/^Arbitrum One, /);
  for (const [label, value] of [
    ['Address', addressOn(NETWORKS.ethereum, 'new')],
    ['Name for this address', 'New'],
  ] as const) {
    fireEvent.change(await screen.findByLabelText(label), { target: { value } });
  }
  await press('Save');
  await button(/^New/);
  expect(document.body.textContent).toMatch(/Withdraw ETH0\.5ETH/);
});

describe('a fault before the submit', () => {
  test.each([
    ['GET /withdrawals/limits', /couldn’t load (what this needs|everything)/],
    ['GET /withdrawals/addresses', /couldn’t load everything/],
    ['GET /withdrawals/fee', /couldn’t load the fee/],
  ])('of %s is told, and a retry leads on', async (route, message) => {
    await backend.fault({ route, status: 500 });
    await open();
    // The fee is asked for on the way to the review, so its fault shows up only after an amount
    // was entered. The other two fail as soon as the flow opens, and there the amount follows the
    // retry.
    const isFee = route.endsWith('fee');
    if (isFee) await enterAndReview('0.1');
    await screen.findByText(message);
    // The app asks again by itself too, and then takes the button away.
    const retry = await button(/^(retry|try again)$/i);
    await backend.endFaults();
    fireEvent.click(retry);
    if (!isFee) await enterAndReview('0.1');
    await press('Confirm withdrawal');
    await screen.findByText(ON_ITS_WAY);
    expect(await made()).toMatchObject([{ amount: '0.1005' }]);
  });

  test('of the travel rule’s check holds nobody back', async () => {
    await backend.fault({ route: ELIGIBILITY, status: 500 });
    fireEvent.click(await review());
    await screen.findByText(ON_ITS_WAY);
  });

  test('an amount that is changed while that check is slow is the one reviewed', async () => {
    await enter('0.1');
    // Slows down one check only, so the review that is asked for after the change gets a prompt
    // answer.
    await backend.fault({ route: ELIGIBILITY, delayMs: 1500, times: 1 });
    const checks = await backend.calls(ELIGIBILITY);
    await press('Review');
    // The further key must fall while the check is under way, so its count is awaited first. The 5
    // turns 0.1 into 0.15, and with the fee the total has to be 0.1505, not 0.1005.
    await waitFor(async () => expect(await backend.calls(ELIGIBILITY)).toBeGreaterThan(checks));
    await press('5');
    // Review is pressed again on every attempt, because a press may come while the slow check
    // still holds things up. `getByText` throws until the confirmation is there, which makes
    // `waitFor` try again.
    await waitFor(async () => {
      fireEvent.click(screen.getByLabelText('Review'));
      screen.getByText('Confirm withdrawal');
    });
    await waitFor(() => expect(document.body.textContent).toMatch(/Total0\.1505\sETH/));
  });
});

test('a flow that is closed during the submit still tells how it ended', async () => {
  const confirm = await review();
  await backend.fault({ route: SUBMIT, delayMs: 1000 });
  fireEvent.click(confirm);
  await waitFor(() => expect(unsettledWithdrawal.get()).not.toBeNull());
  // Replaces the whole navigation state while the answer is still a second away, so the outcome
  // has to be told from outside the flow's own screens.
  navigationRef.current?.reset({ routes: [{ name: 'HomeTabs' }] });
  await screen.findByText('Your transfer has been submitted');
  expect(await made()).toHaveLength(1);
});

test('the sheet of an open withdrawal closes when there is none any more', async () => {
  // No withdrawal is open here, so the sheet has nothing to report and should give way to the home
  // tabs by itself.
  await renderRoute('UnsettledWithdrawalSheet', { customer });
  await waitFor(() => expect(getCurrentRoute()).toBe('HomeTabs'));
});

test('the picker’s available balance leaves out what is on its way', async () => {
  await renderRoute('Search', { customer, params: { variant: 'withdraw' } });
  const free = new Decimal((await holding('BTC'))?.avail_trade ?? 0);
  // Sends all of the tradable BTC but 0.0123, so exactly that must remain in the picker. The
  // pattern allows for trailing zeros.
  const amount = free.minus('0.0123').toFixed();
  await createWithdrawal({
    payload: { asset: 'BTC', method: 'Bitcoin', amount, address: 'Cold storage' },
  });
  await queryClient.invalidateQueries();
  await screen.findByText(/^0\.01230*\sBTC$/);
});

test('the picker keeps nobody from their money while their holdings fail slowly', async () => {
  // The holdings are unknown for a second and then fail. Neither state may be read as an empty
  // account, so Bitcoin must stay open to a press.
  await backend.fault({ route: 'GET /portfolio/detail', delayMs: 1000, status: 500 });
  await renderRoute('Search', { customer, params: { variant: 'withdraw' } });
  await button(/^Bitcoin/);
  expect(screen.queryByText(/nothing to withdraw/)).toBeNull();
});

test('a withdrawal needs no word from Earn', async () => {
  // Two minutes is far longer than the steps below may take, so they get through only if nothing
  // in them waits for this answer.
  await backend.fault({ route: 'GET /earn/strategies', delayMs: 120_000 });
  await renderRoute('Search', { customer, params: { variant: 'withdraw' } });
  await press(/^Ethereum/);
  await press(/Ether \(Hex\)|^Ethereum/);
  await type('0.1');
  await backend.endFaults();
});

/**
 * Replaces the account settings with those of a member of a firm's domain. An app that is already
 * open notices it once its queries are read again.
 */
function joinFirm() {
  const member = { account_id: 'A', domain_name: 'firm', domain_master: 'M' };
  const result = { ...member, analytics_cookie: 'hash' };
  return backend.fault({ route: 'GET /account/settings', body: { result, errors: [] } });
}

test('whose account may move no more money meanwhile still hears how a withdrawal ended', async () => {
  const confirm = await review();
  await backend.fault({ route: SUBMIT, delayMs: 1000 });
  fireEvent.click(confirm);
  // The submit has to be under way before the account joins the firm; otherwise the restriction
  // could stop the withdrawal itself and not just the report of it.
  await waitFor(() => expect(unsettledWithdrawal.get()).not.toBeNull());
  await joinFirm();
  await act(() => queryClient.invalidateQueries());
  await screen.findByText(ON_ITS_WAY);
});

test.each(['withdraw', 'deposit'] as const)(
  'a member whose firm moves the money can’t %s',
  async (variant) => {
    await joinFirm();
    await renderRoute('Search', { customer, params: { variant } });
    await screen.findByText(/^If this account belongs to an organization/);
  },
);

test('an entry that names a method without its network asks about the travel rule', async () => {
  await review();
  expect(await backend.calls('GET /travel-rule/eligibility')).toBeGreaterThan(0);
});

test('a coin whose record names no network is withdrawn without that question', async () => {
  await renderRoute('HomeTabs', { customer });
  const { data } = await getWithdrawalMethods({ query: { asset: 'ETH' } });
  // Keeps the one method the flow opens with and blanks both fields that tell its network.
  // `review` resolves only when the confirmation can be pressed, so getting there is the whole
  // check.
  const result = data.result
    .filter(({ name }) => name === 'Ether (Hex)')
    .map((method) => ({ ...method, network_id: undefined, withdrawal_network_info: undefined }));
  await backend.fault({ route: 'GET /withdrawals/methods', body: { result, errors: [] } });
  await review();
});

/**
 * Makes the eligibility check report a test deposit that was already begun. A negative number of
 * minutes gives one that has expired: -1 ends it a minute ago.
 */
function tellOfTestDeposit(minutesLeft: number) {
  const payload = {
    asset: 'ETH',
    network: 'Ethereum',
    expires_at: new Date(Date.now() + minutesLeft * 60_000).toISOString(),
    deposit_address: { address: '0x1' },
  };
  const verification_methods = [{ method: 'satoshi_test', payload }];
  const result = { is_eligible: true, user_address: '0x2', verification_methods };
  return backend.fault({ route: ELIGIBILITY, body: { result, errors: [] } });
}

test('nobody is told that a test deposit is waited for once its time is up', async () => {
  await tellOfTestDeposit(-1);
  await enter('0.1');
  await press('Review');
  await press(/^My own wallet/);
  expect(screen.queryByText('Verification under way')).toBeNull();
});

test('a test deposit that was begun earlier can be followed before there is an amount', async () => {
  await tellOfTestDeposit(60);
  await open();
  await press('View');
  await screen.findByText('Send a small amount of ETH');
  // With the made-up answer gone, the sandbox's own answer comes through and the open screen moves
  // on to verified.
  await backend.endFaults();
  await screen.findByText('Address verified');
  await press('Continue');
  await waitFor(() => expect(screen.queryByText('Address verified')).toBeNull());
  // There is no amount yet, so Continue must lead back to the entry and not to a review.
  expect(screen.queryByText('Review withdrawal')).toBeNull();
  await enterAndReview('0.1');
  await button('Confirm withdrawal');
});

test('an amount that is changed before a look at a test deposit is the one reviewed', async () => {
  await backend.situations({ [customer]: ['travelRule'] });
  await open();
  await enterAndReview('0.5');
  await press(/^My own wallet/);
  await press(/^Send a test deposit/);
  await press('Start the test');
  await screen.findByText(/^Send exactly/);
  // Each Back has to finish before the next one, or two presses could hit the same screen. Waiting
  // for the title to go proves that its screen was left.
  for (const title of [
    /^Send exactly/,
    'Start the test',
    /^Send a test deposit/,
    'My own wallet',
  ]) {
    await press('Back');
    await waitFor(() => expect(screen.queryByText(title)).toBeNull());
  }
  // Delete takes the 5 off 0.5 and the 2 makes it 0.2, so the review must show 0.2005 and not the
  // 0.5005 of the first attempt.
  await press('Delete');
  await press('2');
  await press('View');
  await screen.findByText(/^Send exactly/);
  await backend.control('sendTestDeposit', { email: customer });
  await screen.findByText('Address verified');
  await press('Continue');
  await waitFor(() => expect(screen.queryByText('Address verified')).toBeNull());
  expect(screen.queryByText('Review withdrawal')).toBeNull();
  await press('Review');
  await button('Confirm withdrawal');
  expect(document.body.textContent).toMatch(/Total0\.2005\sETH/);
});

test('a Lightning request is offered again until it has been paid', async () => {
  const begin = () => open('BTC', METHOD_NAMES.BITCOIN_LIGHTNING);
  const offer = 'Use your last request';
  await begin();
  const value = encodeLightningRequest(new Decimal('0.001'), Date.now());
  fireEvent.change(await screen.findByLabelText('Lightning request'), { target: { value } });
  // The request is reviewed while the address list fails, and the flow is left without paying. The
  // second round must therefore offer it again; the third comes after payment and must not.
  await failList('GET /withdrawals/addresses')();
  await press('Review');
  await button('Confirm withdrawal');
  await backend.endFaults();

  await begin();
  await press(offer);
  await press('Review');
  await press('Confirm withdrawal');
  await screen.findByText(/^We’(re sending|ve sent) 0\.001\sBTC/);

  await begin();
  await screen.findByLabelText('Lightning request');
  // The offer could still arrive with a late answer, so its absence counts only once no query is
  // being fetched.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(screen.queryByText(offer)).toBeNull();
});

test('a wrong code is asked for again, and the right one withdraws', async () => {
  await backend.control('addSecondFactor', { email: customer, slot: 'funds' });
  fireEvent.click(await review());
  const enterCode = async (value: string) =>
    fireEvent.change(await screen.findByLabelText('Code'), { target: { value } });
  await enterCode('000000');
  await screen.findByText(/code/i, { selector: '[role=alert], [role=alert] *' });
  // A rejected code must leave nothing on record, so that the one withdrawal found at the end
  // comes from the right code.
  expect(await made()).toEqual([]);
  await enterCode('123456');
  await screen.findByText(ON_ITS_WAY);
  expect(await made()).toHaveLength(1);
});

test('a withdrawal that was not seen to end is told before another is sent', async () => {
  const confirm = await review();
  const payload = { asset: 'BTC', method: 'Bitcoin', amount: '0.001', address: 'Cold storage' };
  await createWithdrawal({ payload: { ...payload, request_id: 'earlier' } });
  // Makes the earlier withdrawal look like one whose end was not seen. The press on confirm must
  // then report it and clear the stored id; the single record is the earlier one, so the reviewed
  // 0.1 ETH was not sent.
  unsettledWithdrawal.set('earlier');
  fireEvent.click(confirm);
  await screen.findByText('Your last withdrawal went through');
  expect(await made()).toHaveLength(1);
  expect(unsettledWithdrawal.get()).toBeNull();
});

test('the status follows a withdrawal that fails later', async () => {
  await backend.situations({ [customer]: ['failingWithdrawals'] });
  fireEvent.click(await review());
  await screen.findByText(ON_ITS_WAY);
  // The success screen is already showing, so the later failure has to replace it without a press.
  await backend.advanceClock(60_000);
  await screen.findByText('Your withdrawal didn’t go through');
});

test('a customer who holds nothing is led to a deposit', async () => {
  await renderRoute('Search', { customer: 'former@vorlan.test', params: { variant: 'withdraw' } });
  await screen.findByText(/nothing to withdraw yet/);
  await button('Deposit');
});

test('offline, nobody is told that they hold nothing', async () => {
  await renderRoute('EarnBalancePanel', { customer });
  // Going offline, emptying the cache and opening the picker happen in one step, so the picker
  // starts without holdings and can't fetch them.
  act(() => {
    onlineManager.setOnline(false);
    queryClient.clear();
    openRoute('Search', { variant: 'withdraw' });
  });
  const list = await screen.findByTestId('SearchList');
  // Paused queries don't count as fetching, so this settles while offline and the list is judged
  // in its final state.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(list.textContent).not.toContain('nothing');
  act(() => onlineManager.setOnline(true));
  await button(/^Bitcoin/);
});

test('whoever has to verify their identity first isn’t told that they hold nothing', async () => {
  await backend.situations({ [customer]: ['unverified'] });
  await renderRoute('Search', { customer, params: { variant: 'withdraw' } });
  await screen.findByText('Verify your identity first');
  await button('Continue to verification');
});

test('what is all in bundles is listed, but can’t be picked', async () => {
  await renderRoute('Search', {
    customer: 'history@vorlan.test',
    params: { variant: 'withdraw' },
  });
  await screen.findByText('Unavailable');
  // The name is only a text within the row, and the disabled state sits on the button around it.
  const row = screen.getByText('Uniswap').closest('[role=button]');
  expect(row?.getAttribute('aria-disabled')).toBe('true');
});

test('why a balance can’t leave yet is told in the picker and above the amount', async () => {
  await backend.situations({ [customer]: ['withdrawalHolds'] });
  await renderRoute('Search', { customer, params: { variant: 'withdraw' } });
  const reason = /^\$62,500\.00 from recent deposits can’t be withdrawn yet/;
  await screen.findByText(reason);
  // Goes on from the picker to the amount, where the same reason has to appear again beside a
  // balance of 0.
  await press(/^US Dollar/);
  await press(/^ACH/);
  await screen.findByText(/^\$0(.00)? available$/);
  await screen.findByText(reason);
});

test('an instant bank transfer is marked as new', async () => {
  const entrypointDescriptor = { type: 'withdraw', payload: { asset: 'USD' } } as const;
  await renderRoute('OneFunding', { customer, params: { entrypointDescriptor } });
  await screen.findByText('New');
});
