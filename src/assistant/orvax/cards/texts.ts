/*
 * Defines the messages for a failed card and an unsent answer.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { t, useTranslation } = defineTexts({
  'ORVAX_CHAT.CARD.FAILED': 'That didn’t work. Please try again.',
  'ORVAX_CHAT.CARD.NOT_SENT': 'Your answer couldn’t be sent. Please try again.',
});
