import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'FUTURES.HOLDINGS.LONG': 'Long',
  'FUTURES.HOLDINGS.SHORT': 'Short',
});
