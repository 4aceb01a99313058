/*
 * Shares the filters of a transactions list through a React context, where the provider lays the
 * customer's changes over the initial filters and the hook hands out the result.
 */
import { useRequiredContext } from '@frontend/hooks';
import { createContext, type ReactNode, useMemo, useState } from 'react';
import type { TransactionsV2Filters } from './filters';

interface FiltersValue {
  filters: TransactionsV2Filters;
  initialFilters: TransactionsV2Filters;
  /** Changes the fields that it is given. */
  applyFilters(changes: Partial<TransactionsV2Filters>): void;
  resetFilters(): void;
}

const FiltersContext = createContext<FiltersValue | undefined>(undefined);

export function useTransactionsV2Filters(): FiltersValue {
  return useRequiredContext(
    FiltersContext,
    'A transactions list needs a TransactionsV2FiltersProvider above it',
  );
}

/** Holds what the customer changed, so that the list follows its screen to another asset. */
export function TransactionsV2FiltersProvider({
  initialFilters,
  children,
}: {
  initialFilters: TransactionsV2Filters;
  children: ReactNode;
}) {
  // Only changed fields are kept. If just dateOption was changed, new initialFilters bring their
  // own assets while the chosen dateOption stays.
  const [chosen, setChosen] = useState<Partial<TransactionsV2Filters>>({});
  const value = useMemo<FiltersValue>(
    () => ({
      filters: { ...initialFilters, ...chosen },
      initialFilters,
      // The updater form merges into the latest state, so two calls in one event both take effect.
      applyFilters: (changes) => setChosen((before) => ({ ...before, ...changes })),
      resetFilters: () => setChosen({}),
    }),
    [initialFilters, chosen],
  );
  return <FiltersContext value={value}>{children}</FiltersContext>;
}
