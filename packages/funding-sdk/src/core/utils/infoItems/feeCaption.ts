/*
 * Writes the fee as text in two situations: a caption for a fee already worked out, and the terms
 * before there is an amount. Both take their minimum and maximum from getFeeCaps, which formats
 * them in the method's own asset.
 */
import { AmountFormatPreset } from '../../constants/amountFormatPreset';
import type { AppliedFeeCapType } from '../../constants/feeModes';
import type { FormatAmountFn, FundingSDKMethod, TranslateFn } from '../../types';
import { getFeeLabelWithPercentage } from '../methodFees';
import { isPositiveFiniteNumber } from '../values';

interface FeeText {
  sdkMethod: FundingSDKMethod;
  t: TranslateFn;
  formatAmountFn: FormatAmountFn;
}

/** The least and the most that is charged: "$5 minimum", "$20 maximum". */
function getFeeCaps({ sdkMethod: { asset, fees }, t, formatAmountFn }: FeeText) {
  const preset = AmountFormatPreset['$1,500 | 0.2002 ETH'];
  // A cap that is absent or not a positive finite number gives undefined, which the callers read
  // as "no such cap".
  const write = (key: string, name: string, fee: number | undefined) =>
    isPositiveFiniteNumber(fee)
      ? t(key, { [name]: formatAmountFn(fee, asset, preset, 'formattedAmountWithAsset') })
      : undefined;
  return {
    Min: write('Common.Fees.FeeLabelMinFee', 'minFee', fees.feeMin),
    Max: write('Common.Fees.FeeLabelMaxFee', 'maxFee', fees.feeMax),
    Standard: undefined,
  };
}

/** "Fee", with what decided it: "Fee (1.50%)", "Fee ($5 minimum)". */
export function getActiveFeeCaptionLabel({
  appliedFeeCapType = 'Standard',
  ...text
}: FeeText & { appliedFeeCapType?: AppliedFeeCapType }): string {
  const { sdkMethod, t } = text;
  // Standard has no cap text, so it falls through to the percentage label, and so does Min or Max
  // when the method lacks that figure.
  const cap = getFeeCaps(text)[appliedFeeCapType];
  return cap ? `${t('Common.General.Fee')} (${cap})` : getFeeLabelWithPercentage(sdkMethod, t);
}

/** What the fee will be, before there is an amount: "1.50% ($5 minimum, $20 maximum)". */
export function getFeeTerms(text: FeeText): string {
  const { fees, texts } = text.sdkMethod;
  const { Min, Max } = getFeeCaps(text);
  // Caps are added only beside a percentage. A missing one is filtered out, so a fee of 1.50% with
  // just a maximum reads "1.50% ($20 maximum)".
  const caps = fees.feePercentage ? [Min, Max].filter(Boolean).join(', ') : '';
  return caps ? `${texts.feeEquation} (${caps})` : texts.feeEquation;
}
