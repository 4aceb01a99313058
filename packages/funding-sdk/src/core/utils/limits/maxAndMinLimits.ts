/*
 * Works out the smallest and largest amount that can be entered for a funding method, and which
 * bound sets the maximum. The rolling and dynamic limits come first, since the bounds are read
 * from their details; each bound is then converted to an input amount, and the lowest becomes the
 * maximum. Presets are shares of that maximum. A bank balance that is known separately can tighten
 * a finished result afterwards.
 */
import { getLogger } from '@frontend/logger';
import Decimal from 'decimal.js';
import type { FundingFlowKey } from '../../constants/fundingFlowKey';
import type {
  FundingAmountPresets,
  FundingCalculatedLimits,
  FundingCalculatedRollingLimits,
  FundingLimitsRecord,
  FundingMaxMinLimits,
  FundingSDKMethod,
  FundingSDKPublicState,
  MaxAmountCapReason,
  MaxAmountCapReasonKey,
} from '../../types';
import { calculateStaticFees, type StaticFeeInputs } from '../calculateFundingFees';
import { getPlaidEUCustomConfig } from '../methodClassification';
import { getBig, isNumber, parseNumber } from '../values';
import { calculateRollingAndDynamicLimits } from './rollingLimits';

const logger = getLogger('calculateMaxAndMinLimits');

/** So many digits survive the way through a binary number. */
const SAFE_DIGITS = 15;

export interface MethodLimitsInputs extends StaticFeeInputs {
  flowKey: FundingFlowKey;
  limits?: FundingLimitsRecord;
  userInputs: FundingSDKPublicState;
}

type Inputs = MethodLimitsInputs & { rolling: FundingCalculatedRollingLimits };

/** Each bounds the total, fee included. Of equal bounds the first is named as the reason. */
function getBounds(inputs: Inputs): Record<MaxAmountCapReasonKey, unknown> {
  const { methodModel, mode, limits, rolling } = inputs;
  const {
    maxRollingFromMethod,
    remainingFromMethod: own,
    remainingFromLimit: account,
    remainingFromDynamic: dynamic,
  } = rolling.details;
  // The order of the keys is the order of precedence, as the loop in calculate keeps the earlier
  // of two equal bounds. With a daily remainder and an account limit of 40 each, the daily one is
  // named. Values are still raw here and are parsed in toInputBound.
  return {
    maxAmountFromMethod: methodModel.limits?.maximum,
    maxPerTransactionFromMethod: maxRollingFromMethod?.transaction,
    maxAmountFromCustomConfig: getPlaidEUCustomConfig(inputs)?.maximum,
    remainingFromMethodRollingDaily: own?.daily,
    remainingFromMethodRollingWeekly: own?.weekly,
    remainingFromMethodRollingMonthly: own?.monthly,
    remainingFromMethodRollingOther: own?.other?.value,
    remainingFromLimitRollingDaily: account?.daily,
    remainingFromLimitRollingWeekly: account?.weekly,
    remainingFromLimitRollingMonthly: account?.monthly,
    remainingFromDynamicRollingDaily: dynamic?.daily,
    remainingFromDynamicRollingWeekly: dynamic?.weekly,
    remainingFromDynamicRollingMonthly: dynamic?.monthly,
    remainingFromLimitRollingLifetime: account?.lifetime,
    remainingFromDynamicRollingLifetime: dynamic?.lifetime,
    remainingFromDynamicRollingOther: dynamic?.other?.value,
    maxPerTransactionFromDynamic: dynamic?.transaction,
    availableBalance: mode === 'withdraw' ? limits?.limit?.balance : undefined,
    maxAmountFromLimit: limits?.limit?.limit,
  };
}

/** The most that can be entered under a bound. It is only ever rounded down. */
function toInputBound(bound: unknown, inputs: Inputs): number | undefined {
  // Places that cannot be sent are cut before the fee is taken off: 10.999 becomes 10.99 at two
  // decimals.
  const total = getBig(bound)?.toDecimalPlaces(inputs.fundingDecimals, Decimal.ROUND_DOWN);
  if (!total) return undefined;
  // Where the net amount is entered, the bound is treated as a total and the fee is taken out of
  // it: 0.3 with a fee of 0.0001 leaves 0.2999. Otherwise the bound holds the fee already.
  const amount =
    inputs.inputAmountType === 'Net'
      ? calculateStaticFees(total.toFixed(), { ...inputs, inputAmountType: 'Total' }).netAmount
      : total;
  // Turning a long decimal into a number rounds to the nearest, which may be upwards:
  // 99999999999.99999999 would become 100000000000. Cut to 15 digits first, it stays at
  // 99999999999.9999. A fee above the bound gives 0.
  return Decimal.max(0, amount).toSignificantDigits(SAFE_DIGITS, Decimal.ROUND_DOWN).toNumber();
}

export function getAmountPresets(
  maxAmount: number | undefined,
  minAmount?: number,
): FundingAmountPresets {
  const share = (part: number) => {
    const amount = getBig(maxAmount)?.times(part).toNumber();
    // A missing or zero minimum drops nothing, and a share equal to the minimum is kept.
    return minAmount && isNumber(amount) && amount < minAmount ? undefined : amount;
  };
  return {
    preset25: share(0.25),
    preset50: share(0.5),
    preset75: share(0.75),
    preset100: share(1),
  };
}

function calculate(inputs: Inputs): FundingMaxMinLimits {
  const maxAmountDetails: FundingMaxMinLimits['maxAmountDetails'] = {};
  let reason: MaxAmountCapReason | undefined;
  for (const [key, bound] of Object.entries(getBounds(inputs)) as [
    MaxAmountCapReasonKey,
    unknown,
  ][]) {
    const value = toInputBound(bound, inputs);
    // A missing bound does not limit, whereas a bound of 0 does and gives a maximum of 0.
    if (value === undefined) continue;
    maxAmountDetails[key] = value;
    if (!reason || value < reason.value) reason = { key, value };
  }

  const minAmount = parseNumber(inputs.methodModel.limits?.minimum);
  const { availableBalance, maxAmountFromLimit, maxAmountFromMethod } = maxAmountDetails;
  // The maximum without limits is read from the converted bounds, so a fee is already taken into
  // account. With a balance of 100 and an account limit of 60, a withdrawal has a maximum of 60
  // but 100 here.
  return {
    minAmount,
    maxAmount: reason?.value,
    maxAmountCapReason: reason,
    maxAmountWithoutLimits:
      inputs.mode === 'withdraw' ? (availableBalance ?? maxAmountFromLimit) : maxAmountFromMethod,
    maxAmountDetails,
    maxAmountPresets: getAmountPresets(reason?.value, minAmount),
  };
}

/** For a deposit that is drawn from an account of which the balance is known. */
export function capByBankBalance<Limits extends FundingMaxMinLimits>(
  limits: Limits,
  balance: number | undefined,
): Limits {
  // Without a maximum, any finite balance becomes the cap. The details by bound are left as they
  // were.
  const { maxAmount = Number.POSITIVE_INFINITY, minAmount } = limits;
  if (balance === undefined || balance >= maxAmount) return limits;
  return {
    ...limits,
    maxAmount: balance,
    maxAmountCapReason: { key: 'availableBalance', value: balance },
    maxAmountPresets: getAmountPresets(balance, minAmount),
  };
}

/** The bounds of the amount that the customer enters: where the fee comes on top, the maximum leaves room for it. */
export function calculateMaxAndMinLimits(inputs: Inputs): FundingMaxMinLimits {
  try {
    return calculate(inputs);
  } catch (error) {
    logger.error('The limits of a method could not be calculated', { error });
    // An empty result means that the bounds are unknown, not that they are zero.
    return {};
  }
}

export function calculateMethodLimits(inputs: MethodLimitsInputs): FundingCalculatedLimits {
  const periods = calculateRollingAndDynamicLimits(inputs);
  // The periods are passed in for the bounds and spread again into the result, so they remain even
  // when the calculation falls back to an empty object.
  return { ...calculateMaxAndMinLimits({ ...inputs, ...periods }), ...periods };
}

/** The data of the selected method's `calculatedLimits`. */
export const calculateFundingLimits = ({
  sdkMethod: { mode, flowKey, inputAmountType, models },
  limits,
  userInputs,
}: {
  sdkMethod: FundingSDKMethod;
  limits?: FundingLimitsRecord;
  userInputs: FundingSDKPublicState;
}): FundingCalculatedLimits =>
  calculateMethodLimits({
    mode,
    flowKey,
    inputAmountType,
    limits,
    userInputs,
    methodModel: models.method,
    fundingDecimals: models.assetInfo.fundingDecimals,
  });
