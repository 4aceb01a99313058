import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'EARN.SHARED_VIEW.APR': '{{amount}} APR',
  'EARN.SHARED_VIEW.APY': '{{amount}} APY',
});
