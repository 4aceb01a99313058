import { lazy, Suspense } from 'react';
import { passcodeRequested } from './passcodePrompt';

const Prompt = lazy(async () => {
  const request = await passcodeRequested;
  const { EnterPasscode } = await import('./EnterPasscode');
  return { default: () => <EnterPasscode {...request} /> };
});

/** Shows nothing, and loads nothing, unless the session waits for its passcode. */
export const PasscodeGate = () => (
  <Suspense fallback={null}>
    <Prompt />
  </Suspense>
);
