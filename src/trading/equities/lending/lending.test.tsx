/*
 * Takes a customer through stock lending against a sandbox: enrolling, being paid, stopping, and
 * the ways each can go wrong. Time is moved by the sandbox's clock, and the queries are then
 * refetched so that the pages see what changed. Several tests check that missing, stale or failed
 * data isn't told as a fact, such as an account that doesn't exist or a switch that failed.
 */
import { getEquityAccountInfo, getPortfolioDetail } from '@frontend/zweb-internal-handlers';
import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { getCurrentRoute } from '../../../base/navigation/navigationRef';
import { openRoute } from '../../../base/navigation/openRoute';
import { queryClient } from '../../../base/queryClient';

const sandbox = runSandbox();
const customer = 'demo@vorlan.test';
const DAY_MS = 86_400_000;
const SWITCH = 'PUT /equities/account/lending';

const press = async (name: string | RegExp) => fireEvent.click(await screen.findByText(name));

beforeEach(() => sandbox.reset());

test('stocks are lent out from a stock’s page, pay, and are taken back', async () => {
  await renderRoute('Asset', { customer, params: { assetName: 'ALDV', assetClass: 'equity' } });
  await press('Stock lending');
  // The switch holds though its answer is lost.
  await sandbox.fault({ route: SWITCH, loseAnswer: true, times: 1 });
  await press('Agree and start lending');
  await screen.findByText('On loan');
  // The payout dates below count from here: the first is on day 9.
  await screen.findByText('In 9 days');
  // Nothing is earned yet.
  await screen.findAllByText('$0.0000');

  // Day 10 is just past the first payout. The next is then 29 days off, on day 39, so payouts lie
  // 30 days apart.
  await sandbox.advanceClock(10 * DAY_MS);
  await queryClient.refetchQueries();
  await press('Payouts');
  const payouts = within(await screen.findByTestId('StockLendingPayouts'));
  await payouts.findByText('In 29 days');
  await payouts.findByText(/^\$\d\.\d\d$/);
  fireEvent.click(payouts.getByLabelText('Back'));

  await press('Stop lending');
  await waitFor(() => expect(getCurrentRoute()).toBe('StockLendingStopSheet'));
  // The overview's button below the sheet has the same text, so the last match is taken to press
  // the one in the sheet.
  fireEvent.click(screen.getAllByText('Stop lending').at(-1) as HTMLElement);
  await screen.findByText('Lend my stocks again');

  // What was earned since the payout is still paid, and nothing after that.
  await sandbox.advanceClock(60 * DAY_MS);
  await queryClient.refetchQueries();
  act(() => void openRoute('StockLendingPayouts', undefined));
  const all = within(await screen.findByTestId('StockLendingPayouts'));
  await waitFor(() => expect(all.getAllByText(/^\$\d\.\d\d$/)).toHaveLength(2));
});

test('nobody is asked to lend a part of a share', async () => {
  await renderRoute('Asset', { customer, params: { assetName: 'ALDV', assetClass: 'equity' } });
  // The row has to be there first, or its absence at the end would prove nothing about the smaller
  // holding.
  await screen.findByText('Stock lending');
  // Takes the sandbox's real answer and changes only this holding, so the rest of the portfolio
  // stays as the page expects it.
  const { data: body } = await getPortfolioDetail({ query: { quote: 'USD' } });
  for (const held of body.result.assets) {
    if (held.asset === 'ALDV') Object.assign(held, { balance: '0.5', cash_balance: '0.5' });
  }
  await sandbox.fault({ route: 'GET /portfolio/detail', body });
  await queryClient.refetchQueries();
  await waitFor(() => expect(screen.queryByText('Stock lending')).toBeNull());
});

test('who lends their stocks is shown so, though the account’s copies lag behind', async () => {
  await renderRoute('StockLendingOverview', { customer });
  await screen.findByText('Agree and start lending');
  // Read before the switch, so this copy still shows lending as it was. It is served for three
  // more reads, and the page must not fall back to the intro because of it.
  const { data: body } = await getEquityAccountInfo();
  await sandbox.fault({ route: 'GET /equities/account', body, times: 3 });
  await press('Agree and start lending');
  await screen.findByText('On loan');
});

test('a switch that fails says so, and one of which nobody knows isn’t called a failure', async () => {
  await sandbox.fault({ route: SWITCH, status: 503 });
  await renderRoute('StockLendingIntro', { customer });
  await press('Agree and start lending');
  await screen.findByText('We couldn’t change this. Please try again.');
  // Now the account can't be read either, so whether the switch took hold is unknown, and the text
  // has to say that instead of naming a failure.
  await sandbox.fault({ route: 'GET /equities/account', status: 503 });
  await press('Agree and start lending');
  await screen.findByText(/^We can’t tell yet/);
});

test.each(['GET /equities/account', 'GET /account/profile'])(
  'while %s fails, the account is not taken for none',
  async (route) => {
    await sandbox.fault({ route, status: 503 });
    await renderRoute('StockLendingOverview', { customer });
    await screen.findByText('Try again');
    // The account intro must not show here: a failed read doesn't mean that there is no account.
    expect(screen.queryByText('Stocks and ETFs')).toBeNull();
    await sandbox.endFaults();
    await press('Try again');
    await screen.findByText('Earn on the stocks you hold');
  },
);

test('payouts that can’t be read offline are not told as none', async () => {
  await renderRoute('Documents', { customer });
  // Goes offline on another page, so that the payouts are first asked for without a connection.
  // TanStack Query pauses such a fetch, which leaves neither data nor an error; the page must
  // offer a retry and not an empty list.
  act(() => onlineManager.setOnline(false));
  act(() => void openRoute('StockLendingPayouts', undefined));
  await press('Try again');
  act(() => onlineManager.setOnline(true));
  await screen.findByText('Your payouts will show here.');
});
