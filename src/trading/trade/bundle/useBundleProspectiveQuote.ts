import { flows } from '@frontend/cts-core';
import { parseDecimal } from '@frontend/formatting-core';
import { type BundleProspectiveQuoteParams, toBundleOrder } from './bundleOrder';

/** What an order would bring. Nothing is asked before it could be one. */
export function useBundleProspectiveQuote(
  params: BundleProspectiveQuoteParams,
  { enabled = true } = {},
) {
  const isComplete =
    params.symbol !== '' &&
    Boolean(params.inputAsset?.asset) &&
    parseDecimal(params.amount)?.gt(0) === true;
  return flows.bundle.getProspectiveBundleQuote.useGetProspectiveBundleQuote({
    params: toBundleOrder(params),
    options: { enabled: enabled && isComplete },
  });
}
