/*
 * Turns a fiat deposit method into rows of label and value, and those into a group of info items.
 * The bill payment rows are the base, and the standard details append the fee to them. The two
 * exported `getInfoItems` functions take the selected method from the caller and give undefined,
 * not an empty group, when there is none.
 */
import type { ReactElement } from 'react';
import { AmountFormatPreset } from '../../core/constants';
import type {
  FormatAmountFn,
  FundingSDKConfig,
  FundingSDKInfoItemGroup,
  FundingSDKMethod,
  TranslateFn,
} from '../../core/types';
import { BANK_DETAILS_PREFIX } from '../../core/utils/infoItems/bankDetails';
import { FeeEquationFormatted } from './FeeEquationFormatted';

const EXACT = AmountFormatPreset['$1,500 | 0.2002002 ETH'];

type Row<Value = string> = [label: string, value: Value];

export function mapFiatDepositBillPayDetailsInfo(
  { asset, texts, calculatedLimits, crypto }: FundingSDKMethod,
  t: TranslateFn,
  formatAmountFn: FormatAmountFn,
): Row[] {
  // A limit that is not known stays undefined, so that its row is dropped below; a limit of zero
  // is formatted like any other.
  const format = (amount: number | undefined, preset: AmountFormatPreset) =>
    amount === undefined
      ? undefined
      : formatAmountFn(amount, asset, preset, 'formattedAmountWithAsset');
  // The order here is the order on screen. The minimum uses the exact preset only for a method
  // with `crypto`, while the maximum uses it for both kinds.
  const rows: Row<string | undefined>[] = [
    [t(`${BANK_DETAILS_PREFIX}.ProcessingTime`), texts.processingTime],
    [
      t(`${BANK_DETAILS_PREFIX}.MinimumDeposit`),
      format(
        calculatedLimits?.data?.minAmount,
        crypto ? EXACT : AmountFormatPreset['$1,500.00 | 0.2002002000 ETH'],
      ),
    ],
    [t(`${BANK_DETAILS_PREFIX}.MaximumDeposit`), format(calculatedLimits?.data?.maxAmount, EXACT)],
  ];
  // Drops a row that lacks its label or its value. With a minimum but neither a processing time
  // nor a maximum, one row remains.
  return rows.filter((row): row is Row => Boolean(row[0] && row[1]));
}

/** The rows of a bill payment, and the fee. */
export function mapFiatDepositDetailsInfo(
  sdkMethod: FundingSDKMethod,
  t: TranslateFn,
  formatAmountFn: FormatAmountFn,
  sdkConfig: FundingSDKConfig,
  isFreeFeeEnabled?: boolean,
): Row<string | ReactElement>[] {
  const { asset, fees, texts } = sdkMethod;
  // An element and not a string when there are fees, because the equation draws its amounts as
  // components. `toGroup` tells the two apart.
  const fee = fees.hasAnyFees ? (
    <FeeEquationFormatted
      asset={asset}
      fees={fees}
      textType={sdkConfig.sdkInfoItemsDefaultTextType ?? 'body2'}
    />
  ) : (
    t(isFreeFeeEnabled ? 'Common.Fees.Free' : 'Common.Fees.NoFee')
  );
  const rows = mapFiatDepositBillPayDetailsInfo(sdkMethod, t, formatAmountFn);
  // Without the tag, it isn't known whether there is a fee.
  if (texts.feeEquationTag === undefined) return rows;
  // A first deposit tag takes the place of the fee even when the method has one.
  return [...rows, [t('Common.General.Fee'), texts.firstDepositFreeTag ?? fee]];
}

/**
 * A string becomes `text` and an element becomes `jsxNode`, so one list can hold both kinds.
 */
const toGroup = (rows: Row<string | ReactElement>[]): FundingSDKInfoItemGroup => ({
  groupTitle: '',
  items: rows.map(([label, value]) => ({
    label,
    value: typeof value === 'string' ? { text: value } : { jsxNode: value },
  })),
});

interface DetailsSource {
  selectedSDKMethod: FundingSDKMethod | undefined;
  translateFn: TranslateFn;
  formatAmountFn: FormatAmountFn;
}

export const getInfoItemsForStandardFiatDepositDetailsInfo = ({
  selectedSDKMethod,
  translateFn,
  formatAmountFn,
  sdkConfig,
  isFreeFeeEnabled,
}: DetailsSource & { sdkConfig: FundingSDKConfig; isFreeFeeEnabled?: boolean }) =>
  selectedSDKMethod &&
  toGroup(
    mapFiatDepositDetailsInfo(
      selectedSDKMethod,
      translateFn,
      formatAmountFn,
      sdkConfig,
      isFreeFeeEnabled,
    ),
  );

/**
 * Needs neither the config nor the free fee flag, since it shows no fee. It still fits where the
 * standard function is expected, because a function may ignore properties that it is passed.
 */
export const getInfoItemsForFiatDepositBillPayDetailsInfo = ({
  selectedSDKMethod,
  translateFn,
  formatAmountFn,
}: DetailsSource) =>
  selectedSDKMethod &&
  toGroup(mapFiatDepositBillPayDetailsInfo(selectedSDKMethod, translateFn, formatAmountFn));
