import { persistentStorage } from '@frontend/storage';
import { useMMKVBoolean } from 'react-native-mmkv';
import { z } from 'zod';
import { useStoredValue } from '../utils/useStoredValue';

export const REFERRALS_ARE_HOT = 'REFERRALS_ARE_HOT';
export const ACTIVE_INCENTIVES = 'ACTIVE_INCENTIVES';

const planNames = z.array(z.string()).readonly();

interface HubNews {
  referralUserType?: string;
  canSpin?: boolean;
  /** The names of the plans. */
  activeIncentives?: readonly string[];
}

/** Whether the hub has something that the customer has not looked at yet. */
export function useIsRewardsHubHot({ referralUserType, canSpin, activeIncentives }: HubNews) {
  const [referralsAreHot, setReferralsAreHot] = useMMKVBoolean(
    REFERRALS_ARE_HOT,
    persistentStorage,
  );
  const [seen, setSeen] = useStoredValue(ACTIVE_INCENTIVES, planNames);
  const hasNewIncentive = activeIncentives?.some((name) => !seen?.includes(name));
  return {
    isHot: Boolean(canSpin || hasNewIncentive || (referralUserType && referralsAreHot)),
    dismiss() {
      if (canSpin) return;
      setReferralsAreHot(false);
      setSeen(() => activeIncentives);
    },
  };
}
