/*
 * Opens the stock links in the rendered app against a sandbox backend and checks where each one
 * ends up. Situations, faults and flags are set before the route is rendered, since the landing
 * screens decide from them. The sandbox is reset before each test and the flags are cleared after
 * it, so no case sees the setup of another.
 */
import { clearMockedFlags, setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { loadAssets } from '../../../base/appLoading/appLoadingSlice';
import { getCurrentRoute, navigationRef } from '../../../base/navigation/navigationRef';
import { queryClient } from '../../../base/queryClient';
import { isAnswerMissing } from '../../../base/recoverFailedQueries';
import { store } from '../../../base/store/store';

const sandbox = runSandbox();
const demo = 'demo@vorlan.test';
const UNIFIED = { unifiedEquitiesHoldex: true, tokenizedAssetsEnabled: true };

beforeEach(() => sandbox.reset());
afterEach(() => clearMockedFlags());

test.each([
  ['an account', [], 'EquitiesAcatsSelectBroker'],
  ['none yet', ['noStockAccount' as const], 'EquitiesIntro'],
])('with %s, the link to a transfer opens %2$s', async (_, situations, route) => {
  await sandbox.situations({ [demo]: [...situations] });
  await renderRoute('EquitiesAcatsDeepLink', { customer: demo });
  await waitFor(() => expect(getCurrentRoute()).toBe(route));
});

test.each<[string, Partial<DeclaredFlags>, string, string]>([
  ['ALDV', {}, 'ALDV', 'equity'],
  ['ALDV', UNIFIED, 'ALDVx', 'tokenized_asset'],
  // It has no tokenized twin.
  ['FJDL', UNIFIED, 'FJDL', 'equity'],
])('the link to %s, with %j, opens the page of %s', async (code, flags, assetName, assetClass) => {
  setMockedFlags(flags);
  await renderRoute('EquityDeepLink', { customer: demo, params: { assetName: code } });
  // The list of assets is loaded only after the link has opened, as when a link starts the app.
  // With the unified flags on, the landing waits for it before it looks up the twin.
  store.dispatch(loadAssets());
  await waitFor(() =>
    expect(navigationRef.current?.getRootState()?.routes).toMatchObject([
      { name: 'HomeTabs' },
      { name: 'Asset', params: { assetName, assetClass } },
    ]),
  );
});

// The landing needs the profile to decide. Once the fault ends, the test presses nothing, so
// reaching the asset shows that the app asked again by itself.
test('a link that can’t tell yet where it leads says so, and goes on by itself', async () => {
  setMockedFlags(UNIFIED);
  await sandbox.fault({ route: 'GET /account/profile', status: 503 });
  await renderRoute('TokenizedAssetDeepLink', { customer: demo, params: { assetName: 'ALDVx' } });
  await screen.findByText(/goes on by itself/);
  await sandbox.endFaults();
  await waitFor(() => expect(getCurrentRoute()).toBe('Asset'));
});

test('an application that can’t be loaded is not called unavailable', async () => {
  await sandbox.situations({ [demo]: ['noStockAccount'] });
  await sandbox.fault({ route: 'GET /kyc/flows', status: 503 });
  await renderRoute('EquitiesIntro', { customer: demo });
  // Waits for the failure to register first. Without this the next check would pass merely because
  // the page had not got that far.
  await waitFor(() => expect(isAnswerMissing(queryClient)).toBe(true));
  expect(screen.queryByText(/aren’t offered where you live/)).toBeNull();
  await sandbox.endFaults();
  await screen.findByText('Open a stock account');
});

test.each(['EquitiesIntroDeepLink', 'EquitiesAcatsDeepLink'] as const)(
  '%s tells nobody to apply where no stock accounts are offered',
  async (link) => {
    await renderRoute(link, { customer: 'yen@vorlan.test' });
    await screen.findByText(/aren’t offered where you live/);
    // This phrase stands in the third point of the stock introduction, and the button below is
    // what that introduction offers when no application is left to make. Neither may appear here.
    expect(screen.queryByText(/The application takes/)).toBeNull();
    expect(screen.queryByRole('button', { name: 'Browse stocks' })).toBeNull();
  },
);

// No customer is given, so this also covers that the link and its target are open to people who
// aren’t signed in.
test('a visitor is shown what tokenized stocks are', async () => {
  await renderRoute('HoldexIntroDeepLink');
  await waitFor(() => expect(getCurrentRoute()).toBe('TokenizedAssetsIntro'));
});
