/*
 * Checks that the token's page doesn't say "none" about something it could not read, be it for
 * lack of a connection or of a wallet. Each test renders the whole DexAsset route against the
 * sandbox.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { hasDexWallet } from '../../../markets/balances';

const sandbox = runSandbox();
beforeEach(() => sandbox.reset());
// The connection state and the wallet flag outlive a test, so both are put back. `act` covers the
// updates this may cause in components that are still mounted.
afterEach(() => {
  act(() => {
    onlineManager.setOnline(true);
    hasDexWallet.reset();
  });
});

async function openOffline() {
  await renderRoute('DexAsset', {
    customer: 'demo@vorlan.test',
    params: { tokenId: 'token-moss' },
  });
  // Going offline waits for the stats, so the token itself has loaded and what is opened later has
  // to do without a connection.
  await screen.findByTestId('DexStats');
  act(() => onlineManager.setOnline(false));
}

test('a chart that can’t be read offline is not told as none', async () => {
  await openOffline();
  const interval = await screen.findByText('1M');
  expect(screen.queryByText(/There is no history/)).toBeNull();
  fireEvent.click(interval);
  expect(screen.queryByText(/There is no history/)).toBeNull();
});

test.each([
  ['Orders', 'No orders yet'],
  ['Activity', 'No activity yet'],
])('%s that can’t be read offline are not told as none', async (tab, none) => {
  // Set before rendering; otherwise the wallet prompt would stand where the offline message is
  // expected.
  hasDexWallet.set(true);
  await openOffline();
  fireEvent.click(await screen.findByRole('tab', { name: tab }));
  // Waiting for this message first gives the next check its worth: before anything is drawn, the
  // "none" text would be absent anyway.
  await screen.findByText(/offline/i);
  expect(screen.queryByText(none)).toBeNull();
});

test('who has no wallet sees what was done in nobody else’s', async () => {
  await renderRoute('DexAsset', {
    customer: 'demo@vorlan.test',
    params: { tokenId: 'token-quill' },
  });
  for (const name of ['Orders', 'Activity']) {
    fireEvent.click(await screen.findByRole('tab', { name }));
    await screen.findByText('Open your wallet');
    // A digit before the symbol would be an amount, such as "12 QUILL".
    expect(document.body.textContent).not.toMatch(/\d QUILL|No orders/);
  }
});
