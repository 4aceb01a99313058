/*
 * Drives deposits through PayPal, iDEAL, Ivy and a linked bank against the sandbox, with the
 * provider's side replaced. Each press sets how the provider will answer, the replaced page opener
 * reads that, and the sandbox can drop a request, lose its answer or fail it. The outcome is read
 * twice: from the screen, and from the deposits that the backend lists. Two flags at the top are
 * shared by the mocks and the tests.
 */
import { METHOD_NAMES } from '@frontend/funding-sdk';
import { setLocalExperiments } from '@frontend/statsig';
import {
  getPortfolioTransactionIdV2,
  listDepositStatus,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { navigationRef } from '../../../base/navigation';
import { store } from '../../../base/store/store';
import {
  ptlLastUsedPaymentMethodSelector,
  setPtlLastUsedPaymentMethod,
} from '../../../trading/trade/ptlSlice';

/**
 * Jest lifts its mock factories above the imports and lets them use outer variables only if their
 * names begin with "mock".
 */
let mockIsRelease = false;
let mockAnswer: 'approve' | 'refuse' | 'leave' | 'block' = 'approve';

jest.mock('../../../../packages/linking/src/openProviderPage', () => ({
  // 'block' fails before a page opens and 'leave' ends without an answer. The other two fetch the
  // sandbox's page and take the answer from its script; a page that holds none gives undefined,
  // the same as leaving.
  async openProviderPage(url: string) {
    if (mockAnswer === 'block') throw new Error('Blocked');
    if (mockAnswer === 'leave') return undefined;
    const { VORLAN_IAPI_URL } = jest.requireActual('@frontend/app-core');
    const page = await fetch(`${VORLAN_IAPI_URL}${new URL(url).pathname}?answer=${mockAnswer}`);
    return /answer: '(.+?)'/.exec(await page.text())?.[1];
  },
}));

// A release has nothing to take the place of a provider's library.
jest.mock('../../../../packages/linking/src/providerStandIn', () => {
  const actual = jest.requireActual('../../../../packages/linking/src/providerStandIn');
  const standInForProvider = (page: object) => {
    const refusals = actual.standInForProvider(undefined);
    return new Proxy(page, {
      get: (_, name) =>
        function step(...input: unknown[]) {
          return Reflect.get(mockIsRelease ? refusals : page, name)(...input);
        },
    });
  };
  return { ...actual, standInForProvider };
});

const sandbox = runSandbox();
afterEach(() => sandbox.reset());

/**
 * Finding several matches is no failure: the last in the document is taken, so a text that a lower
 * screen also holds doesn't stop the test.
 */
const see = async (text: string | RegExp) =>
  (await screen.findAllByText(text)).at(-1) as HTMLElement;

/**
 * Clicks twice in a row, so each step is also tried with a hurried double press; a payment sent
 * twice would show up in expectDeposits. The answer is set first, and falls back to 'approve' on
 * every press that names none.
 */
async function press(text: string | RegExp, answer: typeof mockAnswer = 'approve') {
  mockAnswer = answer;
  const button = await see(text);
  fireEvent.click(button);
  fireEvent.click(button);
}

const inEuros = (method: string) => ({ asset: 'EUR', method });

const begin = (method: string, customer = 'dutch') =>
  renderRoute('OneFunding', {
    customer,
    params: { entrypointDescriptor: { type: 'depositAsset', payload: inEuros(method) } },
  });

/**
 * Waits for the limit to be shown, types 7 and then 5, and goes on once nothing around the button
 * is marked disabled. The button is looked up anew at each attempt, since it may be found by its
 * label or by its text.
 */
async function enterAmount() {
  await see(/^Up to /);
  for (const key of '75') fireEvent.click(screen.getByText(key));
  const review = () => screen.queryByLabelText('Review') ?? screen.getByText('Review');
  await waitFor(() => expect(review().closest('[aria-disabled=true]')).toBeNull());
  fireEvent.click(review());
}

/**
 * The whole list is compared, in the order the backend gives it, so one deposit too many fails as
 * surely as a wrong status. The amount is checked on the first entry, the one made last.
 */
async function expectDeposits(...statuses: string[]) {
  await see(/75.* is in your portfolio/);
  const deposits = selectResult(await listDepositStatus({ query: { asset: 'EUR' } }));
  expect(deposits?.map(({ status }) => status)).toEqual(statuses);
  expect(Number(deposits?.[0]?.amount)).toBe(75);
}

test('PayPal is connected at the third try, and pays once although the answer is lost', async () => {
  await begin(METHOD_NAMES.PAYPAL);
  await press('Connect PayPal', 'leave');
  await see(/^You closed PayPal/);
  await press('Connect PayPal', 'refuse');
  await see(/^PayPal didn’t connect/);
  // What the customer has approved is not asked for again.
  await sandbox.fault({ route: 'POST /direct-funding/account', drop: true, times: 1 });
  await press('Connect PayPal');
  await enterAmount();
  await see('From PayPal');
  // This request arrives and only its answer is lost, so a careless repetition would leave two
  // deposits where a single 'Success' is expected.
  await sandbox.fault({ route: 'POST /direct-funding/deposit', loseAnswer: true, times: 1 });
  await press('Confirm deposit');
  await expectDeposits('Success');
});

test('what has just been paid in pays for the purchase that follows, not the card that paid last', async () => {
  setLocalExperiments({ funding_success_trade_cta: 'variant_b' });
  await begin(METHOD_NAMES.PAYPAL, 'totp');
  const card = { type: 'creditCard', id: 'card-totp' };
  // The card becomes the method used last once the flow is open, and so competes with the euros
  // about to be paid in.
  act(() => void store.dispatch(setPtlLastUsedPaymentMethod(card)));
  await press('Connect PayPal');
  await enterAmount();
  await press('Confirm deposit');
  await press('Buy Bitcoin');
  await see('EUR balance');
  // The balance was chosen for this purchase alone; what is remembered as used last is still the
  // card.
  expect(ptlLastUsedPaymentMethodSelector(store.getState())).toEqual(card);
});

test('a removed PayPal account can’t pay, and a new one takes its place, though no answer comes', async () => {
  // Both faults stay for the whole test, so connecting and removing must each succeed without
  // their answers ever being read.
  for (const route of ['POST /direct-funding/account', 'POST /direct-funding/account/delete'])
    await sandbox.fault({ route, loseAnswer: true });
  await begin(METHOD_NAMES.PAYPAL);
  await press('Connect PayPal');
  await enterAmount();
  await press('From PayPal');
  await see('PayPal accounts');
  fireEvent.click(await screen.findByLabelText('More options'));
  await press('Remove');
  await see('Remove this PayPal account?');
  await press('Remove');
  await see('No PayPal account is connected.');
  act(() => navigationRef.current?.goBack());
  await see('Choose a PayPal account');
  await press('Choose a PayPal account');
  await press('Connect an account');
  await press('Connect PayPal');
  // The connecting screen has to be gone before the deposit is confirmed.
  await waitFor(() => expect(screen.queryByText('Connect your PayPal account')).toBeNull());
  await see('d•••2@example.com');
  await press('Confirm deposit');
  await expectDeposits('Success');
});

test.each([
  ['lag behind', true],
  ['can’t be read', false],
])('the PayPal account that was connected last pays, while its records %s', async (...row) => {
  // The first value of a row only completes the test's title; the second picks the kind of
  // trouble.
  const [, isLagging] = row;
  if (isLagging) await sandbox.beUnkind();
  await begin(METHOD_NAMES.PAYPAL);
  await see('Connect PayPal');
  // Set after the first screen is there, so that opening the flow could still read the methods and
  // only later readings fail.
  if (!isLagging) await sandbox.fault({ route: 'GET /deposits/methods', status: 500 });
  await press('Connect PayPal');
  await enterAmount();
  await press('From PayPal');
  await press('Connect an account');
  await press('Connect PayPal');
  await waitFor(() => expect(screen.queryByText('Connect your PayPal account')).toBeNull());
  await press('Confirm deposit');
  await see(/75.* is in your portfolio/);
  // The screen doesn't prove which account paid, so the transaction of the newest deposit is
  // searched for the account connected second.
  const [deposit] = selectResult(await listDepositStatus({ query: { asset: 'EUR' } }));
  const { data } = await getPortfolioTransactionIdV2({ path: { id: deposit?.id ?? '' } });
  expect(JSON.stringify(data)).toContain('d•••2@example.com');
});

test('iDEAL tells each ending, and finds the deposit whose last answer was lost', async () => {
  await begin(METHOD_NAMES.IDEAL);
  await enterAmount();
  await press('Confirm deposit', 'leave');
  await see('You left before approving');
  await press(/^(Retry|Try again)$/);
  await press('Confirm deposit', 'refuse');
  await see('Your bank didn’t approve the payment');
  await see('Use another method');
  await press(/^(Retry|Try again)$/);
  await sandbox.fault({ route: 'PUT /direct-funding/deposit', loseAnswer: true, times: 1 });
  await press('Confirm deposit');
  // Newest first: the approved try is 'Success', the refused one 'Failure', and the one that was
  // left stays 'Pending'.
  await expectDeposits('Success', 'Failure', 'Pending');
});

test('Ivy tells each ending', async () => {
  await begin(METHOD_NAMES.IVY_DEPOSIT);
  await enterAmount();
  await press('Confirm deposit', 'block');
  await see(/^We couldn’t open your bank/);
  await press('Confirm deposit', 'leave');
  await see(/^You left before approving/);
  await press('Confirm deposit', 'refuse');
  await see(/^Your bank didn’t approve/);
  await press('Confirm deposit');
  // Four tries, newest first: approved, refused, left, blocked. Even the blocked one is listed, so
  // the deposit exists before the bank's page is opened.
  await expectDeposits('Success', 'Failure', 'Pending', 'Pending');
});

test('a bank is found without its accents, and says that it was used before', async () => {
  const result = [
    { institution_id: 'one', name: 'Crédit Rhénan' },
    { institution_id: 'other', name: 'Polder Bank' },
  ];
  // The list of banks is replaced by two known names, one of them with accents: 'credit r' must
  // keep 'Crédit Rhénan' and drop 'Polder Bank'.
  await sandbox.fault({ route: 'GET /deposits/plaid/institutions', body: { result, errors: [] } });
  await begin(METHOD_NAMES.BANKING_CIRCLE_PLAID_EU_PLAID, 'totp');
  await see('Polder Bank');
  fireEvent.change(screen.getByPlaceholderText('Search banks'), { target: { value: 'credit r' } });
  await waitFor(() => expect(screen.queryByText('Polder Bank')).toBeNull());
  await press('Crédit Rhénan');
  await see(/^Up to /);
  // The flow is begun afresh for the same customer, and the bank just chosen must now be marked.
  await begin(METHOD_NAMES.BANKING_CIRCLE_PLAID_EU_PLAID, 'totp');
  await see('Used before');
});

test('where its library is missing, a provider is unavailable and nothing is sent', async () => {
  mockIsRelease = true;
  await begin(METHOD_NAMES.PAYPAL);
  await press('Connect PayPal');
  await see(/^PayPal isn’t available/);
  await press('Use another method');
  await press(/^iDEAL/);
  await enterAmount();
  await press('Confirm deposit');
  await see('iDEAL isn’t available here');
  await press('Use another method');
  await see(/^PayPal/);
  // An empty list shows that neither provider got as far as creating a deposit.
  expect(selectResult(await listDepositStatus({ query: { asset: 'EUR' } }))).toEqual([]);
  mockIsRelease = false;
});
