import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { t, useTranslation } = defineTexts({
  'generateReferralLink.error': 'We couldn’t make your invite link. Please try again.',
  'rewardsHub.pill.text': 'Rewards',
});
