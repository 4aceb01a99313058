/*
 * Checks that a logout empties both wallets and resets the stored hasDexWallet mark.
 */
import { getDexPrivy } from '@frontend/dex-trading';
import { getPrivy } from '@frontend/hybrid-earn-sdk';
import { logout } from '@frontend/monorepo-auth-native-legacy';
import { waitFor } from '@testing-library/react';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { hasDexWallet } from '../../markets/balances/onChain/hasDexWallet';

runSandbox();

test('the customer’s wallets are forgotten, however the session ends', async () => {
  const { store } = await renderApp(() => null, { customer: 'demo@vorlan.test' });
  const wallets = [getPrivy(), getDexPrivy()];
  for (const wallet of wallets) {
    await wallet.loginWithCode({ email: 'demo@vorlan.test', code: '123456' });
    // Without this check the test would also pass if the login had never worked.
    expect(await wallet.getUser()).not.toBeNull();
  }
  hasDexWallet.set(true);
  // The action is dispatched directly, so no sign-out hook helps here.
  store.dispatch(logout());
  // The wallets are emptied asynchronously, so the expectations are retried until they hold.
  await waitFor(async () => {
    for (const wallet of wallets) expect(await wallet.getUser()).toBeNull();
    expect(hasDexWallet.get()).toBe(false);
  });
});
