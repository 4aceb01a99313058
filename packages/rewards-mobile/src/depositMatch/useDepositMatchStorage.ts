/*
 * Remembers when each promotion's notices were shown, and tells from that whether one may be shown
 * now. Asking stores nothing, so a caller has to mark a notice once it has shown it. A marked
 * grace period notice comes back after the throttle, a marked clawback notice doesn't.
 */
import { defineStoredValue, useStoredValue } from '@frontend/storage';
import { z } from 'zod';

export const DEPOSIT_MATCH_GRACE_PERIOD_STATE = 'DEPOSIT_MATCH_GRACE_PERIOD_STATE';
/**
 * Twelve hours. Exactly this long after the last showing, the notice is due again.
 */
export const GRACE_PERIOD_DISPLAY_THROTTLE_MS = 43_200_000;
/** How long ago a reward may have been taken back to be news. */
export const CLAWBACK_NOTIFICATION_EXPIRY_MS = 2_419_200_000;

/** In milliseconds since the epoch. */
const shownTimes = z.object({
  lastGracePeriodShownAt: z.number().optional(),
  clawbackShownAt: z.number().optional(),
});

/** `plans` goes by the promotion's name. */
const record = z.object({
  lastCheckTimestamp: z.number(),
  plans: z.record(z.string(), shownTimes),
});

const shownNotices = defineStoredValue<z.infer<typeof record>>(DEPOSIT_MATCH_GRACE_PERIOD_STATE, {
  default: { lastCheckTimestamp: 0, plans: {} },
  owner: 'device',
  schema: record,
});

/** Which notices this device has shown, to whichever customer. */
export function useDepositMatchStorage() {
  const [gracePeriodState, store] = useStoredValue(shownNotices);
  // Works on the state that `store` hands over, not the rendered one, so that several marks in a
  // row all survive.
  const mark = (planName: string, notice: keyof z.infer<typeof shownTimes>) =>
    store(({ plans }) => {
      const now = Date.now();
      // Spreading the old entry keeps the other notice's time; for a new promotion it is undefined
      // and adds nothing.
      const plan = { ...plans[planName], [notice]: now };
      return { lastCheckTimestamp: now, plans: { ...plans, [planName]: plan } };
    });

  return {
    gracePeriodState,
    markGracePeriodShown: (planName: string) => mark(planName, 'lastGracePeriodShownAt'),
    markClawbackShown: (planName: string) => mark(planName, 'clawbackShownAt'),
    canShowGracePeriod(planName: string) {
      const shownAt = gracePeriodState.plans[planName]?.lastGracePeriodShownAt;
      return shownAt === undefined || Date.now() - shownAt >= GRACE_PERIOD_DISPLAY_THROTTLE_MS;
    },
    canShowClawback: (planName: string) =>
      gracePeriodState.plans[planName]?.clawbackShownAt === undefined,
  };
}
