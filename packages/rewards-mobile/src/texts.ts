/*
 * Defines the English texts of the rewards hub's pill, with amounts filled in by callers.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { t, useTranslation } = defineTexts({
  'rewardsHub.pill.lottery': 'Win {{amount}}',
  'rewardsHub.pill.most': 'Up to {{amount}}',
  'rewardsHub.pill.reward': 'Get {{amount}}',
  'rewardsHub.pill.text': 'Rewards',
});
