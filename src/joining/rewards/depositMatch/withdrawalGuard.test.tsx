/*
 * Walks through a withdrawal in the rendered app, with a sandbox as backend, to check the warning
 * about a reward that the withdrawal would cost. `review` goes as far as the review step and
 * returns the confirming press, so a test can look at the warning in between. `sent` then tells
 * how many withdrawals reached the backend. The sandbox is reset before each test, so these counts
 * start afresh.
 */
import { configureContentSdk } from '@frontend/content-sdk';
import { METHOD_NAMES } from '@frontend/funding-sdk';
import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';

const backend = runSandbox();
beforeAll(() => configureContentSdk({ baseUrl: window.location.origin }));
beforeEach(() => backend.reset());

const customer = 'demo@vorlan.test';

/**
 * The returned function can be called repeatedly on the same screen, which the first test needs
 * after the customer has declined.
 */
async function review(amount: string) {
  const payload = { asset: 'USD', method: METHOD_NAMES.ACH };
  const entrypointDescriptor = { type: 'withdraw', payload } as const;
  await renderRoute('OneFunding', { customer, params: { entrypointDescriptor } });
  await screen.findByText(/ available$/);
  // One click for each character: '600' presses 6, 0 and 0. A character without a key of exactly
  // that name makes the test fail.
  for (const key of amount) fireEvent.click(screen.getByRole('button', { name: key }));
  const press = async (name: string) => {
    // The button is looked up afresh on each try. A disabled one fails the expectation, so
    // `waitFor` goes on until the button can really be pressed.
    const button = await waitFor(() => {
      const found = screen.getByLabelText(name);
      expect(found.getAttribute('aria-disabled')).not.toBe('true');
      return found;
    });
    fireEvent.click(button);
  };
  await press('Review');
  return () => press('Confirm withdrawal');
}

const sent = () => backend.calls('POST /withdrawals');

test('a withdrawal that costs a reward is sent only once the customer agrees', async () => {
  await backend.situations({ [customer]: ['matchedDeposit'] });
  const confirm = await review('600');
  // Of the $600 only $100 touches the reward, so the warning must name the part and not the whole
  // amount.
  await screen.findByText(/^\$100 of this counts towards “Winter deposit match”/);
  await confirm();
  const dialog = await screen.findByTestId('Alert');
  fireEvent.click(within(dialog).getByText('Keep my reward'));
  await waitFor(() => expect(screen.queryByTestId('Alert')).toBeNull());
  // Checked after the dialog has gone, so the refusal has been handled by then.
  expect(await sent()).toBe(0);
  // Having declined once must not count as an answer: the same press has to bring up the question
  // again.
  await confirm();
  fireEvent.click(await screen.findByText('Withdraw anyway'));
  await screen.findByText('Your withdrawal is on its way');
  expect(await sent()).toBe(1);
});

test('a check that fails is told, and holds nobody back', async () => {
  // Only the reward check fails. The withdrawal must then go through on a single confirmation,
  // with no dialog to answer.
  await backend.fault({ route: 'GET /rewards/deposit-match', status: 500 });
  const confirm = await review('600');
  await screen.findByText(/^We couldn’t check whether/);
  await confirm();
  await screen.findByText('Your withdrawal is on its way');
});
