import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'rewardsHub.pill.text': 'Rewards',
});
