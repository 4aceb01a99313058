import { deferComponent } from '@frontend/app-core';
import { Suspense, use } from 'react';
import { passcodeRequested, unlockRequested } from './passcodePrompt';

const UnlockScreen = deferComponent(
  () => import('./UnlockScreen'),
  (module) => module.UnlockScreen,
);
const EnterPasscode = deferComponent(
  () => import('./EnterPasscode'),
  (module) => module.EnterPasscode,
);

const Lock = () => <UnlockScreen {...use(unlockRequested)} />;
const Prompt = () => <EnterPasscode {...use(passcodeRequested)} />;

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
