/*
 * Sends a tracking event when the status of the spin game becomes playable for the first time or
 * suspended. A stored mark for each event, owned by the device, keeps it from being sent again
 * after a restart or by another customer. Other statuses send nothing.
 */
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { defineStoredValue } from '@frontend/storage';
import type { SpinGameStatus } from '@frontend/zweb-internal-handlers';
import { useEffect } from 'react';

export const SPIN_GAME_ELIGIBLE_EVENT_SENT = 'SPIN_GAME_ELIGIBLE_EVENT_SENT';
export const SPIN_GAME_SUSPENDED_EVENT_SENT = 'SPIN_GAME_SUSPENDED_EVENT_SENT';

const defineSent = (name: string) => defineStoredValue(name, { default: false, owner: 'device' });

const eligibleSent = defineSent(SPIN_GAME_ELIGIBLE_EVENT_SENT);
const suspendedSent = defineSent(SPIN_GAME_SUSPENDED_EVENT_SENT);

function once(sent: typeof eligibleSent, track: () => Promise<unknown>) {
  if (sent.get()) return;
  // The mark is set before the event goes out, so that an effect which runs again meanwhile finds
  // it. A report that fails is therefore not repeated.
  sent.set(true);
  void track();
}

/** Reports each of the two once per device, whoever is signed in. */
export function useSpinGameEligibilityTracking(status: SpinGameStatus | undefined): void {
  useEffect(() => {
    if (status === 'can_play_first_time') {
      once(eligibleSent, () => trackingPlan.spinToWinGameEligibilityUnlocked());
    }
    if (status === 'suspended') {
      once(suspendedSent, () => trackingPlan.spinToWinGameSuspended({ reason: 'fraud' }));
    }
  }, [status]);
}
