/*
 * Waits for two promised requests, one to unlock and one for a passcode, and shows the matching
 * screen when either arrives. The request's fields become the screen's props, and each screen's
 * module is imported separately.
 */
import { deferComponent } from '@frontend/app-core';
import { useEffect, useState } from 'react';
import { passcodeRequested, unlockRequested } from './passcodePrompt';

const UnlockScreen = deferComponent(
  () => import('./UnlockScreen'),
  (module) => module.UnlockScreen,
);
const EnterPasscode = deferComponent(
  () => import('./EnterPasscode'),
  (module) => module.EnterPasscode,
);

function useRequest<Request>(requested: Promise<Request>): Request | undefined {
  const [request, setRequest] = useState<Request>();
  // The void keeps the promise from being returned, as React takes an effect's return value for a
  // cleanup function.
  useEffect(() => void requested.then(setRequest), [requested]);
  return request;
}

/** Shows nothing, and loads nothing, unless the session waits for its owner. */
export function PasscodeGate() {
  const unlock = useRequest(unlockRequested);
  const passcode = useRequest(passcodeRequested);
  return (
    <>
      {unlock && <UnlockScreen {...unlock} />}
      {passcode && <EnterPasscode {...passcode} />}
    </>
  );
}
