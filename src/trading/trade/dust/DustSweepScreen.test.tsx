/*
 * Drives the DustSweep route in a sandbox through the buttons a customer would press. One test
 * checks where a customer who may not trade is stopped, the other that a sweep still turns into
 * USD when the display currency is something else.
 */
import { setQuote } from '@frontend/app-core';
import { accountPreferencesLoadedSelector } from '@frontend/monorepo-user-account-legacy';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';

const { situations } = runSandbox();
const customer = 'demo@vorlan.test';

// An unverified customer is stopped right after Review; a locked one gets as far as confirming,
// and is refused there.
test.each([
  ['unverified', ['Review'], 'Tell us about yourself'],
  ['tradingLocked', ['Review', 'Confirm conversion'], 'Trading is locked on your account'],
] as const)('who may not trade gets no new price for it: %s', async (situation, buttons, end) => {
  await situations({ [customer]: [situation] });
  await renderRoute('DustSweep', { customer });
  // The review button shows as loading while a quote is fetched, so the search waits for one that
  // isn't busy.
  for (const name of buttons)
    fireEvent.click(await screen.findByRole('button', { name, busy: false }));
  await screen.findByText(end);
});

test('small balances become money that can be spent, in whichever currency their values are shown', async () => {
  const { store } = await renderRoute('DustSweep', { customer });
  await waitFor(() => expect(accountPreferencesLoadedSelector(store.getState())).toBe(true));
  act(() => void store.dispatch(setQuote('PLN')));
  await screen.findByText(/turn them into USD/);
  fireEvent.click(await screen.findByRole('button', { name: 'Review', busy: false }));
  await screen.findByRole('button', { name: 'Confirm conversion', busy: false });
  act(() => void store.dispatch(setQuote('USD')));
});
