/*
 * Turns raw limits into what a limits screen lists. Limits by period, whether of all deposits, one
 * rail or one method, are chosen first and then pass through toEntries, which rounds and labels
 * them; card limits go straight to rows. Where a currency has no limits stated in it, those in US
 * dollars take their place. The caller supplies translation and number format through Wording, so
 * nothing here depends on React.
 */
import type { QardLimits } from '@frontend/zweb-internal-handlers';
import Decimal from 'decimal.js';
import { ASSETS } from '../../../core/constants';
import type { FundingMethodModel } from '../../../core/types';
import { getBig, parseNumber } from '../../../core/utils';
import type { OneFundingConfig } from '../../context';
import {
  convertPeriodToHours,
  getLimitLabel,
  LimitPeriodHours,
  type TranslateLimitLabel,
} from './limitPeriods';
import {
  calculateTotalCashDepositLimits,
  getCurrencyAndLimits,
  type LimitsByPeriod,
  type MethodWithLimits,
} from './limitsByPeriod';
import {
  findEasyBankTransferMethod,
  findFpsMethod,
  findManualDepositMethod,
  findSepaMethod,
  isFpsMethod,
  isSepaMethod,
  type MethodsByName,
} from './rails';

export interface LimitEntry {
  periodHours: LimitPeriodHours;
  limitLabel: string;
  /** What is left of `valueBase`, the period's maximum. */
  value: number;
  valueBase: number;
  assetName: string;
  isLoading: boolean;
}

export interface LimitMethodRow {
  methodKey: string;
  methodName: string;
  limits: LimitEntry[];
}

export interface Wording {
  t: TranslateLimitLabel;
  format: (amount: number, asset: string) => string;
}

/** Down, so that no limit promises more than it allows. */
export const toWholeNumber = (amount: number) => Math.max(0, Math.floor(amount));

function toEntry(
  { t, format }: Wording,
  periodHours: LimitPeriodHours,
  [left, maximum]: [number, number],
  assetName: string,
  isLoading = false,
): LimitEntry {
  // The label is made from the rounded maximum, so the text and valueBase show the same figure.
  const valueBase = toWholeNumber(maximum);
  const limitLabel = getLimitLabel(periodHours, format(valueBase, assetName), t);
  return { periodHours, limitLabel, value: toWholeNumber(left), valueBase, assetName, isLoading };
}

export const toEntries = (wording: Wording, { currencyAsset, limits = {} }: LimitsByPeriod) =>
  Object.entries(limits).flatMap(([period, { maximum, remaining, used }]) => {
    const most = getBig(maximum);
    // A period without a maximum has nothing to show and is dropped, which is how a method without
    // limits ends up with an empty list.
    if (!most) return [];
    // A stated remainder wins. Otherwise it is worked out: a maximum of 128.2 with 0.2 used leaves
    // 128. The subtraction is done in decimals, since floats could land just below a whole number
    // and be floored to one less.
    const left = parseNumber(remaining) ?? most.minus(used ?? 0).toNumber();
    return toEntry(wording, convertPeriodToHours(period), [left, most.toNumber()], currencyAsset);
  });

export function getCardLimitRows(
  wording: Wording,
  { data: card, isLoading }: { data: QardLimits | undefined; isLoading: boolean },
  bixoConfig: OneFundingConfig['bixoConfig'],
): LimitMethodRow[] | undefined {
  if (!card || !bixoConfig) return undefined;
  const asset = card.currency ?? card.card_currency ?? ASSETS.USD;
  // Each of the two limits is optional, and a missing one leaves out its row. A limit of 0 is
  // kept, hence the comparison with undefined below.
  const single = parseNumber(card.single_spending_limit);
  const daily = parseNumber(card.daily_spending_limit);
  const spent = getBig(card.daily_spending_spent) ?? 0;
  const rows: LimitMethodRow[] = [];
  if (single !== undefined) {
    rows.push({
      methodKey: 'singleCardTransaction',
      methodName: bixoConfig.methodNames.singleCardTransaction,
      limits: [toEntry(wording, LimitPeriodHours.Transaction, [single, single], asset, isLoading)],
    });
  }
  if (daily !== undefined) {
    // With a limit of 500 and 120.7 spent, 379.3 is left and shown as 379. Overspending gives a
    // negative number, which toEntry raises to 0.
    const left = new Decimal(daily).minus(spent).toNumber();
    rows.push({
      methodKey: 'cardTransactions',
      methodName: bixoConfig.methodNames.cardTransactionsDaily,
      limits: [toEntry(wording, LimitPeriodHours.Daily, [left, daily], asset, isLoading)],
    });
  }
  // No rows gives undefined, the same as no card, so callers have one case for nothing to show.
  return rows.length > 0 ? rows : undefined;
}

/**
 * The order here is the order in which the rails are listed, after the cash deposits.
 */
const RAILS = [
  ['easyBankTransfer', findEasyBankTransferMethod],
  ['sepa', findSepaMethod],
  ['fps', findFpsMethod],
  ['wireDeposit', findManualDepositMethod],
] as const;

export type RailKey = (typeof RAILS)[number][0] | 'cashDeposit';

/** Limits that are not stated in the currency itself still hold, in US dollars. */
const orInDollars = (found: LimitsByPeriod, methods: MethodWithLimits[]) =>
  found.limits ? found : calculateTotalCashDepositLimits(methods, ASSETS.USD);

/** All cash deposits together, then each rail whose limits are other than those. */
export function getDepositLimits(
  methods: MethodsByName<MethodWithLimits>,
  currency: string,
): [RailKey, LimitsByPeriod][] {
  const all = [...methods.values()];
  const total = orInDollars(calculateTotalCashDepositLimits(all, currency), all);
  // Makes limits comparable as text, such as '86400 1000 EUR'. Maximums are rounded first, so
  // '1000' and '1000.00' are equal. What has been used is left out: rails that differ only in that
  // count as the same.
  const figuresOf = ({ currencyAsset, limits = {} }: LimitsByPeriod) =>
    Object.entries(limits)
      .map(
        ([period, { maximum }]) => `${period} ${toWholeNumber(Number(maximum))} ${currencyAsset}`,
      )
      .join();
  const ofRails = RAILS.flatMap(([railKey, find]): [RailKey, LimitsByPeriod][] => {
    const method = find(methods, currency);
    if (!method) return [];
    // For a wire this is always in dollars, whatever the currency, so comparing it alone could
    // list the same limit twice.
    const own = orInDollars(getCurrencyAndLimits(railKey, currency, method), [method]);
    // One limit may be told in the currency and in dollars.
    const inCurrency = calculateTotalCashDepositLimits([method], currency);
    // If the total is 1000 EUR a day and a wire has 1100 USD beside the same 1000 EUR, the second
    // comparison matches and the wire is not listed.
    const isShared = [own, inCurrency].some((each) => figuresOf(each) === figuresOf(total));
    return isShared ? [] : [[railKey, own]];
  });
  return [['cashDeposit', total], ...ofRails];
}

export function getLimitsOfMethod(name: string, method: MethodWithLimits, currency: string) {
  // False for any method that is neither SEPA nor FPS; such a method is treated as a total over
  // itself alone.
  const railKey = (isSepaMethod(name) && 'sepa') || (isFpsMethod(name) && 'fps');
  const found = railKey
    ? getCurrencyAndLimits(railKey, currency, method)
    : calculateTotalCashDepositLimits([method], currency);
  return orInDollars(found, [method]);
}

const SECONDS_IN_HOUR = 3600;

/** What the method itself allows, at a time and by period, beside the account's limits. */
export function getOwnLimitsOfMethod(
  { limits }: Pick<FundingMethodModel, 'limits'>,
  currencyAsset: string,
): LimitsByPeriod {
  // A numeric enum also has its numbers as keys, so the filter keeps 24 and drops 48, which would
  // otherwise be labelled as daily. Hours become seconds because LimitsByPeriod is keyed by those:
  // 24 turns into 86400.
  const rolling = (limits?.rolling ?? [])
    .filter(({ period_hours }) => period_hours in LimitPeriodHours)
    .map(({ period_hours, max, used }) => [period_hours * SECONDS_IN_HOUR, { maximum: max, used }]);
  // The key 0 stands for a single transaction. With no maximum the entry is still made, and
  // toEntries drops it.
  const atATime = [LimitPeriodHours.Transaction, { maximum: limits?.maximum }];
  return { currencyAsset, limits: Object.fromEntries([atATime, ...rolling]) };
}
