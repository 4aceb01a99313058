/*
 * Asks for a bundle's prospective quote and returns the query with its error parsed. The types
 * also describe the order that the bundle's other hooks take: the symbol in the path, the rest in
 * the payload.
 */
import type { BundleQuoteRequest } from '@frontend/zweb-internal-handlers';
import { withParsedError } from '../../data/getPtlQuoteLimits';
import { defaultRetry } from '../../makeRetry';
import * as operations from '../../operations';
import { tradeRequest } from '../../request';

export interface BundleOrder {
  path: { symbol: string };
  payload: BundleQuoteRequest;
}

export interface BundleQueryArgs {
  params: BundleOrder;
  options?: { enabled?: boolean };
}

export const useGetProspectiveBundleQuote = ({ params, options }: BundleQueryArgs) =>
  withParsedError(
    operations.useGetProspectiveBundleQuote({
      params: tradeRequest(params),
      options: { ...options, retry: defaultRetry },
    }),
  );
