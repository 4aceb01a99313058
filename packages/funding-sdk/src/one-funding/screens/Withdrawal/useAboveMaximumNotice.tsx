import { roundCredit } from '@frontend/trading-utils';
import Decimal from 'decimal.js';
import type { FundingSDKMethod } from '../../../core/types';
import { commonFormatter, getBig, stringifyNumber } from '../../../core/utils';
import {
  useFundingSDKFormatAmountFn,
  useFundingSDKState,
  useOneFundingDepComponents,
} from '../../context';
import { useLimitsOfMethod } from '../../data';
import { useTranslation } from './texts';

function AmountAboveMaximum({ asset, maximum }: { asset: string; maximum: number }) {
  const { t } = useTranslation();
  const { Notification } = useOneFundingDepComponents();
  const formatAmountFn = useFundingSDKFormatAmountFn();
  const [, setInputAmount] = useFundingSDKState('inputAmount', false);
  const amount = formatAmountFn(maximum, asset, commonFormatter, 'formattedAmountWithAsset');
  return (
    <Notification
      buttonPropsList={[
        {
          text: t('OneFunding.Withdrawal.AboveMaximum.Button', { amount }),
          onPress: () => void setInputAmount(stringifyNumber(maximum)),
        },
      ]}
      text={t('OneFunding.Withdrawal.AboveMaximum.Text', { amount })}
      tone="warning"
    />
  );
}

/** The price that has just moved moves on, and would block the next try too. */
const ROOM = 0.995;
const leaveRoom = (amount: number, { models }: FundingSDKMethod) =>
  Number.isFinite(amount)
    ? roundCredit(Decimal.mul(amount, ROOM), models.assetInfo.fundingDecimals).toNumber()
    : amount;

/** For a quote with a rate of its own, which takes this total from the balance. */
export function useAboveBalanceNotice(
  sdkMethod: FundingSDKMethod | undefined,
  total: string | undefined,
) {
  const [inputAmount] = useFundingSDKState('inputAmount', false);
  const mostThatLeaves = useLimitsOfMethod(sdkMethod).leaving?.limit;
  const { minAmount = 0 } = sdkMethod?.calculatedLimits?.data ?? {};
  if (!sdkMethod || !total || !getBig(mostThatLeaves)?.lt(total)) return undefined;
  const share = Decimal.div(mostThatLeaves ?? 0, total);
  const maximum = leaveRoom(share.mul(inputAmount ?? 0).toNumber(), sdkMethod);
  return maximum > 0 && maximum >= minAmount ? (
    <AmountAboveMaximum asset={sdkMethod.asset} maximum={maximum} />
  ) : undefined;
}

/** Where the fee comes on top, one that has risen leaves room for less. */
function getRoomForFee(sdkMethod: FundingSDKMethod | undefined, maxTotal: Decimal | undefined) {
  const fees = sdkMethod?.calculatedFees?.data;
  if (!fees || !maxTotal?.lt(fees.totalAmount)) return undefined;
  return Decimal.sub(maxTotal, Decimal.sub(fees.totalAmount, fees.inputAmount)).toNumber();
}

/**
 * What was the most may be above it by now: a rate has moved, or a fee, or the price of a coin whose
 * limit is in dollars.
 */
export function useAboveMaximumNotice(sdkMethod: FundingSDKMethod | undefined) {
  const [inputAmount] = useFundingSDKState('inputAmount', false);
  const limit = useLimitsOfMethod(sdkMethod).data?.limit?.limit;
  const limits = sdkMethod?.calculatedLimits?.data;
  const { maxAmount = Infinity, minAmount = 0 } = limits ?? {};
  const exact = Math.min(maxAmount, getRoomForFee(sdkMethod, getBig(limit)) ?? maxAmount);
  const isByBalance = limits?.maxAmountCapReason?.key === 'availableBalance';
  const maximum = isByBalance || !sdkMethod ? exact : leaveRoom(exact, sdkMethod);
  const isAbove = maximum > 0 && maximum >= minAmount && getBig(inputAmount)?.gt(exact);
  return sdkMethod && isAbove ? (
    <AmountAboveMaximum asset={sdkMethod.asset} maximum={maximum} />
  ) : undefined;
}
