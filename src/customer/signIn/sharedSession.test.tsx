/*
 * Tests the sign-in through a session that another app left in the shared keychain, against the
 * sandbox backend. A helper creates a real sandbox session and stores it as a sister app would,
 * and the tests then press through the start of the sign-in. They cover the owner's confirmation,
 * a phone without a lock, an ended session, giving up at the lock, and the offer of the app's own
 * session.
 */
import {
  getSharedCredential,
  KeychainServiceNames,
  KeychainSharingAccessGroups,
  keychain,
  saveSharedCredential,
} from '@frontend/keychain';
import {
  isAuthenticatedSelector,
  logout,
  readHasSessionEnded,
  sessionService,
} from '@frontend/monorepo-auth-native-legacy';
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Button } from 'react-native';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { useStartSignInFlow } from '../../base/navigation/useStartSignInFlow';
import { askOwner, unlockRequested } from '../security/passcode/passcodePrompt';
import { SignInRouter } from './SignInRouter';
import { Startup } from './Startup';

const backend = runSandbox();
beforeEach(() => setMockedFlags({ sharedSessionEnabled: true }));

/**
 * Writing and reading must use the same service and access group; with another pair the tests
 * would look at a different keychain entry.
 */
const ITEM = {
  service: KeychainServiceNames.SharedSession,
  accessGroup: KeychainSharingAccessGroups.SessionManager,
};

const Start = () => (
  <>
    <Startup />
    <Button onPress={useStartSignInFlow().startSignInFlow} title="Start" />
  </>
);

/**
 * Opens the session with a plain `fetch`, so this app's own store stays signed out. The returned
 * id lets a test ask the backend about that session later.
 */
async function signInToSisterApp() {
  const answer = await fetch(`${window.location.origin}/sandbox/sessions`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ customer: 'demo' }),
  });
  const { id, csrfToken } = await answer.json();
  // The stored names differ from those in the answer: `id` becomes `sessionId` and `csrfToken`
  // becomes `csrfAuth`. The `name` is what the screen shows after “signed in as”.
  const session = { sessionId: id, csrfAuth: csrfToken, name: 'demo@vorlan.test' };
  await saveSharedCredential({ ...ITEM, secret: JSON.stringify(session) });
  return id;
}

/**
 * Returns only once the offer is on screen, so a test can press Continue straight away.
 */
async function startSigningIn() {
  const view = await renderApp(Start, { routes: { SignInRouter, HomeTabs: () => null } });
  fireEvent.click(screen.getByText('Start'));
  await screen.findByText(/signed in as demo@vorlan.test/);
  return view;
}

test('only the phone’s owner joins the session of a sister app, also after a failed try', async () => {
  await signInToSisterApp();
  const { store } = await startSigningIn();
  // Rejects the first call only. Later calls reach the real `confirmOwner` again, which lets the
  // next presses get past the confirmation.
  const confirm = jest
    .spyOn(keychain, 'confirmOwner')
    .mockRejectedValueOnce(new Error('Cancelled'));
  fireEvent.click(screen.getByText('Continue'));
  await waitFor(() => expect(confirm).toHaveBeenCalledTimes(1));
  // Lets the work that follows the rejection finish; checking at once could pass merely because
  // nothing had happened yet.
  await act(async () => {});
  expect(isAuthenticatedSelector(store.getState())).toBe(false);

  // Drops a single status request, so the second press fails on the connection and the third
  // succeeds. The shared credential has to survive this failure, or there would be nothing left to
  // join.
  await backend.fault({ route: 'GET /session/status', drop: true, times: 1 });
  fireEvent.click(screen.getByText('Continue'));
  await screen.findByText(/We couldn’t sign you in/);
  // The button learns that it is free again in an effect, just after the notice is drawn.
  await act(async () => {});
  fireEvent.click(screen.getByText('Continue'));
  await waitFor(() => expect(isAuthenticatedSelector(store.getState())).toBe(true));
});

// Doesn't use `startSigningIn`, which waits for the offer: here the form is expected in its place,
// although a shared session is stored.
test('a phone without a lock, which can’t tell its owner, opens the form', async () => {
  await signInToSisterApp();
  jest.spyOn(keychain, 'isDeviceSecure').mockResolvedValue(false);
  await renderApp(Start, { routes: { SignInRouter, HomeTabs: () => null } });
  fireEvent.click(screen.getByText('Start'));
  await screen.findByTestId('sign-in');
  jest.restoreAllMocks();
});

test('a session that has ended is forgotten, and the form opens', async () => {
  await signInToSisterApp();
  const { store } = await startSigningIn();
  // Set after the offer is on screen, so the session ends between the offer and the press. Unlike
  // a dropped request, this removes the stored credential and opens the form.
  await backend.fault({ route: 'sessions' });
  fireEvent.click(screen.getByText('Continue'));
  await screen.findByTestId('sign-in');
  expect(isAuthenticatedSelector(store.getState())).toBe(false);
  expect(await getSharedCredential(ITEM)).toBe(false);
});

test('who gives up at the lock finds no shared session behind it', async () => {
  const sessionId = await signInToSisterApp();
  const lock = askOwner(async () => null);
  // Answers the lock without a value, which is how giving up looks to `askOwner`; its result is
  // then `undefined`.
  (await unlockRequested).answer();
  expect(await lock).toBeUndefined();
  expect(await getSharedCredential(ITEM)).toBe(false);
  // Puts the old session id back to ask the backend about it. This shows that the session itself
  // was ended, not just deleted from the phone. The cookie is cleared afterwards so that it
  // doesn't reach later tests.
  await sessionService.setSessionCookie(sessionId);
  expect(await readHasSessionEnded()).toBe(true);
  await sessionService.setSessionCookie(null);
});

test('the own session is offered until the customer signs out', async () => {
  const { store } = await renderApp(Start, { customer: 'demo' });
  // Sharing happens some time after the render. Until then the credential reads as `false`, which
  // fails the check and makes `waitFor` try again.
  await waitFor(async () => expect(await getSharedCredential(ITEM)).toContain('demo@vorlan.test'));
  act(() => void store.dispatch(logout()));
  await waitFor(async () => expect(await getSharedCredential(ITEM)).toBe(false));
});
