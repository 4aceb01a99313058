/*
 * Keeps the symbols of favourite markets in storage and shares them with the components that use
 * the hook.
 */
import { defineStoredValue, useStoredValue } from '@frontend/storage';
import type { ExternalMarket } from '@frontend/zweb-internal-handlers';
import { useCallback, useMemo } from 'react';

type Market = Pick<ExternalMarket, 'symbol'>;

const favorites = defineStoredValue<string[]>('props.favoriteMarkets', {
  default: [],
  owner: 'customer',
  schema: {
    // Stored data of another shape becomes an empty list, and entries that aren't strings are
    // dropped.
    parse: (stored) =>
      Array.isArray(stored) ? stored.filter((symbol) => typeof symbol === 'string') : [],
  },
});

function toggleFavorite({ symbol }: Market): void {
  favorites.set((symbols) =>
    symbols.includes(symbol) ? symbols.filter((each) => each !== symbol) : [...symbols, symbol],
  );
}

export function usePropsFavorites() {
  const [symbols] = useStoredValue(favorites);
  const isFavorite = useCallback(({ symbol }: Market) => symbols.includes(symbol), [symbols]);
  // Both functions change identity only with the symbols, so memos that depend on them hold.
  return useMemo(() => ({ isFavorite, toggleFavorite }), [isFavorite]);
}
