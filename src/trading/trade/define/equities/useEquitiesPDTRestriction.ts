/*
 * Reduces the customer's equity account to whether the pattern-day-trader rule holds them back,
 * with the day trades used and left. The request is enabled only while the caller, the right to
 * trade stocks and the flag all allow it.
 */
import { queryRequestParam } from '@frontend/app-core';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import {
  type EquityAccount,
  selectResult,
  useGetEquityAccountInfo,
} from '@frontend/zweb-internal-handlers';
import { useIsEquitiesEnabled } from '../../../../markets/markets';

export function toPDTRestriction(account: EquityAccount, isFlagOn: boolean) {
  const { trades_left, daytrade_count, flagged, protection_active } =
    account.pattern_day_trading ?? {};
  // The strict 0 keeps a missing trades_left from counting as used up. Without protection_active,
  // even a flagged account is not restricted.
  return {
    isPDTRestricted: Boolean(isFlagOn && protection_active && (trades_left === 0 || flagged)),
    tradesLeft: trades_left,
    tradesUsed: daytrade_count,
  };
}

/** The pattern-day-trader rule. Without data, the customer counts as not restricted. */
export function useEquitiesPDTRestriction({ enabled = true } = {}) {
  const isFlagOn = useBooleanFlag('enablePDTRestrictions');
  const { canTrade } = useIsEquitiesEnabled();
  return useGetEquityAccountInfo({
    params: { query: queryRequestParam },
    options: {
      enabled: enabled && canTrade && isFlagOn,
      select: (answer) => toPDTRestriction(selectResult(answer), isFlagOn),
    },
  });
}
