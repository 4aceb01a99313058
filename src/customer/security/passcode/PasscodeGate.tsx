import { lazy, Suspense } from 'react';
import { passcodeRequested, unlockRequested } from './passcodePrompt';

const Lock = lazy(async () => {
  const request = await unlockRequested;
  const { UnlockScreen } = await import('./UnlockScreen');
  return { default: () => <UnlockScreen {...request} /> };
});

const Prompt = lazy(async () => {
  const request = await passcodeRequested;
  const { EnterPasscode } = await import('./EnterPasscode');
  return { default: () => <EnterPasscode {...request} /> };
});

/** Shows nothing, and loads nothing, unless the session waits for its owner. */
export const PasscodeGate = () => (
  <>
    <Suspense fallback={null}>
      <Lock />
    </Suspense>
    <Suspense fallback={null}>
      <Prompt />
    </Suspense>
  </>
);
