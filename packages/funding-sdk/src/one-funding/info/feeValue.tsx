/*
 * Turns a method's calculated fee into the value of an info row: an amount, the word for free, or
 * the usual fee struck out beside a zero. It settles first whether the fee is known, then whether
 * it is waived, then whether anything is left to show. The remaining inputs are display settings,
 * passed through to `createSDKInfoAssetAmount` for each amount.
 */
import type {
  FundingSDKConfig,
  FundingSDKInfoAssetAmount,
  FundingSDKInfoValue,
  FundingSDKMethod,
  TranslateFn,
} from '../../core/types';
import {
  type AmountDisplay,
  createSDKInfoAssetAmount,
} from '../../core/utils/infoItems/infoAssetAmount';
import { getIsFxMethod } from '../../core/utils/methodClassification';
import { getBig } from '../../core/utils/values';
import { OneFundingDepCompStandalone as Kit } from './OneFundingDepCompStandalone';

interface FeeValueInputs extends AmountDisplay {
  sdkMethod: FundingSDKMethod;
  sdkConfig: FundingSDKConfig;
  translateFn: TranslateFn;
  /** No fee reads "Free", and not as an amount of zero. */
  isFreeFeeEnabled?: boolean;
}

/**
 * Follows the same rule as `CurrencyValueFormatted`: without the asset's info, the text has to
 * name the asset itself.
 */
const toCurrencyValue = ({
  amount,
  assetInfo,
  formattedAmount,
  fullText,
}: FundingSDKInfoAssetAmount) => ({
  value: amount,
  assetInfo,
  formattedValue: assetInfo ? formattedAmount : fullText,
});

/** Nothing until the fee is known: an unknown fee must not read as free. */
export function buildFeeValue({
  sdkMethod,
  sdkConfig,
  translateFn,
  isFreeFeeEnabled,
  ...display
}: FeeValueInputs): FundingSDKInfoValue | undefined {
  const { name, flowKey, fees, calculatedFees, calculatedFeesFx } = sdkMethod;
  const calculated = calculatedFees?.data;
  if (!calculated) return undefined;

  // For an FX method whose base asset is known, the fee is shown in the method's own asset,
  // whatever asset the display settings ask for.
  const staysInAsset =
    getIsFxMethod({ methodName: name, flowKey }) && calculatedFeesFx?.data?.fxBaseAsset;
  // The override has to come after `display`, or the caller's `assetToShow` would win. When it
  // does not apply, spreading the falsy value adds nothing.
  const show = (amount: number | string) =>
    createSDKInfoAssetAmount({
      ...display,
      ...(staysInAsset && { assetToShow: display.asset }),
      amount,
    });

  // A discount that covers only part of the fee leaves the rest to pay.
  const isWaived = fees.isFirstTransactionFree && !getBig(calculated.feeAmount)?.gt(0);
  // A waived fee is calculated as zero, so the sum to strike out is taken from the discount. A fee
  // of 3 with a discount of 3 leaves 0 and shows 3.00 struck out; a fee of 5 with the same
  // discount leaves 2, is not waived, and shows as $2.00.
  const fee = isWaived
    ? (fees.feeHolidayDiscount ?? calculated.feeDetails.fee)
    : calculated.feeAmount;
  // Also catches a waived fee with nothing to strike out.
  if (!getBig(fee)?.gt(0))
    return isFreeFeeEnabled ? { text: translateFn('Common.Fees.Free'), tone: 'positive' } : show(0);
  if (!isWaived) return show(fee);

  const type = sdkConfig.sdkInfoItemsDefaultTextType ?? 'body2';
  // Two amounts and a caption do not fit a single asset amount, so this case returns an element.
  return {
    jsxNode: (
      <Kit.Layout gap={1} align="end">
        <Kit.Layout horizontal justify="end" gap={3}>
          <Kit.CurrencyValue
            {...toCurrencyValue(show(fee))}
            type={type}
            tone="dimmed"
            useSameColor
            textDecorationLine="lineThrough"
          />
          <Kit.CurrencyValue {...toCurrencyValue(show(0))} type={type} />
        </Kit.Layout>
        <Kit.Text type={type}>{translateFn('InfoItems.FirstDepositFree')}</Kit.Text>
      </Kit.Layout>
    ),
  };
}
