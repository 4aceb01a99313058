import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { Trans, useTranslation } = defineTexts({
  'DEPOSIT_MATCH_EXPERIMENT.BODY':
    'Join now, and we add {{percentage}} or more on top of what you deposit.',
  'DEPOSIT_MATCH_EXPERIMENT.CTA.DEPOSIT': 'Deposit',
  'DEPOSIT_MATCH_EXPERIMENT.CTA.ENROLL_NOW': 'Join now',
  'DEPOSIT_MATCH_EXPERIMENT.CTA.WHAT_COUNTS': 'What counts',
  'DEPOSIT_MATCH_EXPERIMENT.JOINED.BODY': 'Everything that you deposit from now on counts.',
  'DEPOSIT_MATCH_EXPERIMENT.JOINED.TITLE': 'You’re in',
  'DEPOSIT_MATCH_EXPERIMENT.TITLE': 'You’re verified. Start with a reward',
  'DEPOSIT_MATCH_EXPERIMENT.EXPLORE_MORE_WAYS_TO_GROW': 'More ways to grow',
  'DEPOSIT_MATCH.WITHDRAWAL.GO_ON': 'Withdraw anyway',
  'DEPOSIT_MATCH.WITHDRAWAL.KEEP': 'Keep my reward',
  'DEPOSIT_MATCH.WITHDRAWAL.TITLE': 'Your reward is at risk',
  'DEPOSIT_MATCH.WITHDRAWAL.UNKNOWN':
    'We couldn’t check whether this withdrawal affects a deposit match.',
  'DEPOSIT_MATCH.WITHDRAWAL.WARNING':
    '{{amount}} of this counts towards “{{promotion}}”. If it leaves, you can lose the reward for it.',
});
