/*
 * Picks the balance row of one asset from the balances of the account. The request doesn't name
 * the asset, so the row is found in `select`; if there is none, the caller gets an error and no
 * data.
 */
import { queryRequestParam } from '@frontend/app-core';
import {
  type AccountBalanceRow,
  type getAccountBalanceV2,
  selectResult,
  useGetAccountBalanceV2,
} from '@frontend/zweb-internal-handlers';
import { useCallback } from 'react';
import { useIsAuthenticated } from '../../EarnSDKProvider';
import { requestOptions } from '../../requestOptions';
import type { AnswerOf, CallerOptions } from '../types';
import { selectOrThrow, withoutFormerSelection } from './selectOrThrow';

type Answer = AnswerOf<typeof getAccountBalanceV2>;

export function useGetSingleAssetBalances<Selected = AccountBalanceRow>({
  asset,
  options: { enabled = true, ...options } = {},
}: {
  asset: string;
  options?: CallerOptions<Answer, Selected>;
}) {
  const isAuthenticated = useIsAuthenticated();
  const select = useCallback(
    (answer: Answer) =>
      selectOrThrow(
        selectResult(answer).account.data,
        (row) => row.asset === asset,
        'Asset balance not found',
      )[0] as Selected,
    [asset],
  );
  // A `select` among the caller's options replaces the one above and receives the raw answer.
  // `enabled` can't get round the sign-in check in the same way.
  return withoutFormerSelection(
    useGetAccountBalanceV2<Selected>({
      params: { query: queryRequestParam, options: requestOptions },
      options: { select, refetchOnMount: true, ...options, enabled: isAuthenticated && enabled },
    }),
  );
}
