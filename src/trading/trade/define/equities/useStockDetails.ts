import { useEquityDetails } from '@frontend/equities-core';

/** `null` for a symbol that the backend doesn't know. */
export const useStockDetails = (symbol: string | undefined) =>
  useEquityDetails({
    isAuthenticated: true,
    symbols: symbol ? [symbol] : [],
    select: (details) => details[symbol ?? ''] ?? null,
  });
