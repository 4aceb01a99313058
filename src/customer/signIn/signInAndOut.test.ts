/*
 * Tests what happens right after a sign-in and during a sign-out, by the order of the steps taken.
 * The store, the navigation and the wallets are replaced by mocks that write each call into one
 * shared list, and each test compares that list as a whole. A missing, extra or misplaced step
 * therefore fails the test.
 */
import { keychain } from '@frontend/keychain';
import { setStepUpToken, useStepUpToken } from '@frontend/security-mobile';
import { act, renderHook } from '@testing-library/react';
import { useHandleSignInSuccess } from './useHandleSignInSuccess';
import { useSignOut } from './useSignOut';

/**
 * The `mock` at the start of the name is needed: Jest moves `jest.mock` calls to the top of the
 * file and lets their factories use only outside variables named this way.
 */
const mockApp = {
  steps: [] as unknown[],
  showGuard: false,
  state: {},
};
const mockOnSuccessfulLogin = () => mockApp.steps.push('continuation');

jest.mock('react-redux', () => ({
  // Records the action's type and changes no state, so a test has to set `mockApp.state` itself to
  // play the store's part.
  useDispatch: () => (action: { type: string }) => mockApp.steps.push(action.type),
  useSelector: (select: (state: unknown) => unknown) => select(mockApp.state),
}));
// Hands out `mockApp` itself as the ready guard state, so the `showGuard` set by a case is what
// the hook reads.
jest.mock('./useOnboardingCountryGuardState', () => ({
  useOnboardingCountryGuardState: () => ({ waitForReady: async () => mockApp }),
}));
jest.mock('./useDualPrivyLogout', () => ({
  useDualPrivyLogout: () => () => mockApp.steps.push('wallets'),
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({ params: { onSuccessfulLogin: mockOnSuccessfulLogin } }),
  // A `navigate` is recorded with all its arguments as one list, while a `reset` is recorded as
  // the names of its routes. That is why `PASSCODE` holds params and `['HomeTabs']` doesn't.
  useNavigation: () => ({
    navigate: (...route: unknown[]) => mockApp.steps.push(route),
    canGoBack: () => true,
    popToTop: () => mockApp.steps.push('popToTop'),
    reset: ({ routes }: { routes: { name: string }[] }) =>
      mockApp.steps.push(routes.map(({ name }) => name)),
  }),
}));

beforeEach(() => {
  mockApp.steps = [];
});

const DONE = ['continuation', 'SECURITY/SET_IS_SIGNING_IN'];
/**
 * With no device lock the sign-in stops at this step. The continuation isn't called but handed
 * over as `onPasscodeCreated`, so these cases expect none of `DONE`.
 */
const PASSCODE = [
  'CreatePasscode',
  { viaSignIn: true, viaSignUp: false, onPasscodeCreated: mockOnSuccessfulLogin },
];

// The last case sets two conditions at once and shows their order: the missing lock wins over the
// guard, so `CreatePasscode` opens and not `AccountCreation`.
test.each([
  [{}, [['HomeTabs'], ...DONE]],
  [{ navigateIfSecure: false }, DONE],
  [{ showGuard: true }, [['AccountCreation'], ...DONE]],
  [{ viaSignUp: true }, [['AccountCreation'], ...DONE]],
  [{ isSecure: false }, [PASSCODE]],
  [{ isSecure: false, showGuard: true }, [PASSCODE]],
])('a sign-in with %j asks for the account, then goes on', async (change, expected) => {
  // Splits a case in two: `isSecure` and `showGuard` describe the surroundings and go to the
  // mocks, and the rest are options of the hook. With `{ navigateIfSecure: false }` the phone is
  // secure, no guard shows, and only that option reaches the hook.
  const { isSecure, showGuard, ...options } = {
    isSecure: true,
    showGuard: false,
    ...change,
  };
  Object.assign(mockApp, { showGuard });
  jest.spyOn(keychain, 'isDeviceSecure').mockResolvedValue(isSecure);
  await renderHook(() => useHandleSignInSuccess(options)).result.current();
  expect(mockApp.steps).toEqual([
    'USER_ACCOUNT/LOAD_ACCOUNT_SETTINGS',
    'USER_ACCOUNT/LOAD_ACCOUNT_PROFILE',
    ...expected,
  ]);
});

// The one difference between the cases is `popToTop`, which is left out while the customer is
// switching accounts.
test.each([
  [false, ['wallets', 'AUTH/LOGOUT', 'popToTop']],
  [true, ['wallets', 'AUTH/LOGOUT']],
])('a sign-out drops the step-up token (switching accounts: %s)', (isSwitchingAccount, steps) => {
  const stateOf = (authenticated: boolean) => ({
    auth: { authenticated, loggingOut: false },
    authenticationEncrypted: { csrfAuthToken: 'token' },
    app: { isSwitchingAccount },
  });
  mockApp.state = stateOf(true);
  setStepUpToken('proof');
  const { result, rerender } = renderHook(() => ({ ...useSignOut(), ...useStepUpToken() }));
  act(() => result.current.signOut());
  // The step-up token is gone before the state says signed out. `isLoggingOut` is already true
  // although `loggingOut` in the mocked state stays false, so it doesn't come from the store.
  expect(result.current).toMatchObject({ isLoggingOut: true, stepUpToken: null });
  // Plays the end of the logout. The mocked `useSelector` doesn't listen for changes, so the new
  // state is seen only through the `rerender`.
  mockApp.state = stateOf(false);
  rerender();
  expect(mockApp.steps).toEqual(steps);
});
