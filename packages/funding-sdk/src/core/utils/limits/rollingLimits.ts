/*
 * Brings limits per period from three sources into one shape: the method's own rolling limits, the
 * limits endpoint, and dynamic records that either may carry. Records are first sorted into named
 * periods by their length in hours, then reduced to one amount per period, and finally merged by
 * the lowest value. Amounts in dollars are kept apart, as they cannot be compared with the others.
 * An undefined amount means that no limit is known, while 0 means that nothing is left.
 */
import { isNonNullable } from '@frontend/guards';
import Decimal from 'decimal.js';
import type {
  FundingCalculatedLimits,
  FundingDynamicLimitRecord,
  FundingDynamicLimits,
  FundingLimitsRecord,
  FundingMethodModel,
  FundingRollingLimits,
  RollingPeriod,
} from '../../types';
import { v1Helpers } from '../v1Helpers';
import { getMin, isNumber, parseNumber, pascalCase } from '../values';

/** A lifetime is 999 years of 365.25 days. */
const HOURS: Record<RollingPeriod, number> = {
  transaction: 0,
  daily: 24,
  weekly: 168,
  monthly: 720,
  lifetime: 8_757_234,
};
const PERIODS = Object.keys(HOURS) as RollingPeriod[];
const SECONDS_IN_HOUR = 3600;

/**
 * Only an exact length matches: 24 hours is daily, but 48 falls under other.
 */
const categoryOf = (hours: number, among = PERIODS) =>
  among.find((period) => HOURS[period] === hours) ?? 'other';

/**
 * All five periods are present as keys, with undefined where there is no amount.
 */
const byPeriod = (amountOf: (period: RollingPeriod) => number | undefined): FundingRollingLimits =>
  Object.fromEntries(PERIODS.map((period) => [period, amountOf(period)]));

/**
 * Both sides are needed for a result. Decimal keeps 0.3 - 0.1 at 0.2, where plain numbers give
 * 0.19999999999999998.
 */
const minus = (maximum: number | undefined, used: number | undefined) =>
  isNumber(maximum) && isNumber(used) ? new Decimal(maximum).minus(used).toNumber() : undefined;

type WithDynamicLimits = Pick<FundingLimitsRecord, 'funding_limits'>;

export function calculateDynamicLimits(
  response: WithDynamicLimits | undefined,
): FundingDynamicLimits | undefined {
  if (!response?.funding_limits) return undefined;
  // These two types exist even without records, so calculateRollingAndDynamicLimits can read them
  // unchecked.
  const byType: FundingDynamicLimits = { Amount: { records: [] }, EquivAmount: { records: [] } };

  for (const { limit_type, description, limits } of response.funding_limits) {
    const type = pascalCase(limit_type);
    if (!type) continue;
    const records = Object.entries(limits ?? {}).flatMap(
      ([key, limit]): FundingDynamicLimitRecord[] => {
        const seconds = parseNumber(key);
        // A key that is no number names no period, so its limit is left out.
        if (seconds === undefined) return [];
        const periodHours = seconds / SECONDS_IN_HOUR;
        return [
          {
            maximum: parseNumber(limit.maximum),
            remaining: parseNumber(limit.remaining),
            periodHours,
            periodCategory: categoryOf(periodHours),
          },
        ];
      },
    );
    const earlier = byType[type];
    // Entries of one type are joined, not replaced: records are appended in order, and a later
    // description wins only if it is not empty.
    byType[type] = {
      description: description || earlier?.description,
      records: [...(earlier?.records ?? []), ...records],
    };
  }
  return byType;
}

export function rollingFromDynamicRecords(
  records: readonly FundingDynamicLimitRecord[],
  field: 'maximum' | 'remaining',
): FundingRollingLimits {
  const of = (category: string) =>
    records.filter(({ periodCategory }) => periodCategory === category);
  // Periods under other differ in length, so their amounts have no common minimum. The first
  // record is taken: of 7 in 48 hours and 1 in 96 hours, the 7 is kept.
  const [other] = of('other');
  return {
    ...byPeriod((period) => getMin(of(period).map((record) => record[field]))),
    other: other && { value: other[field], periodHours: other.periodHours },
  };
}

export const parseLimitsEndpointPeriods = (
  periods: Partial<Record<RollingPeriod, unknown>> | undefined,
): FundingRollingLimits | undefined =>
  periods &&
  byPeriod((period) => (period === 'transaction' ? undefined : parseNumber(periods[period])));

/**
 * A period missing on either side stays undefined, and the result carries no other period.
 */
export const subtractRolling = (
  maximum: FundingRollingLimits | undefined,
  used: FundingRollingLimits | undefined,
): FundingRollingLimits => byPeriod((period) => minus(maximum?.[period], used?.[period]));

export function mergeRollingByMin(
  ...sets: (FundingRollingLimits | undefined)[]
): FundingRollingLimits | undefined {
  const present = sets.filter(isNonNullable);
  if (present.length === 0) return undefined;
  // Named periods take the lowest amount of the sets, but other comes whole from the first set
  // that has one, so that amount and hours stay together.
  return {
    ...byPeriod((period) => getMin(present.map((set) => set[period]))),
    other: present.find((set) => set.other)?.other,
  };
}

export function capByLifetime(
  limits: FundingRollingLimits | undefined,
): FundingRollingLimits | undefined {
  if (!limits) return undefined;
  // A period without an amount stays open and is not filled with the lifetime's. With a lifetime
  // of 300, a daily 500 becomes 300; transaction and other are left alone.
  const cap = (amount: number | undefined) =>
    isNumber(amount) ? getMin([amount, limits.lifetime]) : undefined;
  return {
    ...limits,
    daily: cap(limits.daily),
    weekly: cap(limits.weekly),
    monthly: cap(limits.monthly),
  };
}

/** A method's own limits know no lifetime. */
const METHOD_PERIODS = PERIODS.filter((period) => period !== 'lifetime');

const getMethodRecords = (methodModel: FundingMethodModel) =>
  methodModel.limits?.rolling?.map(({ max, used, period_hours }): FundingDynamicLimitRecord => {
    const maximum = parseNumber(max);
    // A missing used amount counts as nothing used, but a missing maximum leaves the remainder
    // unknown.
    const left = minus(maximum, parseNumber(used) ?? 0);
    return {
      maximum,
      // More may have been used than a limit that was lowered since allows.
      remaining: left === undefined ? undefined : Math.max(left, 0),
      periodHours: period_hours,
      periodCategory: categoryOf(period_hours, METHOD_PERIODS),
    };
  });

/** Joins the method's own limits, those of the limits endpoint, and the dynamic ones of both. */
export function calculateRollingAndDynamicLimits({
  methodModel,
  limits,
}: {
  methodModel: FundingMethodModel;
  limits?: FundingLimitsRecord;
}): Required<Pick<FundingCalculatedLimits, 'rolling'>> & Pick<FundingCalculatedLimits, 'dynamic'> {
  // The account's entries go before the method's. This order decides which record is first under
  // other and which description comes last.
  const entries = [
    limits?.funding_limits,
    v1Helpers.asMethodV0(methodModel)?.funding_limits,
  ].filter(isNonNullable);
  const dynamic = calculateDynamicLimits(
    entries.length > 0 ? { funding_limits: entries.flat() } : undefined,
  );
  const ownRecords = getMethodRecords(methodModel);
  // The sources are also kept separately, because the maximum names the one that caps it. These
  // values are not capped by the lifetime, which serves as a bound of its own there.
  const details = {
    maxRollingFromMethod: ownRecords && rollingFromDynamicRecords(ownRecords, 'maximum'),
    remainingFromMethod: ownRecords && rollingFromDynamicRecords(ownRecords, 'remaining'),
    remainingFromLimit: parseLimitsEndpointPeriods(limits),
    remainingFromDynamic: dynamic && rollingFromDynamicRecords(dynamic.Amount.records, 'remaining'),
  };
  return {
    dynamic,
    rolling: {
      details,
      remaining: capByLifetime(
        mergeRollingByMin(
          details.remainingFromMethod,
          details.remainingFromLimit,
          details.remainingFromDynamic,
        ),
      ),
      remainingInUSD: capByLifetime(
        dynamic && rollingFromDynamicRecords(dynamic.EquivAmount.records, 'remaining'),
      ),
    },
  };
}
