/*
 * Loads an account's open positions and unwraps them from the response, in the order in which the
 * answer lists them. Also reads the base asset from a pair's name; a name without a slash comes
 * back whole.
 */
import {
  type PropPosition,
  type PropPositionsOverview,
  useGetPropPositionsOverview as useOverview,
} from '@frontend/zweb-internal-handlers';
import type { ZwebResponse } from '@frontend/zweb-request';
import { defaultRetry } from '../defaultRetry';

/** "ETH" of "ETH/USD". */
export const parseBaseAsset = (pair: string): string => pair.split('/')[0] ?? pair;

export const defaultSelect = ({ data }: ZwebResponse<PropPositionsOverview>): PropPosition[] =>
  data.positions;

/** The open positions of an account, oldest first. */
export const useGetPropPositionsOverview = ({
  accountId,
  enabled = true,
}: {
  accountId: string;
  /**
   * Handed on to the query, where false keeps it from loading by itself.
   */
  enabled?: boolean;
}) =>
  useOverview({
    params: { query: { account_id: accountId } },
    options: { select: defaultSelect, retry: defaultRetry, enabled },
  });
