import {
  getSharedCredential,
  KeychainServiceNames,
  KeychainSharingAccessGroups,
  saveSharedCredential,
} from '@frontend/keychain';
import { isAuthenticatedSelector, logout } from '@frontend/monorepo-auth-native-legacy';
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Button } from 'react-native';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { useStartSignInFlow } from '../../base/navigation/useStartSignInFlow';
import { SignInRouter } from './SignInRouter';
import { Startup } from './Startup';

const backend = runSandbox();
beforeEach(() => setMockedFlags({ sharedSessionEnabled: true }));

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

async function signInToSisterApp() {
  const answer = await fetch(`${window.location.origin}/sandbox/sessions`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ customer: 'demo' }),
  });
  const { id, csrfToken } = await answer.json();
  const session = { sessionId: id, csrfAuth: csrfToken, name: 'demo@vorlan.test' };
  await saveSharedCredential({ ...ITEM, secret: JSON.stringify(session) });
}

async function startSigningIn() {
  const view = await renderApp(Start, { routes: { SignInRouter, HomeTabs: () => null } });
  fireEvent.click(screen.getByText('Start'));
  await screen.findByText(/signed in as demo@vorlan.test/);
  return view;
}

test('the session of a sister app is joined, also after a failed try', async () => {
  await signInToSisterApp();
  const { store } = await startSigningIn();
  await backend.fault({ route: 'GET /session/status', drop: true, times: 1 });
  fireEvent.click(screen.getByText('Continue'));
  await screen.findByText(/We couldn’t sign you in/);
  // The button learns that it is free again in an effect, just after the notice is drawn.
  await act(async () => {});
  fireEvent.click(screen.getByText('Continue'));
  await waitFor(() => expect(isAuthenticatedSelector(store.getState())).toBe(true));
});

test('a session that has ended is forgotten, and the form opens', async () => {
  await signInToSisterApp();
  const { store } = await startSigningIn();
  await backend.fault({ route: 'sessions' });
  fireEvent.click(screen.getByText('Continue'));
  await screen.findByTestId('sign-in');
  expect(isAuthenticatedSelector(store.getState())).toBe(false);
  expect(await getSharedCredential(ITEM)).toBe(false);
});

test('the own session is offered until the customer signs out', async () => {
  const { store } = await renderApp(Start, { customer: 'demo' });
  await waitFor(async () => expect(await getSharedCredential(ITEM)).toContain('demo@vorlan.test'));
  act(() => void store.dispatch(logout()));
  await waitFor(async () => expect(await getSharedCredential(ITEM)).toBe(false));
});
