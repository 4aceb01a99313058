import { persistentStorage } from '@frontend/storage';
import { useMMKVObject } from 'react-native-mmkv';

export const DEPOSIT_MATCH_GRACE_PERIOD_STATE = 'DEPOSIT_MATCH_GRACE_PERIOD_STATE';
export const GRACE_PERIOD_DISPLAY_THROTTLE_MS = 43_200_000;

/** In milliseconds since the epoch. */
interface ShownTimes {
  lastGracePeriodShownAt?: number;
  clawbackShownAt?: number;
}

interface GracePeriodState {
  lastCheckTimestamp: number;
  /** By the promotion's name. */
  plans: Record<string, ShownTimes>;
}

const NOTHING_SHOWN: GracePeriodState = { lastCheckTimestamp: 0, plans: {} };

/** Which notices this device has shown, to whichever customer. */
export function useDepositMatchStorage() {
  const [gracePeriodState = NOTHING_SHOWN, store] = useMMKVObject<GracePeriodState>(
    DEPOSIT_MATCH_GRACE_PERIOD_STATE,
    persistentStorage,
  );
  const mark = (planName: string, notice: keyof ShownTimes) =>
    store((stored) => {
      const { plans, ...rest } = stored ?? NOTHING_SHOWN;
      const now = Date.now();
      const plan = { ...plans[planName], [notice]: now };
      return { ...rest, lastCheckTimestamp: now, plans: { ...plans, [planName]: plan } };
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
