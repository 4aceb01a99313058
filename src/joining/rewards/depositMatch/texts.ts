/*
 * Defines the wording of the deposit match offer and of the section after a payout, and yields the
 * translation hook bound to these keys.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * `{{percentage}}` must keep the name that the offer screen passes to `t`. The value arrives
 * already formatted, so the text adds no percent sign.
 */
export const { Trans, useTranslation } = defineTexts({
  'DEPOSIT_MATCH_EXPERIMENT.BODY':
    'Join now, and we add {{percentage}} or more on top of what you deposit.',
  'DEPOSIT_MATCH_EXPERIMENT.CTA.DEPOSIT': 'Deposit',
  'DEPOSIT_MATCH_EXPERIMENT.CTA.ENROLL_NOW': 'Join now',
  'DEPOSIT_MATCH_EXPERIMENT.CTA.WHAT_COUNTS': 'What counts',
  'DEPOSIT_MATCH_EXPERIMENT.JOINED.BODY': 'From now on, your deposits count if they qualify.',
  'DEPOSIT_MATCH_EXPERIMENT.JOINED.TITLE': 'You’re in',
  'DEPOSIT_MATCH_EXPERIMENT.TITLE': 'You’re verified. Start with a reward',
  'DEPOSIT_MATCH_EXPERIMENT.EXPLORE_MORE_WAYS_TO_GROW': 'More ways to grow',
});
