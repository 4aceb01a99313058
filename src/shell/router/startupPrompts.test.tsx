/*
 * Runs the startup effects against the sandbox backend and checks which banner or sheet opens by
 * itself, for whom and when. Each test sets the customer's situation and the flags first, then
 * launches, then reads the current route. HomeTabs as the current route means that nothing has
 * opened. Stored values, flags and backend are reset between tests, but a second launch within one
 * test finds what the first has stored.
 */
import { appReady } from '@frontend/app-core';
import { VerificationState } from '@frontend/kyc-flows';
import { clearMockedFlags, setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { onboardingVerificationStateSelector } from '@frontend/onboarding-mobile';
import { persistentStorage } from '@frontend/storage';
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import type { ComponentType } from 'react';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { getCurrentRoute, navigationRef } from '../../base/navigation/navigationRef';
import { queryClient } from '../../base/queryClient';
import { FtueFullScreenBanner } from '../../joining/onboarding/fullScreenBanners/FtueFullScreenBanner';
import { GracePeriodNotification } from '../../joining/rewards/GracePeriodNotification';
import { MarginCallSheet } from '../../money/borrow/MarginCallSheet';
import { BtcVaultUpsellSheet } from '../../money/earn/BtcVaultUpsellSheet';
import { ftueBannerLastSeen } from '../../tabs/home/startup/ftueBanner';
import { RouterStartupEffects } from './RouterStartupEffects';

/**
 * Shared by all the tests; its situations must be set before launch, which loads the account.
 */
const backend = runSandbox();

const DEMO = 'demo@vorlan.test';
const NEWCOMER = 'empty@vorlan.test';
const Blank = () => null;

/** Until no answer leads to another request. The content service is not set up here. */
async function settle() {
  // Waits at least once, and goes on for as long as a query is fetching, since an answer may start
  // the next one.
  do await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  while (queryClient.isFetching({ predicate: ({ queryKey }) => queryKey[1] !== 'cms' }) > 0);
}

/**
 * Resolves only when the account is loaded and the requests have settled, so a test may read the
 * route at once. A test passes the screens that its buttons lead to as extra routes.
 */
async function launch(customer: string, routes: Record<string, ComponentType> = {}) {
  // Takes down the app of an earlier launch, so that a test can start it twice.
  cleanup();
  const { store } = await renderApp(RouterStartupEffects, {
    customer,
    routes: {
      HomeTabs: Blank,
      Account: Blank,
      FtueFullScreenBanner,
      GracePeriodNotification,
      BtcVaultUpsellSheet,
      MarginCallSheet,
      ...routes,
    },
  });
  // HomeTabs is in place before the app is declared ready, so that prompts find it as the current
  // route.
  act(() => {
    navigationRef.current?.navigate('HomeTabs');
    store.dispatch(appReady());
  });
  // The account is loaded by effects, of which the query cache knows nothing.
  await waitFor(() => {
    expect(userHashSelector(store.getState())).toBeDefined();
    expect(onboardingVerificationStateSelector(store.getState())).not.toBe(
      VerificationState.UNKNOWN,
    );
  });
  await settle();
}

function comeBack() {
  // A return needs both steps: hidden first, then visible. The getter is changed before each
  // event, because listeners read it when the event arrives.
  for (const state of ['hidden', 'visible'] as const) {
    jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
    fireEvent(document, new Event('visibilitychange'));
  }
}

/**
 * Leaves and returns anew on each try, until the banner is the current route.
 */
const comeBackToBanner = () =>
  waitFor(() => {
    comeBack();
    expect(getCurrentRoute()).toBe('FtueFullScreenBanner');
  });
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));
/**
 * Parameters are compared in part: those not named in params may differ.
 */
const expectRoute = (name: string, params?: object) =>
  waitFor(() =>
    expect(navigationRef.current?.getCurrentRoute()).toMatchObject({
      name,
      ...(params && { params }),
    }),
  );

beforeEach(async () => {
  await backend.reset();
  persistentStorage.clearAll();
  clearMockedFlags();
  // Its sheet opens for all who hold bitcoin.
  setMockedFlags({ enableBtcVault: false });
});
// Gives visibilityState and fetch their real behaviour back.
afterEach(() => jest.restoreAllMocks());

describe('the first-use banner', () => {
  test('opens on a return to the app, leads to a deposit, and then rests', async () => {
    await launch(NEWCOMER, { OneFunding: Blank });
    expect(getCurrentRoute()).toBe('HomeTabs');
    await comeBackToBanner();
    await screen.findByText('Your account is ready');
    // The banner has stored when it was seen, as a time that ends in milliseconds and Z, such as
    // 12:00:00.000Z.
    expect(ftueBannerLastSeen.get()).toMatch(/\.\d{3}Z$/);
    await press('Continue');
    await expectRoute('OneFunding', {
      entrypointDescriptor: { type: 'depositFiatAutoSelectAssetAndMethod' },
    });

    // Back on HomeTabs, a further return must not open the banner a second time.
    act(() => navigationRef.current?.goBack());
    comeBack();
    expect(getCurrentRoute()).toBe('HomeTabs');
  });

  test('leads an unverified customer to their flow, but covers no other screen', async () => {
    await backend.situations({ [NEWCOMER]: ['unverified'] });
    await launch(NEWCOMER, { Onboarding: Blank });
    // Account covers HomeTabs here, and the banner may open over HomeTabs only. After goBack the
    // same customer does get it.
    act(() => navigationRef.current?.navigate('Account'));
    comeBack();
    expect(getCurrentRoute()).toBe('Account');

    act(() => navigationRef.current?.goBack());
    await comeBackToBanner();
    await screen.findByText('Let’s confirm it’s you');
    await press('Continue');
    await expectRoute('Onboarding', { params: { flowName: 'intermediate' } });
  });

  test('asks nobody for money who may not trade yet', async () => {
    await backend.situations({ [NEWCOMER]: ['tradingCoolOff'] });
    await launch(NEWCOMER);
    comeBack();
    // Lets the requests that the return may have caused finish, so that a late banner would be
    // seen.
    await settle();
    expect(getCurrentRoute()).toBe('HomeTabs');
  });

  test('is not for a customer with a balance', async () => {
    const requests = jest.spyOn(globalThis, 'fetch');
    await launch(DEMO, { OneFunding: Blank });
    comeBack();
    expect(getCurrentRoute()).toBe('HomeTabs');
    // The calls are joined with commas, so the pattern cannot run from one argument into the next.
    // A balance settles the matter without asking for past deposits.
    expect(requests.mock.calls.join()).not.toMatch(/transactions\?[^,]*deposit/);
  });
});

test('sheets that are due together open one after the other, each with its way on', async () => {
  await backend.situations({ [DEMO]: ['gracePeriod', 'marginCall'] });
  await launch(DEMO, { OneFunding: Blank, LoanCentre: Blank });
  // The keys stand in alphabetical order, because the sorted list of seen sheets is compared with
  // them.
  const ways: Record<string, [button: string, route: string]> = {
    GracePeriodNotification: ['Deposit', 'OneFunding'],
    MarginCallSheet: ['Repay loan', 'LoanCentre'],
  };
  const seen: string[] = [];
  // Which sheet comes first is left open: each round takes the one that is there and looks up its
  // button and route.
  while (seen.length < Object.keys(ways).length) {
    await waitFor(() => expect(getCurrentRoute()).not.toBe('HomeTabs'));
    const sheet = getCurrentRoute() ?? '';
    const [button = '', route = ''] = ways[sheet] ?? [];
    seen.push(sheet);
    await press(button);
    await expectRoute(route);
    // The route below the new screen is HomeTabs, so the sheet has left the stack and going back
    // does not meet it again.
    expect(navigationRef.current?.getRootState()?.routes.at(-2)?.name).toBe('HomeTabs');
    act(() => navigationRef.current?.goBack());
    // Gives the next sheet time to open, and after the last one shows that no other follows.
    await settle();
  }
  expect(seen.sort()).toEqual(Object.keys(ways));
  expect(getCurrentRoute()).toBe('HomeTabs');
});

describe('the bitcoin vault', () => {
  const vault = { VaultIntroScreen: Blank };

  test('is offered once to a customer who holds bitcoin', async () => {
    setMockedFlags({ enableBtcVault: true });
    await launch(DEMO, vault);
    await press('See how it works');
    await expectRoute('VaultIntroScreen', { asset: 'BTC' });
    // Storage is not cleared between the two launches, so the offer made in the first still
    // counts.
    await launch(DEMO, vault);
    expect(getCurrentRoute()).toBe('HomeTabs');
  });

  // Each row lacks one condition: the first customer holds bitcoin without the flag, the second
  // has the flag without bitcoin.
  test.each([
    ['its flag', DEMO, false],
    ['bitcoin', NEWCOMER, true],
  ])('is not offered without %s', async (_, customer, enableBtcVault) => {
    setMockedFlags({ enableBtcVault });
    await launch(customer, vault);
    expect(getCurrentRoute()).toBe('HomeTabs');
  });
});
