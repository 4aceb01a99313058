import './actionLog';
import '../src/shell/startup/request';
import '../src/shell/startup/content';
import { signedOutSelector } from '@frontend/monorepo-auth-native-legacy';
import { clearMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { waitFor } from '@testing-library/react';
import { hasAppDataLoadedSelector } from '../src/base/appLoading/appLoadingSlice';
import { store } from '../src/base/store/store';
import { actionLog } from './actionLog';
import { runSandbox } from './runSandbox';
import { endVisit, signIn } from './signIn';

type State = ReturnType<typeof store.getState>;

/**
 * The app's store with all its effects and no screens, against a backend of its own. Each test
 * starts signed out. Import this before anything that loads the store.
 */
export function runStore() {
  const sandbox = runSandbox();

  const until = (isReached: (state: State) => unknown) =>
    waitFor(() => expect(isReached(store.getState())).toBeTruthy());
  const settle = () => until((state) => state.loading.length === 0);

  /** Ends when what the sign-out sets off has ended too. */
  async function signOut(): Promise<void> {
    await endVisit();
    await settle();
  }

  beforeAll(() => until(signedOutSelector));
  afterEach(async () => {
    jest.useRealTimers();
    jest.restoreAllMocks();
    clearMockedFlags();
    await sandbox.reset();
    await signOut();
    actionLog.length = 0;
  });

  return {
    sandbox,
    dispatch: store.dispatch,
    getState: store.getState,
    until,
    /** Waits until nothing is marked as loading. */
    settle,
    signOut,
    /** Ends when the account's data is there, with an empty log of actions. */
    async signIn(email?: string): Promise<void> {
      await signIn(email);
      await until(hasAppDataLoadedSelector);
      await settle();
      actionLog.length = 0;
    },
    /** The actions whose type matches since the last call or sign-in, in order. */
    takeActions: (pattern: RegExp) => actionLog.splice(0).filter(({ type }) => pattern.test(type)),
  };
}
