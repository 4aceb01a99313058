/*
 * Runs the device check as a caller in the app would, against the sandbox backend and with the
 * real screens. A small component exposes the check, and each test then follows its promise to an
 * answer: trusted, fallback chosen, or cancelled.
 */
import { deviceVerificationFlowManager } from '@frontend/security-mobile';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderApp } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { queryClient } from '../../../base/queryClient';
import { isStoredQuery } from '../../../base/storedQueries';
import { useVerifyDevice } from './useVerifyDevice';
import { VerifyDeviceRouter } from './views';

const backend = runSandbox();
beforeEach(() => backend.reset());

let check: ReturnType<typeof useVerifyDevice>['checkDeviceVerification'];

function Caller() {
  // Taken anew on each render, so the tests call the latest version.
  check = useVerifyDevice().checkDeviceVerification;
  return null;
}

/**
 * The caller alone has no screens; the route lets the check open the real flow.
 */
const renderCaller = () =>
  renderApp(Caller, { customer: 'demo', routes: { VerifyDevice: VerifyDeviceRouter } });

const distrust = () => backend.situations({ 'demo@vorlan.test': ['untrustedDevice'] });

test('a trusted device passes without a screen, the second time without a request', async () => {
  await renderCaller();
  expect(await act(() => check())).toEqual({ type: 'DeviceVerifiedSuccessfully' });
  // Counted after the first check and compared after the second: an equal number means that no
  // further request was made.
  const calls = await backend.calls('GET /devices/trust');
  expect(await act(() => check())).toEqual({ type: 'DeviceVerifiedSuccessfully' });
  expect(await backend.calls('GET /devices/trust')).toEqual(calls);
  expect(screen.queryByText('Verify this device')).toBeNull();
});

test('the e-mail fallback takes the place of the manual review, and answers the caller', async () => {
  await distrust();
  await renderCaller();
  // Not awaited yet, because the promise stays open until the customer picks a way on the screen.
  const result = check({ alternativeVerificationMethods: [{ type: 'fundingEmailFallback' }] });
  const fallback = await screen.findByText('Confirm by e-mail instead');
  expect(screen.queryByText('Ask for a manual review')).toBeNull();
  const [ways] = queryClient.getQueryCache().findAll({ queryKey: ['POST', 'devices', 'trust'] });
  // If the query weren't in the cache, the expression would be undefined and fail here, so this
  // also proves that the entry exists.
  expect(ways && isStoredQuery(ways)).toBe(false);

  fireEvent.click(fallback);
  expect(await result).toEqual({ type: 'FundingFlowEmailFallback' });
  await waitFor(() => expect(screen.queryByText('Verify this device')).toBeNull());
  // The manager is shared by all callers, so the methods of this check must not stay behind for
  // the next one.
  expect(deviceVerificationFlowManager.alternativeVerificationMethods).toEqual([]);
});

test('a company is asked which owner verifies, though its settings don’t tell of it', async () => {
  await distrust();
  const ways = [{ type: 'persona', ubos: [{ id: 'ubo-1', name: 'Maren Holt' }] }];
  await backend.fault({ route: 'POST /devices/trust', body: { errors: [], result: ways } });
  await renderCaller();
  // The answer is of no interest here; the test ends while the check is still open.
  void check();
  fireEvent.click(await screen.findByText('Verify with your ID'));
  await screen.findByText('Maren Holt');
  // The owner is asked for first, and no verification has been started by then.
  expect(await backend.calls('POST /devices/trust/processes')).toBe(0);
});

test('a failed trust check opens the screens, and a caller that goes is cancelled', async () => {
  await backend.fault({ route: 'GET /devices/trust', status: 503 });
  const { unmount } = await renderCaller();
  const result = check();
  await screen.findByTestId('verify-device-error');
  // Leaving settles the open promise with a cancellation, instead of letting the caller wait
  // forever.
  unmount();
  expect(await result).toEqual({ type: 'VerificationCancelledByUser' });
});
