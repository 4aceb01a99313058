/*
 * English texts of the cool-off button, which fills in `remainingTime` itself.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'ONBOARDING.KYC_FLOW.AVAILABLE_IN_REMAINING_TIME': 'Available in {{remainingTime}}',
  'ONBOARDING.KYC_FLOW.AVAILABLE_SOON': 'Available after your cooling-off period',
});
