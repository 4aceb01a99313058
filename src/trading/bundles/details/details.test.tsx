/*
 * Runs a bundle's page and some of its parts against a sandbox and checks what is left out as much
 * as what is shown: no user request for a visitor, no pause or raw key for an unclear plan, no APR
 * before staking is on, no notice for an unaffected bundle. Before expecting an absence, a test
 * waits for the requests to settle or for some text to appear, as a check made too early would
 * pass on a half-loaded page.
 */
import type { SanitizedScheduledAction } from '@frontend/cts-core';
import { type ReferenceBundle, setAutoAllocate } from '@frontend/zweb-internal-handlers';
import { act, screen, waitFor } from '@testing-library/react';
import { renderApp, renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { queryClient } from '../../../base/queryClient';
import { BundleAprBadge } from '../BundleAprBadge';
import { BundleHasDelistedAssetsNotification } from '../notices/BundleNotices';
import { RecurringBuyCard } from '../pageTabs/RecurringBuyCard';

const sandbox = runSandbox();

/**
 * Two bundles side by side, so the last test can show that only the affected one gets a notice.
 */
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

test('a running plan whose next day and interval nobody can tell is neither paused nor raw', async () => {
  // The card is expected to fall back to 'Regularly' for this interval and start time.
  const action = {
    id: 'plan',
    status: 'active',
    type: 'buy',
    trigger: { type: 'time', interval: 'quarter', start_time: 0 },
    spendAsset: { asset: 'USD', asset_class: 'currency' },
    receiveAsset: { asset: 'TOP10', asset_class: 'bundle' },
    amount: '50',
    amountAsset: 'spend',
  } as unknown as SanitizedScheduledAction;
  const asset = { asset: 'TOP10' } as ReferenceBundle;
  await renderApp(() => <RecurringBuyCard actions={[action]} asset={asset} isLoading={false} />, {
    customer: 'demo',
  });
  await screen.findByText('Regularly');
  // 'ORDERS' would turn up if a translation key were printed in place of its text.
  expect(document.body.textContent).not.toMatch(/Paused|ORDERS/);
});

test('a bundle is said to earn only while its coins do', async () => {
  const allocations = [{ asset: { asset: 'ETH', asset_class: 'currency' }, weight: '50' }];
  const bundle = { asset: 'TOP10', allocations } as ReferenceBundle;
  await renderApp(() => <BundleAprBadge referenceBundleData={bundle} />, { customer: 'demo' });
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(screen.queryByText(/APR/)).toBeNull();
  await setAutoAllocate({ payload: { staking: true } });
  // The setting was changed through the handler directly, so the cached queries have to be
  // invalidated before the badge asks again.
  await act(() => queryClient.invalidateQueries());
  await screen.findByText('1% APR');
});

test('a holder is told that a part can’t be bought any more', async () => {
  await sandbox.situations({ 'demo@vorlan.test': ['delistings'] });
  await renderApp(Notices, { customer: 'demo' });
  const notices = await screen.findAllByText(/can’t be bought any more/);
  // Comparing the whole list also fails on a second notice, so DEFI must have none.
  expect(notices.map(({ textContent }) => textContent)).toEqual([
    expect.stringMatching(/TOP ?10/i),
  ]);
});
