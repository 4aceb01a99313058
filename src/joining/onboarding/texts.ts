/*
 * Defines the texts of the first-step banners, with a title and body for each situation and a
 * label for each step.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The whole definition is exported besides its hook. STEP_DONE wraps another label: with 'Deposit'
 * as step it reads "Deposit: done".
 */
export const firstStepTexts = defineTexts({
  'FTUE_BANNER.CONTINUE': 'Continue',
  'FTUE_BANNER.FUND.BODY': 'Deposit money to make your first purchase.',
  'FTUE_BANNER.FUND.TITLE': 'Your account is ready',
  'FTUE_BANNER.LOSS_PROTECTION.BODY': 'Use your loss protection on your first purchase.',
  'FTUE_BANNER.LOSS_PROTECTION.TITLE': 'Your offer is waiting',
  'FTUE_BANNER.PENDING.BODY': 'There’s nothing more for you to do right now.',
  'FTUE_BANNER.PENDING.TITLE': 'We’re checking your details',
  'FTUE_BANNER.STEP.ACCOUNT': 'Create your account',
  'FTUE_BANNER.STEP.BUY': 'Make your first purchase',
  'FTUE_BANNER.STEP.FUND': 'Deposit',
  'FTUE_BANNER.STEP.VERIFY': 'Verify your identity',
  'FTUE_BANNER.STEP_DONE': '{{step}}: done',
  'FTUE_BANNER.VERIFY.BODY': 'You need this to deposit money and buy.',
  'FTUE_BANNER.VERIFY.TITLE': 'Let’s confirm it’s you',
});
/**
 * The hook is the same one that firstStepTexts carries, under the usual name.
 */
export const { useTranslation } = firstStepTexts;
