/**
 * Names the windows over which usage is capped; the types below build on them to describe how much
 * a customer may still move. Rolling figures from the method, the account limit and the dynamic
 * limits are kept apart under `details`, next to the combined `remaining`. The bounds in
 * `FundingMaxMinLimits` sit on top of that and can name the rule that set the maximum.
 */
export type RollingPeriod = 'transaction' | 'daily' | 'weekly' | 'monthly' | 'lifetime';

export interface FundingRollingLimits extends Partial<Record<RollingPeriod, number>> {
  /**
   * A window without a name of its own has to carry its length, so 72 hours would be `periodHours:
   * 72`.
   */
  other?: { value?: number; periodHours: number };
}

export interface FundingDynamicLimitRecord {
  maximum?: number;
  remaining?: number;
  periodHours: number;
  periodCategory: RollingPeriod | 'other';
}

export interface FundingDynamicLimit {
  description?: string;
  records: FundingDynamicLimitRecord[];
}

/** `Amount` is in the asset, `EquivAmount` in US dollars. */
export type FundingDynamicLimits = Record<'Amount' | 'EquivAmount', FundingDynamicLimit> &
  Partial<Record<string, FundingDynamicLimit>>;

export interface FundingCalculatedRollingLimits {
  remaining?: FundingRollingLimits;
  remainingInUSD?: FundingRollingLimits;
  details: {
    maxRollingFromMethod?: FundingRollingLimits;
    remainingFromMethod?: FundingRollingLimits;
    remainingFromLimit?: FundingRollingLimits;
    remainingFromDynamic?: FundingRollingLimits;
  };
}

/**
 * The templates expand to names such as `remainingFromMethodRollingDaily`. Only the method's set
 * has `Other` and lacks `Lifetime`; the dynamic `Other` is therefore listed by itself.
 */
export type MaxAmountCapReasonKey =
  | 'availableBalance'
  | 'maxAmountFromLimit'
  | 'maxAmountFromMethod'
  | 'maxPerTransactionFromMethod'
  | 'maxAmountFromCustomConfig'
  | `remainingFromMethodRolling${'Daily' | 'Weekly' | 'Monthly' | 'Other'}`
  | `remainingFrom${'Limit' | 'Dynamic'}Rolling${'Daily' | 'Weekly' | 'Monthly' | 'Lifetime'}`
  | 'maxPerTransactionFromDynamic'
  | 'remainingFromDynamicRollingOther';

export interface MaxAmountCapReason {
  key: MaxAmountCapReasonKey;
  value: number;
}

export type FundingAmountPresets = Partial<Record<`preset${25 | 50 | 75 | 100}`, number>>;

/** The bounds of the amount that the customer enters. */
export interface FundingMaxMinLimits {
  minAmount?: number;
  maxAmount?: number;
  maxAmountCapReason?: MaxAmountCapReason;
  maxAmountWithoutLimits?: number;
  /**
   * Holds candidate caps by reason, whereas `maxAmountCapReason` holds a single one with its
   * value.
   */
  maxAmountDetails?: Partial<Record<MaxAmountCapReasonKey, number>>;
  maxAmountPresets?: FundingAmountPresets;
}

export interface FundingCalculatedLimits extends FundingMaxMinLimits {
  rolling?: FundingCalculatedRollingLimits;
  dynamic?: FundingDynamicLimits;
}

export interface WithdrawalSpecificInfo {
  availableToWithdraw?: number;
  availableNow?: number;
  diffReason?: MaxAmountCapReason;
  portfolioStatus?: undefined;
}

export interface PortfolioWideHolds {
  details?: { amount?: number | string; amountInUSD: number | string; expires: string }[];
}
