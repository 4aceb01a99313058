/*
 * Holds the texts about futures accounts, contacting support and higher limits, and gives out the
 * hook that reads them.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Keys are looked up as strings, so renaming one means changing its callers too.
 */
export const { useTranslation } = defineTexts({
  'kycFlows.Form.bermuda_futures_traders.Banner.body':
    'We need to talk with you before you can go on trading futures.',
  'kycFlows.Form.bermuda_futures_traders.Banner.button': 'Contact support',
  'ONBOARDING.FCM_FUTURES_BANNER.failed': 'We couldn’t open your futures account.',
  'ONBOARDING.FCM_FUTURES_BANNER.open': 'Open a futures account to place this order.',
  'ONBOARDING.FCM_FUTURES_BANNER.START': 'Get started',
  'ONBOARDING.FCM_FUTURES_BANNER.waiting': 'We’re reviewing your futures application.',
  'ONBOARDING.GET_HIGHER_LIMIT.ACTION': 'Get higher limits',
  'ONBOARDING.GET_HIGHER_LIMIT.NOTIFICATION': 'Verify your identity to raise your limits.',
});
