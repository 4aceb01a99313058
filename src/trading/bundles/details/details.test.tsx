import { screen, waitFor } from '@testing-library/react';
import { renderApp, renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { queryClient } from '../../../base/queryClient';
import { BundleHasDelistedAssetsNotification } from '../notices/BundleNotices';

const sandbox = runSandbox();

const Notices = () =>
  ['DEFI', 'TOP10'].map((asset) => (
    <BundleHasDelistedAssetsNotification key={asset} balance={5} userBundle={{ asset }} />
  ));

test('a visitor’s page asks for nothing that takes an account', async () => {
  await renderRoute('Asset', { params: { assetName: 'TOP10', assetClass: 'bundle' } });
  await screen.findByTestId('BundleAllocation');
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(await sandbox.calls('GET /markets/assets/user')).toBe(0);
});

test('a holder is told that a part can’t be bought any more', async () => {
  await sandbox.situations({ 'demo@vorlan.test': ['delistings'] });
  await renderApp(Notices, { customer: 'demo' });
  const notices = await screen.findAllByText(/can’t be bought any more/);
  expect(notices.map(({ textContent }) => textContent)).toEqual([
    expect.stringMatching(/TOP ?10/i),
  ]);
});
