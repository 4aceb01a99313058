/*
 * Gives the tags a translation hook with a text for the rate.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({ 'EARN.TAG.APR': '{{rate}} APR' });
