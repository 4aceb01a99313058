/*
 * Holds the default texts of this panel and gives its components the useTranslation hook that
 * looks them up by key. A name in double braces is filled from the values handed to t, so renaming
 * spinsRemaining here means renaming it in the button too.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'referralsDynamicPlanEarnedPanel.body.referee':
    'Drawn for you, for joining with a friend’s code.',
  'referralsDynamicPlanEarnedPanel.body.referrer': 'Drawn for you, for a friend who joined.',
  'referralsDynamicPlanEarnedPanel.buttons.referee.invite': 'Invite friends to win more',
  'referralsDynamicPlanEarnedPanel.buttons.referrer.done': 'Done',
  'referralsDynamicPlanEarnedPanel.buttons.referrer.invite':
    'Invite and win up to {{rewardPerUserAmount}}',
  'referralsDynamicPlanEarnedPanel.buttons.referrer.nextSpin':
    'Next spin ({{spinsRemaining}} left)',
  'referralsDynamicPlanEarnedPanel.paidIn': 'Paid in {{asset}}',
  'referralsDynamicPlanEarnedPanel.title': 'You won',
});
