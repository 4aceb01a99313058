import { defineStoredValue, useStoredValue } from '@frontend/storage';

export const REFERRALS_ARE_HOT = 'REFERRALS_ARE_HOT';
export const ACTIVE_INCENTIVES = 'ACTIVE_INCENTIVES';

const referralsHot = defineStoredValue(REFERRALS_ARE_HOT, { default: false, owner: 'device' });
const seenIncentives = defineStoredValue<readonly string[]>(ACTIVE_INCENTIVES, {
  default: [],
  owner: 'device',
});

/** Until the customer looks into the hub. */
export const markReferralsAsHot = (): void => referralsHot.set(true);

interface HubNews {
  referralUserType?: string;
  canSpin?: boolean;
  /** The names of the plans. */
  activeIncentives?: readonly string[];
}

/** Whether the hub has something that the customer has not looked at yet. */
export function useIsRewardsHubHot({ referralUserType, canSpin, activeIncentives }: HubNews) {
  const [referralsAreHot, setReferralsAreHot] = useStoredValue(referralsHot);
  const [seen, setSeen] = useStoredValue(seenIncentives);
  const hasNewIncentive = activeIncentives?.some((name) => !seen.includes(name));
  return {
    isHot: Boolean(canSpin || hasNewIncentive || (referralUserType && referralsAreHot)),
    dismiss() {
      if (canSpin) return;
      setReferralsAreHot(false);
      if (activeIncentives) setSeen(activeIncentives);
    },
  };
}
