import { AmountFormatPreset } from '../../constants/amountFormatPreset';
import type { AppliedFeeCapType } from '../../constants/feeModes';
import type { FormatAmountFn, FundingSDKMethod, TranslateFn } from '../../types';
import { getFeeLabelWithPercentage } from '../methodFees';
import { isPositiveFiniteNumber } from '../values';

/** "Fee", with what decided it: "Fee (1.50%)", "Fee ($5 minimum)". */
export function getActiveFeeCaptionLabel({
  sdkMethod,
  t,
  formatAmountFn,
  appliedFeeCapType,
}: {
  sdkMethod: FundingSDKMethod;
  t: TranslateFn;
  formatAmountFn: FormatAmountFn;
  appliedFeeCapType?: AppliedFeeCapType;
}): string {
  const { feeMin, feeMax } = sdkMethod.fees;
  const format = (fee: number) =>
    formatAmountFn(
      fee,
      sdkMethod.asset,
      AmountFormatPreset['$1,500 | 0.2002 ETH'],
      'formattedAmountWithAsset',
    );
  const withCap = (cap: string) => `${t('Common.General.Fee')} (${cap})`;

  if (appliedFeeCapType === 'Min' && isPositiveFiniteNumber(feeMin))
    return withCap(t('Common.Fees.FeeLabelMinFee', { minFee: format(feeMin) }));
  if (appliedFeeCapType === 'Max' && isPositiveFiniteNumber(feeMax))
    return withCap(t('Common.Fees.FeeLabelMaxFee', { maxFee: format(feeMax) }));
  return getFeeLabelWithPercentage(sdkMethod, t);
}
