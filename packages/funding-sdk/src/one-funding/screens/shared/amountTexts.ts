/*
 * Wording for amounts and exchange rates; `NextFxRate` and `FxMargin` are fragments that
 * `FxRateCaption` joins to the rate, so they carry no closing punctuation.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'OneFunding.FxRate': '1 {{base}} = {{price}} {{asset}}',
  'OneFunding.FxMargin': 'with a margin of {{margin}}',
  'OneFunding.NoFxRate': 'We couldn’t load the exchange rate. Nothing has been sent.',
  'OneFunding.NextFxRate': 'new rate in',
  'OneFunding.ShowInAsset': 'Show in {{asset}}',
  'OneFunding.TravelRule.IntendedBeneficiary.Warning':
    'For an amount of this size, we have to pass your name on to the provider that receives it.',
});
