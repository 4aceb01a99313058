/*
 * Asks for the customer's estimated rewards in the display currency and offers a selector that
 * boils the answer down to two totals. The hook hands back the raw query unless the caller passes
 * a `select`, such as the one `selectEstimatedRewards` builds.
 */
import {
  type EstimatedRewards,
  type estimateRewards,
  selectResult,
  useEstimateRewards as useEstimateQuery,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { useAccountId, useDisplayCurrency, useIsAuthenticated } from '../EarnSDKProvider';
import { ONE_MINUTE_MS } from '../model/constants';
import type { EarnLockType } from '../model/records';
import { requestOptions } from '../requestOptions';
import type { AnswerOf, CallerOptions } from './types';

type Answer = AnswerOf<typeof estimateRewards>;

interface Args {
  query?: { converted_asset?: string; account_id?: string; preferred_asset_name?: string };
}

export function useEstimateRewards<Selected = EstimatedRewards>(
  { query }: Args = {},
  { enabled = true, ...options }: CallerOptions<Answer, Selected> = {},
) {
  const isAuthenticated = useIsAuthenticated();
  const accountId = useAccountId();
  const displayCurrency = useDisplayCurrency();
  // `query` is spread last, so a caller may ask for another currency. The account id merely gates
  // the request; it is sent if the caller puts it in `query`.
  return useEstimateQuery<Selected>({
    params: { query: { converted_asset: displayCurrency, ...query }, options: requestOptions },
    options: {
      staleTime: ONE_MINUTE_MS,
      ...options,
      enabled: isAuthenticated && accountId !== null && Boolean(displayCurrency) && enabled,
    },
  });
}

/**
 * The leading 0 gives an empty list the sum "0", as `Decimal.sum` needs an argument; `toFixed()`
 * avoids exponents.
 */
const sumOf = (rewards: { total_converted: string }[]) =>
  Decimal.sum(0, ...rewards.map(({ total_converted }) => total_converted)).toFixed();

export const selectEstimatedRewards =
  ({ lockTypes }: { lockTypes: readonly EarnLockType[] }) =>
  (answer: Answer) => {
    const { potential_yearly_rewards, current_yearly_rewards } = selectResult(answer);
    // A lock type without current rewards adds nothing.
    const current = lockTypes.flatMap((lockType) => current_yearly_rewards[lockType] ?? []);
    return {
      estimatedAnnualEarnings: sumOf(Object.values(potential_yearly_rewards)),
      currentYearlyRewards: sumOf(current),
    };
  };
