import { queryRequestParam } from '@frontend/app-core';
import { useGetReferenceBundle } from '@frontend/zweb-internal-handlers';

/** What a bundle is made of, for this customer. */
export const useReferenceBundle = (symbol: string | undefined) =>
  useGetReferenceBundle({
    params: { path: { symbol: symbol ?? '' }, query: queryRequestParam },
    options: { enabled: Boolean(symbol) },
  });
