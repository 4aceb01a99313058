/*
 * Holds the texts of the banners and of the auto-earn pill, and gives out the useTranslation hook
 * bound to them. TotalValueHeading needs the tab's own texts besides, and so uses two such hooks.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'ONBOARDING.ACCOUNT_CLOSURE_INITIATED.BANNER.EMAIL': 'We’ll e-mail you when it’s done.',
  'ONBOARDING.ACCOUNT_CLOSURE_INITIATED.BANNER.TITLE': 'Your account is being closed',
  'PORTFOLIO.AUTO_EARN_PILL': 'Earn rewards',
  'PORTFOLIO.FTUE_BANNER.BODY': 'Your account is ready. Start with any amount that suits you.',
  'PORTFOLIO.FTUE_BANNER.BUY': 'Choose an asset',
  'PORTFOLIO.FTUE_BANNER.DISMISS': 'Not now',
  'PORTFOLIO.FTUE_BANNER.TITLE': 'Make your first investment',
});
