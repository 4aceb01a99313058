import { connectionStatusChanged } from '@frontend/app-core';
import { keychain } from '@frontend/keychain';
import {
  extendSession,
  isAuthenticatedSelector,
  logout,
  SESSION_COOKIE_NAME,
  sessionExpirationTimeSelector,
  sessionService,
  sessionStatus,
  signedOutSelector,
} from '@frontend/monorepo-auth-native-legacy';
import { startSession } from '@frontend/security-mobile';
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
  await expect(queryClient.fetchQuery({ ...preferences, retry: false })).rejects.toMatchObject({
    zwebErrors: [{ type: 'Invalid session' }],
  });

  await signIn(store.dispatch);
  expect(isAuthenticatedSelector(store.getState())).toBe(true);
  const answer = await queryClient.fetchQuery(preferences);
  expect(preferences.select(answer)).toMatchObject({ user_lifecycle: { is_valid: true } });

  store.dispatch(extendSession());
  await waitFor(() => expect(sessionExpirationTimeSelector(store.getState())).toBeGreaterThan(0));

  store.dispatch(logout());
  await waitFor(() => expect(signedOutSelector(store.getState())).toBe(true));
  expect(document.cookie).not.toContain(`${SESSION_COOKIE_NAME}=s`);
  expect(await sessionService.hasSession()).toBe(false);
});

const isOpen = async (sessionId: string | undefined) => {
  await sessionService.setSessionCookie(sessionId ?? '');
  const { data } = await sessionStatus();
  await sessionService.setSessionCookie(null);
  return data.result.authenticated;
};

async function leaveUnheard(fault: object) {
  await signIn(store.dispatch);
  const sessionId = await sessionService.getSessionCookie();
  await sandbox.fault({ route: 'DELETE /session', ...fault });
  store.dispatch(logout());
  await waitFor(() => expect(signedOutSelector(store.getState())).toBe(true));
  return sessionId;
}

test.each([{ drop: true }, { status: 503 }, { loseAnswer: true }])(
  'a customer can leave while the backend does not hear it (%j), which it does later',
  async (fault) => {
    const sessionId = await leaveUnheard(fault);
    expect(await isOpen(sessionId)).toBe(!('loseAnswer' in fault));
    await sandbox.endFaults();
    store.dispatch(connectionStatusChanged({ status: 'CONNECTED' } as never));
    await waitFor(async () => expect(await keychain.getFormerSessions()).toBeNull());
    expect(await isOpen(sessionId)).toBe(false);
  },
);

test('the former session ends before another one begins, and leaves that one alone', async () => {
  const former = await leaveUnheard({ drop: true, times: 1 });
  await startSession('test');
  const cookie = await sessionService.getSessionCookie();
  expect(await keychain.getFormerSessions()).toBeNull();
  expect(cookie).toBeTruthy();
  expect(await isOpen(former)).toBe(false);
});
