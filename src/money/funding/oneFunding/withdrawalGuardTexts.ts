/*
 * Holds the withdrawal warning's texts; {{amount}} and {{promotion}} are filled in for each
 * affected plan, and the hook made here looks them up.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'DEPOSIT_MATCH.WITHDRAWAL.GO_ON': 'Withdraw anyway',
  'DEPOSIT_MATCH.WITHDRAWAL.KEEP': 'Keep my reward',
  'DEPOSIT_MATCH.WITHDRAWAL.TITLE': 'Your reward is at risk',
  'DEPOSIT_MATCH.WITHDRAWAL.UNKNOWN':
    'We couldn’t check whether this withdrawal affects a deposit match.',
  'DEPOSIT_MATCH.WITHDRAWAL.WARNING':
    '{{amount}} of this counts towards “{{promotion}}”. If it leaves, you can lose the reward for it.',
});
