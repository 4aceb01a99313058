/*
 * Picks a method's limits by type and combines those of several methods into one table. A method
 * can state limits as 'amount', in the currency itself, or as 'equiv_amount', in US dollars, and
 * the asset in each result tells which was read. A result without limits means that none were
 * found, which lets callers try dollars instead.
 */
import { isNonNullable } from '@frontend/guards';
import type { FundingDynamicLimit } from '@frontend/zweb-internal-handlers';
import Decimal from 'decimal.js';
import { ASSETS } from '../../../core/constants';
import { getBig } from '../../../core/utils';

export interface MethodWithLimits {
  funding_limits?: FundingDynamicLimit[];
}

export interface LimitsByPeriod {
  currencyAsset: string;
  /** By the period's length in seconds. */
  limits?: FundingDynamicLimit['limits'];
}

/** The rails whose limits are set in the currency itself, and not in US dollars. */
const CURRENCIES: Record<string, { limitRailKeys: string[] }> = {
  [ASSETS.EUR]: { limitRailKeys: ['sepa', 'easyBankTransfer'] },
  [ASSETS.GBP]: { limitRailKeys: ['fps', 'easyBankTransfer'] },
};

export const extractLimitsByType = (
  fundingLimits: MethodWithLimits['funding_limits'],
  limitType: 'amount' | 'equiv_amount',
) => fundingLimits?.find(({ limit_type }) => limit_type === limitType)?.limits;

export function getCurrencyAndLimits(
  railKey: string,
  currencyAsset: string,
  { funding_limits }: MethodWithLimits,
): LimitsByPeriod {
  if (!funding_limits) return { currencyAsset: ASSETS.USD };
  // SEPA in EUR reads 'amount'; SEPA in GBP is not in that currency's list and reads the dollar
  // limits, as does any currency without an entry.
  return railKey !== 'wireDeposit' && CURRENCIES[currencyAsset]?.limitRailKeys.includes(railKey)
    ? { currencyAsset, limits: extractLimitsByType(funding_limits, 'amount') }
    : { currencyAsset: ASSETS.USD, limits: extractLimitsByType(funding_limits, 'equiv_amount') };
}

const ZERO = new Decimal(0);

/** For each period that all methods have, the limit of the one that allows most. */
export function calculateTotalCashDepositLimits(
  methods: readonly MethodWithLimits[],
  currencyAsset: string,
): LimitsByPeriod {
  const limitType = currencyAsset === ASSETS.USD ? 'equiv_amount' : 'amount';
  const tables = methods
    .map(({ funding_limits }) => extractLimitsByType(funding_limits, limitType))
    .filter(isNonNullable);
  // A shared period must be in the first table, so its keys are enough to start from. A method
  // without limits of this type was filtered out above and doesn't empty the result.
  const periods = Object.keys(tables[0] ?? {}).filter((period) =>
    tables.every((table) => period in table),
  );
  if (periods.length === 0) return { currencyAsset };

  const entries = periods.map((period) => {
    let [maximum, used] = [ZERO, ZERO];
    for (const table of tables) {
      const own = getBig(table[period]?.maximum) ?? ZERO;
      // Both figures move together, so what was used belongs to the method whose maximum is shown.
      // From 1000 with 1200 used and 1500 with 100 used come 1500, 100 and a remainder of 1400. On
      // a tie the earlier method stays.
      if (own.gt(maximum)) [maximum, used] = [own, getBig(table[period]?.used) ?? ZERO];
    }
    // More can be used than the maximum allows; the remainder then stops at 0.
    const remaining = Decimal.max(0, maximum.minus(used));
    return [
      period,
      { maximum: maximum.toFixed(2), used: used.toFixed(2), remaining: remaining.toFixed(2) },
    ];
  });
  return { currencyAsset, limits: Object.fromEntries(entries) };
}
