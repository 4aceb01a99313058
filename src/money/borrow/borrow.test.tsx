/*
 * Walks through borrowing, repaying and the loan history on rendered routes, with a sandbox in
 * place of the backend. A test sets up the customer's situation, arms faults on named routes,
 * presses buttons by their text, and then reads the screen, the calls counted or the loans
 * themselves. Faults are armed right before the step that should meet them, because earlier steps
 * may use the same route. chooseAmount and openRepayment lead up to the last button and leave the
 * pressing to the test.
 */
import { setAppLocale } from '@frontend/app-core';
import {
  type CreateLoanRequest,
  createBorvikV1Loan,
  getBorvikV1Loans,
  getPortfolioDetail,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { navigationRef } from '../../base/navigation/navigationRef';
import { openRoute } from '../../base/navigation/openRoute';
import { unsettledLoan } from './confirm/useCreateBorvikLoan';

const sandbox = runSandbox();
const customer = 'demo@vorlan.test';
/**
 * These names serve both to arm a fault and to count calls, so they have to match the sandbox's
 * routes to the letter.
 */
const BORROW = 'POST /borvik/v1/loans';
const READ = 'GET /borvik/v1/loans/requests/{requestId}';
const CLOSE = 'POST /borvik/v1/loans/{loanId}/close';
const SELL = 'POST /instant/quote/{quoteId}';

// One sandbox serves all the tests here, so it is put back after each of them.
afterEach(() => sandbox.reset());

/**
 * The route is rendered first because the call that makes the loan names no customer itself.
 */
async function createLoanFor(payload: CreateLoanRequest) {
  await renderRoute('LoanCentre', { customer });
  return createBorvikV1Loan({ query: { request_id: 'made' }, payload });
}

/**
 * Asks the backend rather than the screen, so a test can tell what was really borrowed from what
 * is shown.
 */
const loans = async () => selectResult(await getBorvikV1Loans()).loans ?? [];

// By its text: to work out the role and name of all that a screen shows takes seconds.
const enabled = (name: string | RegExp) =>
  waitFor(() => {
    // The same text may stand in several places. The first whose enclosing button isn't disabled
    // is taken.
    const buttons = screen
      .getAllByText(name)
      .map((text) => text.closest('[role="button"]:not([aria-disabled="true"])'));
    const button = buttons.find((found) => found !== null);
    // Throwing makes waitFor try again, so this also waits for a button that is still disabled.
    if (!button) throw new Error(`No button ${name} can be pressed`);
    return button;
  });
const press = async (name: string | RegExp) => fireEvent.click(await enabled(name));
/**
 * The button is looked up once and nothing is awaited between the clicks, as with an impatient
 * double tap.
 */
async function pressTwice(name: RegExp) {
  const button = await enabled(name);
  fireEvent.click(button);
  fireEvent.click(button);
}

// A row gives a name for the title, the customer, their situations, a fault on the list of loans,
// and what must appear. The delay of a minute keeps the first row loading for as long as the test
// looks.
test.each([
  ['loading', customer, [], { delayMs: 60_000 }, 'LoanCentreLoading'],
  ['ineligible', customer, ['mayNotBorrow'], undefined, 'Borrowing unavailable'],
  [
    'ineligible while the balance backs futures',
    'trader@vorlan.test',
    ['unifiedFuturesBalance'],
    undefined,
    'Borrowing unavailable',
  ],
  ['error', customer, [], { status: 400 }, 'Something went wrong'],
  ['empty', customer, [], undefined, 'Boost your portfolio'],
  ['active', 'borrower@vorlan.test', [], undefined, 'Your loans'],
  ['active, in margin call', customer, ['marginCall'], undefined, 'Your loan is in margin call'],
] as const)('the loan centre is %s', async (_state, email, situations, fault, shown) => {
  await sandbox.situations({ [email]: [...situations] });
  if (fault) await sandbox.fault({ route: 'GET /borvik/v1/loans', ...fault });
  await renderRoute('LoanCentre', { customer: email });
  // The loading state is found by its test ID, the others by their text.
  if (shown === 'LoanCentreLoading') await screen.findByTestId(shown);
  else await screen.findByText(shown);
});

// Each of these reads adds to the loan centre without being essential to it: with either one down,
// the usual screen still has to come up.
test.each([
  ['GET /kyc/attributes', customer, 'Boost your portfolio'],
  ['GET /portfolio/summary', customer, 'Boost your portfolio'],
  ['GET /kyc/attributes', 'borrower@vorlan.test', 'Your loans'],
  ['GET /portfolio/summary', 'borrower@vorlan.test', 'Your loans'],
])('while %s fails, %s is neither refused nor left waiting', async (route, email, shown) => {
  await sandbox.fault({ route, status: 503 });
  await renderRoute('LoanCentre', { customer: email });
  await screen.findByText(shown);
});

test('loans are in no margin call where the backend leaves empty how they are secured', async () => {
  // The balance says that there is a loan, while the figures on its security are blank. That has
  // to read as unknown and not as a shortfall.
  const margin_summary = { discounted_equity: '', available_margin: '', margin_level: '' };
  const result = { borvik_loan_balance: '-5200', margin_summary };
  await sandbox.fault({ route: 'GET /portfolio/summary', body: { result, errors: [] } });
  await renderRoute('LoanCentre', { customer: 'borrower@vorlan.test' });
  await screen.findByText('We couldn’t load how well your loans are secured.');
  // Comes after the awaited text, since on a screen that is still loading the absence would prove
  // nothing.
  expect(screen.queryByText('Your loan is in margin call')).toBeNull();
});

test('a link leads to a further loan even when the terms are slow to come', async () => {
  // Slows just the first request for the terms, so the link is followed before they are there.
  await sandbox.fault({ route: 'GET /borvik/v1/terms', delayMs: 500, times: 1 });
  await renderRoute('BorrowDeepLink', { customer: 'borrower@vorlan.test' });
  await screen.findByTestId('BorrowFlow');
});

test('a link leads back to the loans where they are open already', async () => {
  await renderRoute('LoanCentre', { customer });
  await screen.findByText('Boost your portfolio');
  act(() => openRoute('LoanHistory'));
  act(() => openRoute('BorrowDeepLink'));
  // A function, so that waitFor reads the routes afresh at each try.
  const routes = () => navigationRef.current?.getRootState()?.routes.map(({ name }) => name);
  // The history opened on top is gone, and the loan centre stands there once rather than twice.
  await waitFor(() => expect(routes()).toEqual(['HomeTabs', 'LoanCentre']));
});

test('the history is searched for the few entries that are no interest', async () => {
  await renderRoute('LoanHistory', { customer: 'borrower@vorlan.test' });
  // Looks inside the history alone, and makes sure that interest is listed before the filter is
  // changed.
  await screen.findAllByText('Interest', { selector: '[data-testid="LoanHistory"] *' });
  fireEvent.click(await screen.findByText('Repaid'));
  await screen.findByText('Repayment');
});

test('the oldest of the last days has all of its interest', async () => {
  await renderRoute('LoanHistory', { customer: 'borrower@vorlan.test' });
  // Matches amounts such as -0.71 USDG, with a single digit before the point.
  const readDays = async () =>
    (await screen.findAllByText(/^-\d\.\d\d USDG$/)).map(({ textContent }) => textContent);
  const all = await readDays();
  fireEvent.click(screen.getByText('All time'));
  fireEvent.click(await screen.findByText('Last 7 days'));
  // Waits until the old choice has left the screen, or the unfiltered rows would be read a second
  // time.
  await waitFor(() => expect(screen.queryByText('All time')).toBeNull());
  const last = await readDays();
  // The newest day comes first. If seven rows are left, the seventh must equal the seventh of the
  // full list; a period that began in the middle of a day would make it smaller.
  expect(last.at(-1)).toBe(all[last.length - 1]);
  // The first interest of today may be yet to come.
  expect(last.length).toBeLessThanOrEqual(7);
});

/**
 * Ends on the review with its box ticked and the loan not yet asked for.
 */
async function chooseAmount(amount: string) {
  await renderRoute('BorrowFlow', { customer });
  fireEvent.click(await screen.findByTestId('BorrowAmount'));
  // The amount goes in key by key, so '500' is three presses.
  for (const key of amount) await press(key);
  await press(/^Continue$/);
  fireEvent.click(await screen.findByRole('checkbox'));
}

// With a delay or a lost answer the loan exists, though the app learns of it late. A dropped or
// failed request leaves none.
test.each([
  [{ delayMs: 200 }, 1],
  [{ loseAnswer: true }, 1],
  [{ drop: true }, 0],
  [{ status: 500 }, 0],
])('a double tap while the request has %j borrows %i times, and says so', async (fault, count) => {
  await chooseAmount('500');
  await sandbox.fault({ route: BORROW, ...fault });
  // A copy that lags doesn't know of it yet.
  await sandbox.fault({ route: READ, body: { error: [], result: {} }, times: 1 });
  // The fee of 0.5% on $500 is $2.50, which leaves the $497.50 expected below.
  await pressTwice(/^Borrow \$500/);
  if (count === 0) await screen.findByText(/You owe nothing/);
  else await screen.findByText('$497.50 is in your balance, as USDG.');
  expect(await loans()).toHaveLength(count);
  // One request in all four cases: the second tap sends none, and neither does the app by trying
  // again.
  expect(await sandbox.calls(BORROW)).toBe(1);
  // The note of a loan with an open outcome has to be cleared once the outcome is known, whichever
  // it is.
  expect(unsettledLoan.get()).toBeNull();
});

test('who is refused a loan can ask support', async () => {
  await chooseAmount('500');
  // The refusal comes as an error in the answer, not as a failed request, and has a message of its
  // own.
  await sandbox.fault({ route: BORROW, errors: [{ type: 'Permission denied' }] });
  await press(/^Borrow \$500/);
  await screen.findByText('You can’t borrow at the moment.');
  await press('Contact support');
  await screen.findByText(/how can we help/);
});

test('back leads from the review to the amount, and never away from a loan that is under way', async () => {
  await chooseAmount('500');
  act(() => navigationRef.current?.goBack());
  // The amount isn't typed again, so going back must have kept it.
  await press(/^Continue$/);
  // The interest of four hours, with the digits that add up to the whole cost.
  await screen.findByText('$0.018493');
  // The review is opened anew, and its box has to be ticked again.
  fireEvent.click(await screen.findByRole('checkbox'));
  await sandbox.fault({ route: BORROW, delayMs: 200 });
  await press(/^Borrow \$500/);
  // Goes back while the delayed request is still under way. The result must appear all the same.
  act(() => navigationRef.current?.goBack());
  await screen.findByText('$497.50 is in your balance, as USDG.');
});

test('a loan that was not known of at first is told of once it is found', async () => {
  await chooseAmount('500');
  await sandbox.fault({ route: BORROW, loseAnswer: true });
  // The answer is lost and the next two reads fail, so for a while the app can't tell whether the
  // loan exists.
  await sandbox.fault({ route: READ, status: 503, times: 2 });
  await press(/^Borrow \$500/);
  await waitFor(async () => expect(await sandbox.calls(READ)).toBe(1));
  // Puts the clock 30 seconds ahead once the first read has been made, so that the app gives up
  // waiting without the test having to wait as long.
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 30_000);
  // Restores the clock even if the screen doesn't appear, or later tests would run with a frozen
  // time.
  await screen.findByTestId('UnknownOutcome').finally(() => later.mockRestore());
  await press('Check again');
  await screen.findByText('$497.50 is in your balance, as USDG.');
});

test('where nobody can say what became of a loan, the next one is asked for as any', async () => {
  await chooseAmount('500');
  await sandbox.beUnkind();
  await sandbox.fault({ route: BORROW, loseAnswer: true });
  await press(/^Borrow \$500/);
  await waitFor(async () => expect(await sandbox.calls(READ)).toBe(1));
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 30_000);
  await screen.findByTestId('UnknownOutcome').finally(() => later.mockRestore());
  // Leaves by way of the history, and the way to a new loan must be open from there.
  await press('View history');
  await press(/^Borrow more$/);
  await screen.findByText(/How much would you like/);
});

test('a loan whose answer was lost in a restart is found out before another is asked for', async () => {
  // Writes down a request as the app would have left it before a restart, then asks for a new
  // loan. The button reads 'Borrow more' once there are loans.
  const borrowAfter = async (request: string, shown: RegExp) => {
    unsettledLoan.set(request);
    await press(/^Borrow( more)?$/);
    await screen.findByText(shown);
  };
  const payload = { asset: 'USDG', amount: '300', term_in_days: 30 };
  await renderRoute('LoanCentre', { customer });
  await screen.findByText('Boost your portfolio');
  // Made under the very ID that is noted next, so the app can find this loan. No loan carries the
  // second ID, and there the amount is asked for as usual.
  await createBorvikV1Loan({ query: { request_id: 'lost' }, payload });
  await borrowAfter('lost', /Your last loan went through/);
  await press(/^See your loans/);
  await borrowAfter('never arrived', /How much would you like/);
});

/**
 * Ends on the review. Without an asset the preselected means of payment stay as they are.
 */
async function openRepayment(asset?: string) {
  await renderRoute('LoanCentre', { customer: 'borrower@vorlan.test' });
  await press(/^Repay$/);
  await screen.findByText('Repay with');
  if (asset) {
    // A click toggles an option, so this turns the dollars off and the asset on, provided that the
    // dollars were chosen and the asset wasn't.
    for (const name of [/^(US|Global) Dollar$/, asset]) {
      for (const option of await screen.findAllByText(name)) fireEvent.click(option);
    }
  }
  await press(/^Review$/);
}

test.each([
  [{ delayMs: 200 }, 'Your loan is repaid'],
  [{ loseAnswer: true }, 'Your loan is repaid'],
  [{ status: 400 }, /isn’t repaid, and nothing was paid/],
])('repaying from the balance while the request has %j', async (fault, shown) => {
  await openRepayment();
  // Hits one request, so the retry after the refused repayment goes through.
  await sandbox.fault({ route: CLOSE, times: 1, ...fault });
  await pressTwice(/^Repay \$/);
  await screen.findByText(shown);
  // Counted before any retry: the double tap made one request.
  expect(await sandbox.calls(CLOSE)).toBe(1);
  if (shown === 'Your loan is repaid') return;
  await press(/^Repay \$/);
  await screen.findByText('Your loan is repaid');
});

test('where the sale went through and the repayment did not, a retry sells nothing more', async () => {
  await openRepayment('Bitcoin');
  await enabled(/^Sell and repay/);
  // Leaves the review after its price has arrived and comes back, so that the sale starts from a
  // review opened for the second time.
  act(() => navigationRef.current?.goBack());
  await press(/^Review$/);
  await sandbox.fault({ route: CLOSE, times: 1, status: 400 });
  await pressTwice(/^Sell and repay/);
  const notice = await screen.findByTestId('SoldNotRepaid');
  // The customer has to be told both halves: the money from the sale is there, and the loan is
  // still owed.
  within(notice).getByText(/is in your balance, as USDG. The loan is still open/);
  await pressTwice(/^Repay now$/);
  await screen.findByText('Your loan is repaid');
  // One sale, and two attempts to repay: the refused one and the retry.
  expect([await sandbox.calls(SELL), await sandbox.calls(CLOSE)]).toEqual([1, 2]);
  // Another loan of this customer is still open, so the retry closed no more than it should.
  expect((await loans()).filter(({ status }) => status === 'active')).toHaveLength(1);
});

test('a loan is repaid with what the review names, and not with what was left out', async () => {
  const holdings = [{ asset: 'USD', amount: '1' }];
  // Gives the customer dollars to pay with, in an amount that the last line of the test relies on.
  await sandbox.control('giveHoldings', { email: 'borrower@vorlan.test', holdings });
  // An asset that isn't held counts as 0.
  const balanceOf = async (asset: string) =>
    Number(
      selectResult(await getPortfolioDetail({ query: {} as never })).assets.find(
        (each) => each.asset === asset,
      )?.avail_trade ?? 0,
    );
  await renderRoute('LoanCentre', { customer: 'borrower@vorlan.test' });
  const before = { USD: await balanceOf('USD'), USDG: await balanceOf('USDG') };
  await press(/^Repay$/);
  await screen.findByText('Repay with');
  const isChecked = (name: string) =>
    screen.getByText(name).closest('[role="checkbox"]')?.getAttribute('aria-checked') === 'true';
  // Clicks just those whose state differs from the wanted one, so the result doesn't depend on
  // what was preselected.
  for (const [name, wanted] of [
    ['US Dollar', true],
    ['Global Dollar', false],
    ['Bitcoin', true],
  ] as const)
    if (isChecked(name) !== wanted) fireEvent.click(screen.getByText(name));
  await press(/^Review$/);
  await press(/^Sell and repay/);
  await screen.findByText('Your loan is repaid');
  // USDG was left out, so it may not shrink. It may grow, as a sale can bring in a little more
  // than is owed.
  expect(await balanceOf('USDG')).toBeGreaterThanOrEqual(before.USDG);
  expect(await balanceOf('USD')).toBe(0);
  // Without dollars at the start, the zero above would be true for nothing.
  expect(before.USD).toBeGreaterThan(0);
});

test('no coin is said not to be sold while it can’t be read which are', async () => {
  // Unread is not the same as unsellable: with the list down, Bitcoin must show without the
  // remark.
  await sandbox.fault({ route: 'GET /trades/ptl/assets/list', status: 503 });
  const payload = { asset: 'USDG', amount: '650', term_in_days: 45 };
  const { loan_id: loanId = '' } = selectResult(await createLoanFor(payload));
  act(() => void openRoute('LoanRepay', { loanId }));
  await screen.findByText('Bitcoin');
  expect(screen.queryByText('Can’t be sold now')).toBeNull();
});

test('a loan has the same figure and day everywhere, and ends with its repayment', async () => {
  const payload = { asset: 'USDG', amount: '650', term_in_days: 45 };
  const { loan_id: loanId } = selectResult(await createLoanFor(payload));
  // The day is 45 times 86,400,000 ms from now, written in the format that the screens use.
  const day = new Date(Date.now() + 45 * 86_400_000).toLocaleDateString(undefined, {
    month: 'short',
    day: 'numeric',
    year: 'numeric',
  });
  await renderRoute('LoanCentre', { customer });
  await screen.findByText(`Due ${day}`);
  // The search is confined to one screen at a time, as the same figure appears on several of them.
  const centre = within(screen.getByTestId('LoanCentre'));
  expect(centre.getAllByText('$650.00').length).toBeGreaterThan(0);
  act(() => void openRoute('LoanDetail', { loanId: loanId ?? '' }));
  const detail = within(await screen.findByTestId('LoanDetail'));
  await detail.findByText(day);
  detail.getByText('$650.00');
  act(() => void openRoute('LoanHistory'));
  await screen.findByText('+650.00 USDG');
  act(() => void openRoute('LoanRepay', { loanId: loanId ?? '' }));
  await press(/^Review$/);
  // The last digit is left open because interest may come on top of the 650.
  await press(/^Repay \$65\d/);
  await screen.findByText('Your loan is repaid');
  expect(await loans()).toMatchObject([{ status: 'closed' }]);
});

test('loans are written in the language of the app, not in that of the device', async () => {
  const { store } = await renderRoute('LoanCentre', { customer: 'borrower@vorlan.test' });
  // Switches the language with the screen already open, so what is shown has to be written anew.
  act(() => void store.dispatch(setAppLocale('es-ES')));
  try {
    expect(await screen.findAllByText(/^Vence el \d{1,2} \p{L}+ \d{4}$/u)).not.toEqual([]);
    fireEvent.click(screen.getByLabelText('Sobre los préstamos'));
    fireEvent.click(await screen.findByText('¿Cuánto cuesta?'));
    // The \s also matches a non-breaking space before the percent sign.
    await screen.findByText(/una comisión del 0,5\s%/);
  } finally {
    // Runs even when an expectation fails, so that the tests that follow find the app in English
    // again.
    act(() => void store.dispatch(setAppLocale('en-US')));
  }
});

test('a loan is made and repaid where the backend tells no more than it must', async () => {
  await sandbox.answerSparsely();
  await chooseAmount('500');
  const review = within(screen.getByTestId('BorrowConfirm'));
  // The fee is there, and what it comes to is not known.
  review.getByText('Fee (0.5%)');
  review.getByText(/^Repaying earlier can cost a fee/);
  // A dash stands for the unknown figure. $0.00 would say that the loan costs nothing.
  review.getByText('–');
  expect(review.queryByText('$0.00')).toBeNull();
  expect(review.queryByText('Secured by')).toBeNull();
  await press(/^Borrow \$500/);
  await screen.findByText('The money is yours');
  await press(/^See your loans/);
  await press(/^Repay$/);
  await press(/^Review$/);
  // Takes either button, since it depends on the chosen holdings whether something has to be sold.
  await press(/^(Sell and repay|Repay) \$/);
  await screen.findByText('Your loan is repaid');
});

test('nobody is asked to borrow at a price that isn’t told', async () => {
  await renderRoute('BorrowFlow', { customer });
  fireEvent.click(await screen.findByTestId('BorrowAmount'));
  // Armed before the first key, so no price for any amount gets through.
  await sandbox.fault({ route: 'GET /borvik/v1/simulation', status: 503 });
  for (const key of '500') await press(key);
  await screen.findByText('We couldn’t load what this would cost.');
  // Looks for a disabled ancestor: the message alone wouldn't keep anyone from going on.
  expect(screen.getByText('Continue').closest('[aria-disabled="true"]')).not.toBeNull();
});

test('Europeans are offered no loan before it is known that theirs is in euros', async () => {
  // Fails once. Nothing is pressed between the error and the euro sign, so the profile has to be
  // read again without the customer's help.
  await sandbox.fault({ route: 'GET /account/profile', status: 503, times: 1 });
  await renderRoute('BorrowFlow', { customer: 'dutch@vorlan.test' });
  await screen.findByText('We couldn’t load what you can borrow.');
  await screen.findByText('€');
});

test('who confirms trades with a code can sell to repay', async () => {
  await sandbox.situations({ 'borrower@vorlan.test': ['tradeSecondFactor'] });
  await openRepayment('Bitcoin');
  // The first double tap brings up the field for the code, and the second, with the code filled
  // in, sells.
  await pressTwice(/^Sell and repay/);
  fireEvent.change(await screen.findByLabelText('Code'), { target: { value: '123456' } });
  await pressTwice(/^Sell and repay/);
  await screen.findByText('Your loan is repaid');
});

test('nothing is sold for a loan that the backend has repaid meanwhile', async () => {
  await openRepayment('Bitcoin');
  // Waits for a price before the clock moves, so the review is ready to sell when the loan is
  // already gone.
  await enabled(/^Sell and repay/);
  await sandbox.advanceClock(200 * 86_400_000);
  // On a busy machine the price runs out first.
  await waitFor(() => {
    // Each try presses whichever button is there and then looks for the message, until the app has
    // noticed the repayment.
    const button = screen.queryByText(/^(Sell and repay|Get a new price)/);
    if (button) fireEvent.click(button);
    screen.getByText('This loan is repaid');
  });
  // The proof that matters: in spite of all those presses no sale was requested.
  expect(await sandbox.calls(SELL)).toBe(0);
});
