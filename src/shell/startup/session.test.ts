/*
 * Takes the real store and session service through sign-in, extension and logout against the
 * sandbox backend. Importing the request setup starts the restoring of a session, so the first
 * test waits for its outcome before it does anything else. Both tests share one store, and each
 * ends signed out.
 */
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import {
  extendSession,
  isAuthenticatedSelector,
  isLoggingOutSelector,
  logout,
  SESSION_COOKIE_NAME,
  sessionExpirationTimeSelector,
  sessionService,
  signedOutSelector,
} from '@frontend/monorepo-auth-native-legacy';
import { createGetPreferencesQueryOptions } from '@frontend/zweb-internal-handlers';
import { waitFor } from '@testing-library/react';
import { runSandbox } from '../../../testing/runSandbox';
import { signIn } from '../../../testing/signIn';
import './request';
import { queryClient } from '../../base/queryClient';
import { store } from '../../base/store/store';

const sandbox = runSandbox();
const preferences = createGetPreferencesQueryOptions({ params: { query: { keys: '*' } } });

test('a session is made, carries requests, is extended and ends', async () => {
  await waitFor(() => expect(signedOutSelector(store.getState())).toBe(true));
  // Without a retry the refusal arrives at once, and it shows that the later success is owed to
  // the session.
  await expect(queryClient.fetchQuery({ ...preferences, retry: false })).rejects.toMatchObject({
    zwebErrors: [{ type: 'Invalid session' }],
  });

  await signIn();
  expect(isAuthenticatedSelector(store.getState())).toBe(true);
  const answer = await queryClient.fetchQuery(preferences);
  expect(preferences.select(answer)).toMatchObject({ user_lifecycle: { is_valid: true } });

  store.dispatch(extendSession());
  await waitFor(() => expect(sessionExpirationTimeSelector(store.getState())).toBeGreaterThan(0));

  store.dispatch(logout());
  await waitFor(() => expect(signedOutSelector(store.getState())).toBe(true));
  // Looks for a cookie value that begins with s, so a cookie left behind without a value passes.
  expect(document.cookie).not.toContain(`${SESSION_COOKIE_NAME}=s`);
  expect(await sessionService.hasSession()).toBe(false);
});

// Each row pairs a fault with the number of notices: a failed logout gives one, but a 401 none, as
// the backend then knows no session to end.
test.each([
  [{ drop: true }, 1],
  [{ loseAnswer: true }, 1],
  [{ status: 503 }, 1],
  [{ status: 429 }, 1],
  [{ status: 401 }, 0],
])('a customer can leave though the backend does not (%j), and is told', async (fault, notices) => {
  const show = jest.spyOn(ToastService, 'show');
  await signIn();
  await sandbox.fault({ route: 'DELETE /session', ...fault, times: 1 });
  store.dispatch(logout());
  // The start is awaited first, or the wait for false could pass before the logout had begun.
  await waitFor(() => expect(isLoggingOutSelector(store.getState())).toBe(true));
  await waitFor(() => expect(isLoggingOutSelector(store.getState())).toBe(false));
  expect(signedOutSelector(store.getState())).toBe(true);
  await waitFor(() => expect(show).toHaveBeenCalledTimes(notices));
  show.mockRestore();
});
