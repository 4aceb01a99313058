/*
 * Checks the wallet menu's helpers directly, and the way to a private key through the rendered app
 * against a sandbox backend. The flow tests share that backend and the app's query client, with
 * the backend and stored data reset before each test. They follow a customer from the warning
 * through the proofs to the key, and check that the key appears neither too early nor in any
 * cache.
 */
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { persistentStorage } from '@frontend/storage';
import {
  deallocateStrategy,
  listAllocations,
  listHybridWallets,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { DEMO_PASSWORD } from '../../../../sandbox/seeds/customers';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { queryClient } from '../../../base/queryClient';
import {
  getWalletMenuItems,
  getWebAppSettingsUrl,
  sortHybridWallets,
  truncateAddress,
} from './walletMenu';

const backend = runSandbox();
beforeEach(async () => {
  persistentStorage.clearAll();
  await backend.reset();
});

/**
 * Stands in for the translator by cutting the common prefix, so the expected labels can be written
 * as short endings.
 */
const t = (key: string) => key.replace('ACCOUNT_REWARDS.HYBRID_EARN.WALLET_MENU_', '');

test.each([
  ['ready', false, 'UNLINK_AND_EXPORT'],
  ['ejected', true, 'VIEW_PRIVATE_KEY'],
  ['ejected', false, undefined],
  ['moving', true, undefined],
])('a wallet that is %s (with time left: %s) offers %s', (state, hasTimeLeft, third) => {
  const labels = getWalletMenuItems({ state, hasTimeLeft, t }).map(({ label }) => label);
  // An undefined third label means that just the two harmless items remain.
  expect(labels).toEqual(['COPY_ADDRESS', 'VIEW_IN_EXPLORER', ...(third ? [third] : [])]);
});

test('wallets in use come first, then the keys that were taken last', () => {
  const walletOf = (address: string, state: string, ejection_display_expires_at?: string) => ({
    network: 'ethereum',
    wallet: { address, state, ejection_display_expires_at },
  });
  const sorted = sortHybridWallets([
    walletOf('1 May', 'ejected', '2026-05-01'),
    walletOf('moving', 'moving'),
    walletOf('ready', 'ready'),
    walletOf('3 May', 'ejected', '2026-05-03'),
    walletOf('no date', 'ejected'),
  ]);
  // Ready sorts first, an unknown state such as moving second, ejected last. Among the ejected,
  // the later date wins, and a missing date counts as 0 and so ends the list.
  expect(sorted.map(({ wallet }) => wallet.address)).toEqual([
    'ready',
    'moving',
    '3 May',
    '1 May',
    'no date',
  ]);
  // This address has 42 characters, so its first six and last four are kept. The one below has
  // exactly 16, the longest that stays whole.
  expect(truncateAddress(`0x12${'0'.repeat(34)}abcd`)).toBe('0x1200…abcd');
  expect(truncateAddress('0x12345678901234')).toBe('0x12345678901234');
  expect(getWebAppSettingsUrl()).toBe('https://vorlan.example/c/account-settings/rewards');
});

const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));
const shows = (text: string | RegExp) =>
  waitFor(() => expect(document.body.textContent).toMatch(text));

/** The proof of an account without a second factor. */
async function enterPassword() {
  const password = await screen.findByLabelText('Password');
  fireEvent.change(password, { target: { value: DEMO_PASSWORD } });
  await press('Continue');
}

/**
 * Withdraws the full total of each vault allocation and passes over other strategies. The clock
 * moves on two days only after the withdrawals have been requested.
 */
async function emptyVaults() {
  const { items } = selectResult(await listAllocations({}));
  for (const { strategy_id: strategyId, amount_allocated } of items) {
    if (!strategyId.startsWith('vault')) continue;
    const payload = { amount: amount_allocated.total.native };
    await deallocateStrategy({ path: { strategyId }, payload });
  }
  await backend.advanceClock(2 * 86_400_000);
}

test('an e-mailed code alone brings no key where a second factor guards the account', async () => {
  setMockedFlags({ enableKeyEjection: true });
  await renderRoute('HybridWallets', { customer: 'demo@vorlan.test' });
  await emptyVaults();
  const [entry] = selectResult(await listHybridWallets({})).items;
  const params = { address: entry?.wallet.address ?? '' };
  await renderRoute('HybridWalletKey', { customer: 'demo@vorlan.test', params });
  await backend.control('addSecondFactor', { email: 'demo@vorlan.test', slot: 'main' });
  fireEvent.click(await screen.findByRole('checkbox'));
  await press('Unlink and show the key');
  fireEvent.change(await screen.findByRole('textbox'), { target: { value: '123456' } });
  // The e-mailed code was accepted, but show ran without a step-up, so the second factor is asked
  // for before any key arrives.
  await shows('Confirm it’s you');
  // Takes the last field with this label, as more than one may be on the page.
  const code = screen.getAllByLabelText('Code').at(-1) as HTMLElement;
  expect(screen.queryByTestId('PrivateKey')).toBeNull();
  fireEvent.change(code, { target: { value: '123456' } });
  expect((await screen.findByTestId('PrivateKey')).textContent).toMatch(/^0x/);
});

test('the key is given out once the vaults are empty, and is shown again only to the owner', async () => {
  setMockedFlags({ enableKeyEjection: true });
  const view = await renderRoute('HybridWallets', { customer: 'demo@vorlan.test' });
  const [entry] = selectResult(await listHybridWallets({})).items;
  fireEvent.click(await screen.findByText(truncateAddress(entry?.wallet.address ?? '')));
  fireEvent.click(await screen.findByText('Unlink and export'));
  fireEvent.click(await screen.findByRole('checkbox'));
  await press('Unlink and show the key');
  fireEvent.change(await screen.findByRole('textbox'), { target: { value: '123456' } });
  // The first attempt goes through the e-mailed code, and the server's refusal must surface as the
  // text for vaults that are not empty.
  await shows('Your vaults still hold money');

  await emptyVaults();
  // The customer is authenticated by now, so the same button leads straight to the step-up. The
  // checkbox is still ticked from the first attempt.
  await press('Unlink and show the key');
  await enterPassword();
  const key = (await screen.findByTestId('PrivateKey')).textContent ?? '';
  expect(key).toMatch(/^0x[\da-f]{64}$/);
  // Neither the query and mutation caches nor the store may hold the key. Dropping the leading 0x
  // also catches a copy kept without it.
  const cached = [queryClient.getQueryCache().getAll(), queryClient.getMutationCache().getAll()];
  expect(JSON.stringify(cached.flat().map(({ state }) => state))).not.toContain(key.slice(2));
  expect(JSON.stringify(view.store.getState())).not.toContain(key.slice(2));

  await press('I have kept it');
  // Leaving the screen must take the key off the page.
  await waitFor(() => expect(document.body.textContent).not.toContain(key));

  fireEvent.click(await screen.findByText(truncateAddress(entry?.wallet.address ?? '')));
  fireEvent.click(await screen.findByText('View private key'));
  fireEvent.click(await screen.findByRole('checkbox'));
  await press('Show the key');
  await screen.findByLabelText('Password');
  // On a second visit the key stays hidden until the password is entered again, although the
  // customer is still signed in.
  expect(screen.queryByTestId('PrivateKey')).toBeNull();
  await enterPassword();
  expect((await screen.findByTestId('PrivateKey')).textContent).toBe(key);
});
