/*
 * Opens routes of the rendered app and checks what the registry promises: screens load by feature,
 * flags and the session decide which routes stand, and a failed screen can be retried. The first
 * tests drive the app through `renderRoute` and read the navigation's state; later ones look
 * straight at the registered features. The retry test flips the two switches of `mockLoans` in
 * turn, one read when the mocked module loads and the other when its sheet renders.
 */
import { logout } from '@frontend/monorepo-auth-native-legacy';
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { zendeskMessagingEffects } from '@frontend/support-center-mobile';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { creditCardEffects } from '../../money/creditCard/creditCardEffects';
import { appEffects } from '../../shell/root/appEffects';
import { trackingEffects } from '../../shell/root/trackingEffects';
import { appLoadingEffects } from '../appLoading/appLoadingEffects';
import { getCurrentRoute, navigationRef } from '../navigation/navigationRef';
import { canOpenRoute, openRoute } from '../navigation/openRoute';
import { getConsumerEffects, getFeatures } from './registry';

/**
 * `effect` calls `mockNever` through a function because that constant is set only on the next
 * line. Jest lifts `jest.mock` above the imports and lets its factory use outer variables whose
 * names begin with `mock`.
 */
const mockLoans = { isReachable: false, isBroken: true, effect: jest.fn(() => mockNever()) };
const mockNever = () => jest.requireActual('rxjs').NEVER;

jest.mock('../../money/borrow/screens', () => {
  // Thrown while the module loads, as a failed download would be. No module is kept then, so the
  // next load runs this factory again.
  if (!mockLoans.isReachable) throw new Error('No network');
  const { screens } = jest.requireActual('../../money/borrow/screens');
  function MarginCallSheet() {
    // Read at each render, so a retry can succeed without loading the module again.
    if (mockLoans.isBroken) throw new Error('Broken');
    return 'Mended';
  }
  return {
    __esModule: true,
    screens: { ...screens, MarginCallSheet },
    effects: [mockLoans.effect],
  };
});

runSandbox();

const customer = 'demo@vorlan.test';
/**
 * A chunk's state has a `module` only once its import has succeeded, so features without screens
 * and those not yet loaded drop out.
 */
const loaded = () =>
  getFeatures().flatMap(({ name, chunk }) => (chunk?.getState().module ? name : []));
const retry = async () => fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));

test('a route loads its own feature only, and leaves with the customer', async () => {
  const { store } = await renderRoute('Preferences', { customer });
  await waitFor(() => expect(loaded()).toEqual(['account']));
  expect(getCurrentRoute()).toBe('Preferences');
  act(() => void store.dispatch(logout()));
  await waitFor(() => expect(getCurrentRoute()).toBe('HomeTabs'));
});

test('a screen without a flag opens none of what its feature’s flag withholds', async () => {
  setMockedFlags({ futuresTradingEnabled: false, valmereFuturesTradingEnabled: false });
  const { store } = await renderRoute('FuturesHistory', { customer });
  act(() => void store.dispatch({ type: 'FLAGS' }));
  expect([canOpenRoute('FuturesHistory'), canOpenRoute('FuturesContractSelect')]).toEqual([
    true,
    false,
  ]);
});

test('a nested stack opens at the route asked for, also before it is loaded', async () => {
  await renderRoute('SignInRouter', { params: { screen: 'SignInForgotUsername' } });
  await waitFor(() => expect(getCurrentRoute()).toBe('SignInForgotUsername'));
});

test('a route that can’t be fetched, or throws, offers a retry and leaves the others', async () => {
  const reported = jest.spyOn(console, 'error').mockImplementation(() => {});
  await renderRoute('MarginCallSheet', { customer });
  await screen.findByRole('button', { name: 'Go back' });

  // From here the import succeeds but the component throws, so the failure moves from `ChunkGate`
  // to the error boundary around it.
  mockLoans.isReachable = true;
  await retry();
  await waitFor(() => expect(reported).toHaveBeenCalled());
  expect(navigationRef.current?.canGoBack()).toBe(true);

  await screen.findByRole('alert');
  mockLoans.isBroken = false;
  await retry();
  await screen.findByText('Mended');
  // The second retry only renders again: the chunk, and the effect with it, came once.
  expect(mockLoans.effect).toHaveBeenCalledTimes(1);
});

test('no two features claim the same name', () => {
  // `mergeFeatures` would silently let the later of two equal names win. Each name is prefixed
  // with its table, so a flag and a reducer may share one, while addresses are compared bare
  // across all navigators.
  const claims = getFeatures().flatMap(
    ({ routes = {}, links, reducers, flags, moduleSettings }) => [
      ...Object.entries({ ...routes, links, reducers, flags, moduleSettings }).flatMap(
        ([table, rows]) => Object.keys(rows ?? {}).map((name) => `${table}: ${name}`),
      ),
      ...Object.values(routes).flatMap((rows) =>
        Object.values(rows).flatMap(({ address }) => address ?? []),
      ),
    ],
  );
  // Keeps a claim that also stands earlier in the list: of a, b, a the second a is left, so a
  // failure names the clash.
  expect(claims.filter((claim, place) => claims.indexOf(claim) !== place)).toEqual([]);
});

test('effect groups keep their order, whichever features bring them', () => {
  const groups = [
    appEffects,
    appLoadingEffects,
    creditCardEffects,
    trackingEffects,
    zendeskMessagingEffects,
  ];
  // Effects of other groups are filtered out below, so only the relative order of these counts.
  const expected: unknown[] = groups.flat();
  expect(getConsumerEffects().filter((effect) => expected.includes(effect))).toEqual(expected);
});

/** Never called: the type check is the test. */
function _wrongRoutes(navigation: NonNullable<typeof navigationRef.current>): void {
  // @ts-expect-error no such route
  navigation.navigate('Acount');
  // @ts-expect-error a parameter is missing
  navigation.navigate('LanguageDisclaimerSheet');
  // @ts-expect-error a parameter of another type
  openRoute('SignInRouter', { screen: 'CreateNewPassword', params: { key: 1 } });
  // @ts-expect-error not a route of that stack
  openRoute('SignInRouter', { screen: 'Account' });
}
