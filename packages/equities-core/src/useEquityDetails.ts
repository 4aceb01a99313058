import { queryRequestParam } from '@frontend/app-core';
import { useIsVisible } from '@frontend/hooks';
import {
  type EquityDetails,
  selectResult,
  useGetEquityDetails,
} from '@frontend/zweb-internal-handlers';

/** A halt can begin or end at any moment. */
const REFRESH_MS = 15_000;

type DetailsBySymbol = Record<string, EquityDetails>;

/** Visitors get the delayed prices. Nothing is asked without a symbol. */
export function useEquityDetails<Selected = DetailsBySymbol>({
  isAuthenticated,
  symbols,
  type = 'full',
  select,
}: {
  isAuthenticated: boolean;
  symbols: readonly string[];
  type?: 'full';
  select?: (details: DetailsBySymbol) => Selected;
}) {
  const isVisible = useIsVisible();
  return useGetEquityDetails({
    params: {
      query: { ...queryRequestParam, symbols, type, delayed: !isAuthenticated },
      options: { headers: { 'x-initiated-through': '@frontend/equities-core' } },
    },
    options: {
      enabled: symbols.length > 0,
      refetchInterval: isVisible && REFRESH_MS,
      // Without a `select`, `Selected` is the details themselves.
      select: (answer) =>
        select ? select(selectResult(answer)) : (selectResult(answer) as Selected),
    },
  });
}
