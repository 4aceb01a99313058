/*
 * Defines the texts of the question cards; the custom label takes the question in as a parameter.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'ORVAX_CHAT.QUESTION.CLOSED': 'No longer open.',
  'ORVAX_CHAT.QUESTION.CUSTOM': 'Or write your own answer',
  'ORVAX_CHAT.QUESTION.CUSTOM_ONLY': 'Your answer',
  'ORVAX_CHAT.QUESTION.CUSTOM_LABEL': '{{question}} Your own answer',
  'ORVAX_CHAT.QUESTION.SUBMIT': 'Send answers',
});
