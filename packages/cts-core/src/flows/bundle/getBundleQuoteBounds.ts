/*
 * Reads a bundle's quote limits for one operation and asset, and returns the query with its error
 * parsed. Of the order's payload only the operation and the amount's asset go into the request.
 * With `runsLater` the user's balance is sent as `ANY_BALANCE`; otherwise that field stays
 * undefined.
 */
import { selectResult } from '@frontend/zweb-internal-handlers';
import { ANY_BALANCE, selectPtlQuoteLimits, withParsedError } from '../../data/getPtlQuoteLimits';
import { defaultRetry } from '../../makeRetry';
import { useGetBundleQuoteLimits } from '../../operations';
import { tradeRequest } from '../../request';
import type { BundleQueryArgs } from './getProspectiveBundleQuote';

/** The bounds don't depend on the amount, so typing asks for nothing. */
export const useGetBundleQuoteBounds = ({
  params: { path, payload },
  runsLater = false,
  options,
}: BundleQueryArgs & { runsLater?: boolean }) =>
  withParsedError(
    useGetBundleQuoteLimits({
      params: tradeRequest({
        path,
        payload: {
          operation: payload.operation,
          asset: payload.amount.asset,
          user_balance: runsLater ? ANY_BALANCE : undefined,
        },
      }),
      options: {
        ...options,
        retry: defaultRetry,
        // The answer is unwrapped first, since `selectPtlQuoteLimits` works on the result inside
        // it.
        select: (answer) => selectPtlQuoteLimits(selectResult(answer)),
      },
    }),
  );
