/*
 * Opens intro screens as a sandbox customer, presses the button and checks by the current route
 * where it leads. The route parameters come from `toBundle`, and `open` waits until the store has
 * its KYC state before a test presses anything.
 */
import { kycFlowLoadedSelector } from '@frontend/onboarding-mobile';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { navigationRef } from '../../../base/navigation/navigationRef';

const sandbox = runSandbox();

/**
 * A single allocation with weight 100 makes the whole bundle one asset class, which is what sets
 * the kinds of bundle apart in these tests.
 */
const toBundle = (symbol: string, asset_class: string) => ({
  asset: {
    asset: symbol,
    asset_class: 'bundle',
    data: { allocations: [{ asset: { asset: 'ANY', asset_class }, weight: '100' }] },
  },
  options: { preselectRecurringOrderInterval: 'month' as const },
});

/** A press doesn't wait for what is still loading, so the test does. */
async function open(intro: Parameters<typeof renderRoute>[0], customer: string, params: object) {
  const { store } = await renderRoute(intro, { customer, params });
  await waitFor(() => expect(kycFlowLoadedSelector(store.getState())).toBe(true));
}

const currentRoute = () => navigationRef.current?.getCurrentRoute();

test.each([
  ['BundlesOnboardingIntro', 'TOP10', 'currency'],
  ['EquitiesBundlesIntro', 'MAKERS', 'equity'],
  ['TokenizedAssetsBundlesUnlockIntro', 'MAKERSX', 'tokenized_asset'],
] as const)('%s is read once, and goes on to the buy', async (intro, symbol, assetClass) => {
  // Holds back the first answer about the equities account for 1.5 seconds, so the press may come
  // before it; the buy has to open all the same.
  await sandbox.fault({ route: 'GET /equities/account', delayMs: 1500, times: 1 });
  await open(intro, 'demo', toBundle(symbol, assetClass));
  fireEvent.click(await screen.findByText('Continue'));
  // Besides the symbol, the interval from `options` has to arrive in the parameters of the buy.
  await waitFor(() =>
    expect(currentRoute()).toMatchObject({
      name: 'BundleDefine',
      params: { receiveAsset: symbol, preselectRecurringOrderInterval: 'month' },
    }),
  );
});

test('who owes answers on tokenized stocks is led to them', async () => {
  await sandbox.situations({ 'totp@vorlan.test': ['mifidTokenizedStocks'] });
  const params = toBundle('MAKERSX', 'tokenized_asset');
  const intro = 'TokenizedAssetsBundlesRequireHoldexOnboarding';
  await open(intro, 'totp', params);
  fireEvent.click(await screen.findByText('Start'));
  // Leaving the intro isn't enough, since an 'InfoPanel' would do that too, so the second check
  // rules it out.
  await waitFor(() => expect(currentRoute()?.name).not.toBe(intro));
  expect(currentRoute()?.name).not.toBe('InfoPanel');
});
