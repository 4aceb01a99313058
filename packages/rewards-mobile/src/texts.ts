import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { t, useTranslation } = defineTexts({
  'rewardsHub.pill.text': 'Rewards',
});
