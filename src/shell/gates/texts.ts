/*
 * Defines the English texts of the age gate and gives the hook that reads them; a key added here
 * needs its counterpart in the language files.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'AGE_GATE.BODY':
    'Your app store says that this device is supervised, or that your age isn’t verified. Verify your age in the store, then check again.',
  'AGE_GATE.CHECK': 'Check again',
  'AGE_GATE.HELP': 'Get help',
  'AGE_GATE.NO_ANSWER': 'Your store didn’t answer. Try again in a moment.',
  'AGE_GATE.SAME': 'Your store hasn’t confirmed your age yet.',
  'AGE_GATE.TITLE': '{{APP_TITLE}} is for adults',
});
