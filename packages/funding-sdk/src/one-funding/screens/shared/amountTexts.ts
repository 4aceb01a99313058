import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'OneFunding.ShowInAsset': 'Show in {{asset}}',
  'OneFunding.TravelRule.IntendedBeneficiary.Warning':
    'For an amount of this size, we have to pass your name on to the provider that receives it.',
});
