import { deferComponent } from '@frontend/app-core';
import { waitForIdle } from '../../base/platform';

// None of what it asks for is known at the start, so it costs the first screen nothing.
export const Gatekeeper = deferComponent(
  () => waitForIdle().then(() => import('./Gatekeeper')),
  (module) => module.Gatekeeper,
);
