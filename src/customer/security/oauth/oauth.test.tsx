/*
 * Tests the OAuth flow through its rendered screens, against a sandbox backend that is reset
 * before each test. Opening a URL is mocked, so its calls show whether the customer was sent back
 * to the other app. The cases cover refused requests, a new connection with a failed first
 * redirect, and an app that is connected already.
 */
import { createOAuthConnection } from '@frontend/zweb-internal-handlers';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { AppState, Linking } from 'react-native';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { navigationRef } from '../../../base/navigation/navigationRef';

const backend = runSandbox();
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

beforeEach(async () => {
  // Clears the recorded calls but keeps the mocked result, so call counts start at zero in each
  // test.
  openURL.mockClear();
  await backend.reset();
});

const request = { client_id: 'gridpilot', scope: 'account.funds:query' };

const openRequest = (queryParams: object) =>
  renderRoute('OAuthAuthorize', {
    customer: 'demo',
    params: { queryParams, closeOnAlreadyAuthorized: true },
  });

test.each([
  ['an unknown app', { client_id: 'stranger' }],
  ['a scope that the app may not have', { scope: 'account.funds:withdraw' }],
  ['no scope', { scope: undefined }],
])('a request with %s fails, and nothing is opened', async (_, change) => {
  // The change wins over the valid request: with client_id 'stranger' the scope stays valid, so
  // each case breaks one thing.
  await openRequest({ ...request, ...change });
  await screen.findByTestId('oauth-failure');
  expect(openURL).not.toHaveBeenCalled();
});

test('a double tap connects once, and a redirect that fails can be tried again', async () => {
  // Fails the first authorize call only, so the later press on the return button can succeed.
  await backend.fault({ route: 'POST /oauth/authorize', status: 400, times: 1 });
  await openRequest(request);
  fireEvent.click(await screen.findByText('Continue'));
  const allow = await screen.findByText('Allow access');
  screen.getByText(/To end its access, contact support/);
  fireEvent.click(allow);
  fireEvent.click(allow);
  await screen.findByText(/We couldn’t open GridPilot/);
  fireEvent.click(screen.getByText('Return to GridPilot'));
  await waitFor(() => expect(openURL).toHaveBeenCalledTimes(1));
  expect(await backend.calls('POST /oauth/connections')).toBe(1);
});

test('a connected app is answered at once, and the screen closes on the way back', async () => {
  // Any screen outside the flow will do here: the connection must exist before the flow opens.
  await renderRoute('SignOutSheet', { customer: 'demo' });
  await createOAuthConnection({
    payload: { client: request.client_id, scope: request.scope, device: 'Test' },
  });
  // Must be in place before the flow opens, or the listener called below would not be recorded.
  const listen = jest.spyOn(AppState, 'addEventListener');
  act(() =>
    navigationRef.current?.navigate('OAuthAuthorize', {
      queryParams: request,
      closeOnAlreadyAuthorized: true,
    }),
  );
  await waitFor(() => expect(openURL).toHaveBeenCalledWith(expect.stringContaining('?code=')));
  await screen.findByText('Return to GridPilot');
  act(() => listen.mock.lastCall?.[1]('active'));
  await waitFor(() => expect(screen.queryByTestId('oauth-redirect')).toBeNull());
});
