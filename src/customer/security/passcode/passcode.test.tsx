/*
 * Follows a locked session through creating a passcode, restoring under a fresh SessionService,
 * giving up and retrying a cancelled prompt. A new SessionService stands for the next start of the
 * app, reading what the earlier one stored. The requests in passcodePrompt are module-level
 * promises that settle once, so in this file one test can use askForPasscode to reach the gate and
 * one can use askOwner.
 */
import { keychain } from '@frontend/keychain';
import { SessionService, sessionService } from '@frontend/monorepo-auth-native-legacy';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderApp, renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { getCurrentRoute } from '../../../base/navigation/navigationRef';
import { AppProviders } from '../../../shell/providers/AppProviders';

import { EnterPasscode } from './EnterPasscode';
import { failedTries } from './failedTries';
import { PasscodeGate } from './PasscodeGate';
import { askForPasscode, askOwner } from './passcodePrompt';
import { UnlockScreen } from './UnlockScreen';

runSandbox();
afterEach(() => jest.restoreAllMocks());

/**
 * Waits for the passcode screen first, then clicks the digits in order within one act. getByText
 * throws if a digit is shown twice, so no other text on the screen may be a lone digit.
 */
async function type(passcode: string) {
  await screen.findByTestId('passcode');
  await act(async () => {
    for (const digit of passcode) fireEvent.click(screen.getByText(digit));
  });
}

test('a passcode that is created locks the stored session until it is entered', async () => {
  const onPasscodeCreated = jest.fn();
  const creation = await renderRoute('CreatePasscode', {
    customer: 'demo@vorlan.test',
    params: { viaSignIn: true, viaSignUp: false, onPasscodeCreated },
  });
  await type('135790');
  // The last digit differs from the first entry, so both entries are dropped and the passcode has
  // to be chosen and repeated from the start.
  await type('135791');
  await screen.findByText(/passcodes differ/);
  await type('135790');
  await type('135790');
  await waitFor(() => expect(onPasscodeCreated).toHaveBeenCalledTimes(1));
  expect(getCurrentRoute()).not.toBe('CreatePasscode');
  // The readable cookie must not appear in what the keychain holds once a passcode protects it.
  expect(await keychain.getSessionId()).not.toContain(await sessionService.getSessionCookie());
  // Gives the next run metadata to find, without which the check for empty metadata before
  // unlocking would prove nothing.
  await sessionService.persistMetadata();

  const nextRun = new SessionService();
  // Not awaited here, because it can settle only after the passcode is typed further down.
  const restored = nextRun.restoreSession(askForPasscode);
  creation.rerender(
    <AppProviders>
      <PasscodeGate />
    </AppProviders>,
  );
  // One wrong try out of MAX_PASSCODE_TRIES leaves 5 - 1 = 4.
  await type('000000');
  await screen.findByText(/4 tries left/);
  expect(nextRun.storedMetadata).toEqual({});
  await type('135790');
  await act(() => restored);
  expect(await nextRun.hasSession()).toBe(true);
  // A correct passcode clears the count, so the earlier wrong try does not carry over to the next
  // start.
  expect(failedTries.get()).toBe(0);
});

test('the last wrong try gives the session up, counting those of earlier runs', async () => {
  // Four stored tries plus the one below make 5, the limit.
  failedTries.set(4);
  const answer = jest.fn();
  await renderApp(() => <EnterPasscode answer={answer} fits={async () => false} />);
  await type('000000');
  // One call with no arguments at all, which gives the session up.
  expect(answer.mock.calls).toEqual([[]]);
});

test.each([
  ['was left before its passcode was chosen', undefined],
  ['is given up at the prompt', '135790'],
])('on a phone without a lock, a session that %s is gone', async (_case, passcode) => {
  await renderApp(() => null, { customer: 'demo' });
  await sessionService.saveSession(passcode);
  await sessionService.persistMetadata();
  jest.spyOn(keychain, 'isDeviceSecure').mockResolvedValueOnce(false);

  const nextRun = new SessionService();
  // The prompt answers undefined, which matters in the case saved with a passcode.
  await nextRun.restoreSession(async () => undefined);
  expect(await nextRun.hasSession()).toBe(false);
  expect(await keychain.getSessionId()).toBeFalsy();
  expect(await nextRun.getSessionCookie()).toBeFalsy();
});

test('a session whose prompt was cancelled opens by another try', async () => {
  const view = await renderApp(() => null, { customer: 'demo' });
  await sessionService.saveSession();
  await sessionService.persistMetadata();
  const cancelled = new Error('Cancelled (code: 10)');
  const read = jest.spyOn(keychain, 'getSessionId').mockRejectedValueOnce(cancelled);
  const nextRun = new SessionService();
  const restored = nextRun.restoreSession(askForPasscode, askOwner);
  view.rerender(
    <AppProviders>
      <PasscodeGate />
    </AppProviders>,
  );
  // The first rejection is for the restore, this one for the first press of Unlock. The second
  // press then reaches the real keychain.
  read.mockRejectedValueOnce(cancelled);
  fireEvent.click(await screen.findByText('Unlock'));
  await act(async () => {});
  expect(nextRun.storedMetadata).toEqual({});
  fireEvent.click(await screen.findByText('Unlock'));
  await act(() => restored);
  expect(await nextRun.hasSession()).toBe(true);
});

test('a locked session can be given up', async () => {
  const answer = jest.fn();
  await renderApp(() => <UnlockScreen answer={answer} read={async () => null} />);
  fireEvent.click(screen.getByText('Sign out'));
  // finish hands its absent argument on, so the call holds one undefined rather than being empty.
  expect(answer.mock.calls).toEqual([[undefined]]);
});
