/*
 * Checks when the tab bar shows its buttons and how a portfolio value becomes a balance. Both
 * tables run hooks through render, which fakes fetch and wraps them in the real store and a new
 * query client. The first-step state is mocked, while sign-in, flags and experiments are set for
 * real, so afterEach has to undo them before the next case.
 */
import { setAuthenticated, setCsrfAuthToken } from '@frontend/monorepo-auth-native-legacy';
import { clearMockedFlags, setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { setLocalExperiments } from '@frontend/statsig';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import '../../shell/startup/request';
import { store } from '../../base/store/store';
import {
  useHasAnyBalance,
  useHasAnyBalanceWithLoading,
} from '../../markets/balances/useHasAnyBalance';
import type { HomeFtueState } from './ftue/homeFtueState';
import { useHomeFTUEState } from './ftue/useHomeFTUEState';
import { useShouldShowTabBarCTAButtons } from './tabBarCta';

jest.mock('./ftue/useHomeFTUEState', () => ({ useHomeFTUEState: jest.fn() }));

const routes = [{ name: 'Home' }, { name: 'Explore' }];

/**
 * Without a portfolio value, fetch returns a promise that never settles, so the balance stays
 * loading for the whole case. With one, each call builds a new Response, because a body can be
 * read only once.
 */
const render = <Result,>(hook: () => Result, portfolio_value?: string) => {
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(() =>
      portfolio_value === undefined
        ? new Promise(() => {})
        : Promise.resolve(Response.json({ result: { portfolio_value } })),
    );
  // A client of its own keeps a balance cached by one case out of the next.
  const queryClient = new QueryClient();
  return renderHook(hook, {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
      </Provider>
    ),
  }).result;
};

const signIn = () => {
  store.dispatch(setAuthenticated(true));
  store.dispatch(setCsrfAuthToken('token'));
};

afterEach(() => {
  jest.restoreAllMocks();
  clearMockedFlags();
  setLocalExperiments({});
  store.dispatch(setAuthenticated(false));
});

/**
 * A row that leaves everything out is signed in, on Home, in the flag's variant B, at the step
 * fund, without a local experiment and with a balance that never loads.
 */
interface Case {
  isSignedIn?: boolean;
  variant?: string;
  index?: number;
  ftueVariant?: string;
  ftueState?: HomeFtueState;
  balance?: string;
  isShown: boolean;
}

// Read against the defaults, a balance of 0.01, the Explore tab, the state none or the control
// variant is each enough to bring the buttons back. Signed out, they show even in variant A, which
// hides them from a signed-in customer with a balance of 5.
test.each<Case>([
  { isSignedIn: false, variant: 'A', isShown: true },
  { variant: 'A', index: 1, balance: '5', isShown: false },
  { isShown: false },
  { balance: '0', isShown: false },
  { balance: '0.01', isShown: true },
  { index: 1, isShown: true },
  { ftueState: 'none', isShown: true },
  { ftueVariant: 'control', isShown: true },
])('buttons: %j', async (settings) => {
  const { isSignedIn = true, variant, index = 0, balance, isShown } = settings;
  const { ftueVariant = 'B', ftueState = 'fund' } = settings;
  jest.mocked(useHomeFTUEState).mockReturnValue(ftueState);
  if (isSignedIn) signIn();
  setMockedFlags({ ftueHomeScreenExperiment: ftueVariant });
  if (variant) {
    const name = 'exp-286_single_action_ctas_in_the_home_page_v1';
    setLocalExperiments({ [name]: variant });
  }
  const shown = render(() => useShouldShowTabBarCTAButtons({ routes, index }), balance);
  // The row with 0.01 starts out hidden while its balance loads, so the result has to be awaited.
  await waitFor(() => expect(shown.current).toBe(isShown));
});

// The columns are the portfolio value, what useHasAnyBalance returns and the hasBalance of the
// other hook. The last row keeps the two apart: one is undefined where the other is false.
test.each([
  ['0', false, false],
  ['0.01', true, true],
  ['', undefined, false],
])('a portfolio value of "%s" is a balance: %s', async (value, hasAny, hasBalance) => {
  signIn();
  const balance = render(
    () => ({ hasAny: useHasAnyBalance(), ...useHasAnyBalanceWithLoading() }),
    value,
  );
  // Has to come before the first await, while fetch can't have answered yet.
  expect(balance.current.isLoading).toBe(true);
  await waitFor(() => expect(balance.current.isLoading).toBe(false));
  expect(balance.current).toMatchObject({ hasAny, hasBalance });
});
