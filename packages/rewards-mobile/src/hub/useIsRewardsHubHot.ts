import { persistentStorage } from '@frontend/storage';
import { useMMKVBoolean, useMMKVObject } from 'react-native-mmkv';

export const REFERRALS_ARE_HOT = 'REFERRALS_ARE_HOT';
export const ACTIVE_INCENTIVES = 'ACTIVE_INCENTIVES';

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
  const [seen, setSeen] = useMMKVObject<readonly string[]>(ACTIVE_INCENTIVES, persistentStorage);
  const hasNewIncentive = activeIncentives?.some((name) => !seen?.includes(name));
  return {
    isHot: Boolean(canSpin || hasNewIncentive || (referralUserType && referralsAreHot)),
    dismiss() {
      if (canSpin) return;
      setReferralsAreHot(false);
      setSeen(activeIncentives);
    },
  };
}
