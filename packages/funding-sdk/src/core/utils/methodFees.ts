/*
 * Reads the fees of a method model into numbers and renders them as text. The equation and the
 * maximum both start from the same fee record, so missing or unparsable amounts are settled in one
 * place. The label instead takes a finished method and reuses its fees and equation text.
 */
import type {
  FundingMethodFees,
  FundingMethodModel,
  FundingSDKConfig,
  FundingSDKMethod,
  TranslateFn,
} from '../types';
import { formatPercentage } from './numbers/amountFormat';
import { v1Helpers } from './v1Helpers';
import { getFieldOfPossiblyWrongName, parseNumber } from './values';

export const getFeeHolidayModifier = (methodModel: FundingMethodModel) =>
  v1Helpers.asMethodV0(methodModel)?.modifiers?.find(({ type }) => type === 'fee_holiday');

export function getMethodFees(methodModel: FundingMethodModel): FundingMethodFees {
  const v0 = v1Helpers.asMethodV0(methodModel);
  const feeFixed = parseNumber(v1Helpers.getFixedFee(methodModel)) ?? 0;
  const feePercentage = parseNumber(v0?.fee_percentage) ?? 0;
  const getDiscount = () => parseNumber(getFeeHolidayModifier(methodModel)?.discount);
  // Missing fees count as 0, and the minimum and maximum do not make hasAnyFees true. A minimum of
  // 0 becomes undefined, whereas a maximum of 0 stays 0.
  return {
    hasAnyFees: feeFixed !== 0 || feePercentage !== 0,
    feeFixed,
    feePercentage,
    feeMax: parseNumber(v0?.fee_max),
    feeMin: parseNumber(v0 && getFieldOfPossiblyWrongName(v0, 'fee_min', 'min_fee')) || undefined,
    // Both holiday fields are getters that search the model's modifiers again on each read.
    // Spreading this object would freeze their values.
    get isFirstTransactionFree() {
      return Boolean(getDiscount());
    },
    get feeHolidayDiscount() {
      return getDiscount();
    },
  };
}

interface FeeText {
  methodModel: FundingMethodModel;
  formatter: (amount: number) => string;
}

/** "$2 + 1.50%" */
export function getFeeEquation({
  methodModel,
  sdkConfig,
  zeroFeeText,
  formatter,
}: FeeText & { sdkConfig: FundingSDKConfig; zeroFeeText?: string }): string {
  const { hasAnyFees, feeFixed, feePercentage } = getMethodFees(methodModel);
  if (!hasAnyFees) return zeroFeeText ?? formatter(0);
  // A zero part is falsy and drops out with its plus sign: a fixed fee of 2 without a percentage
  // gives just "$2".
  return [
    feeFixed && formatter(feeFixed),
    feePercentage && formatPercentage(feePercentage, sdkConfig, 'long'),
  ]
    .filter(Boolean)
    .join(' + ');
}

export function getMaxFee({ methodModel, formatter }: FeeText): string {
  const { feeMax } = getMethodFees(methodModel);
  return feeMax ? formatter(feeMax) : '';
}

export function getFeeLabelWithPercentage(
  { fees, texts }: FundingSDKMethod,
  t: TranslateFn,
): string {
  const label = t('Common.General.Fee');
  // The equation is added only to a purely proportional fee.
  return fees.feePercentage && !fees.feeFixed && texts.feeEquation
    ? `${label} (${texts.feeEquation})`
    : label;
}
