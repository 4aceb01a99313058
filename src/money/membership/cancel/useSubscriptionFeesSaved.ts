/*
 * Asks how much a member saved in trading fees since the subscription began, and tells whether the
 * experiment shows it.
 */
import { useExperiment } from '@frontend/statsig';
import { keepPreviousData } from '@tanstack/react-query';
import { useGetPtlFeeDiscounts } from '../../../base/operations';
import type { UserSubscription } from '../../../customer/membershipStatus';

export const useIsVorlanPlusFeesSavedEnabled = () =>
  useExperiment('vorlan_plus_fees_saved_v1').variant === 'A';

/** The trading fees that a member was spared since they joined. */
export function useSubscriptionFeesSaved({
  userSubscription,
  enabled = true,
}: {
  userSubscription: UserSubscription | undefined;
  enabled?: boolean;
}) {
  // Seconds are turned into milliseconds: 1700000000 becomes 1700000000000. A missing, zero or
  // unreadable start gives no `fromTime`.
  const start = Number(userSubscription?.start_date);
  const fromTime = start ? new Date(start * 1000).toISOString() : undefined;
  const { data, isLoading } = useGetPtlFeeDiscounts({
    params: { query: { fromTime } },
    options: { enabled: enabled && Boolean(userSubscription), placeholderData: keepPreviousData },
  });
  // Without data the amount stays undefined; an empty total counts as '0'.
  return {
    feesSavedAmount: data && (data.totalFeeDiscount || '0'),
    feesSavedCurrency: userSubscription?.price.currency_code,
    isLoading,
    fromTime,
  };
}
