/*
 * Declares the chat's button labels in English and exports their translation hook.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'CHAT.SEND': 'Send',
  'CHAT.STOP': 'Stop the answer',
});
