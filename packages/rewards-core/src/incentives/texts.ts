import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'expirationBadge.1day': '1 day left',
  'expirationBadge.1hour': '1 hour left',
  'expirationBadge.belowHour': 'Less than an hour left',
  'expirationBadge.days': '{{days}} days left',
  'expirationBadge.hours': '{{hours}} hours left',
});
