/*
 * Declares the rate tags' texts, each with a slot for the amount, and their translation hook.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const tagsTexts = defineTexts({
  'EARN.SHARED_VIEW.APR': '{{amount}} APR',
  'EARN.SHARED_VIEW.APY': '{{amount}} APY',
  'EARN.SHARED_VIEW.PROMOTION': '{{amount}} now',
});

export const { useTranslation } = tagsTexts;
