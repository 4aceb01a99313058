/*
 * Holds the texts for a way of moving money that is not available, and makes the hook that looks
 * them up.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'OneFunding.NotSupported.Title': 'Not available here',
  'OneFunding.NotSupported.Description':
    'This way of moving money isn’t available for your account right now.',
  'OneFunding.NotSupported.ChooseAnother': 'Choose something else',
});
