import { lifecyclePreferencesCacheKeys } from '@frontend/user-preferences';
import {
  getPtlFeeDiscountsCacheKeys,
  listStrategiesCacheKeys,
  listUserSubscriptionsCacheKeys,
  resolveSubscriptionBenefitsCacheKeys,
} from '@frontend/zweb-internal-handlers';

/** What changes when a customer joins or leaves. */
export const membershipKeys = () => [
  lifecyclePreferencesCacheKeys,
  listUserSubscriptionsCacheKeys(),
  resolveSubscriptionBenefitsCacheKeys(),
  getPtlFeeDiscountsCacheKeys(),
  listStrategiesCacheKeys(),
];
