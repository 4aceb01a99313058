import { getPrivy } from '@frontend/hybrid-earn-sdk';
import { logout } from '@frontend/monorepo-auth-native-legacy';
import { waitFor } from '@testing-library/react';
import { renderApp } from '../../testing/renderApp';
import { runSandbox } from '../../testing/runSandbox';

runSandbox();

test('the customer’s wallet is forgotten, however the session ends', async () => {
  const { store } = await renderApp(() => null, { customer: 'demo@vorlan.test' });
  await getPrivy().loginWithCode({ email: 'demo@vorlan.test', code: '123456' });
  expect(await getPrivy().getUser()).not.toBeNull();
  store.dispatch(logout());
  await waitFor(async () => expect(await getPrivy().getUser()).toBeNull());
});
