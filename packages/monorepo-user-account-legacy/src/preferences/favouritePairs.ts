export interface PairEntry {
  instrument: string;
}

/** Lists by category; the backend may know more categories than these. */
export type FavouritePairs = Partial<Record<'spot' | 'futures' | 'otc', PairEntry[]>> &
  Record<string, PairEntry[] | undefined>;

const toEntries = (instruments: readonly string[]): PairEntry[] =>
  instruments.map((instrument) => ({ instrument }));

/** The first entry of each instrument stays in its place. */
export function uniqPairs(pairs: readonly PairEntry[]): PairEntry[] {
  const seen = new Set<string>();
  return pairs.filter(({ instrument }) => !seen.has(instrument) && seen.add(instrument));
}

export function syncPairs(
  spot: readonly string[],
  futures: readonly string[],
  otc: readonly string[],
  existing?: FavouritePairs | null,
): FavouritePairs {
  const added = { spot: toEntries(spot), futures: toEntries(futures), otc: toEntries(otc) };
  if (!existing) return added;
  const merge = (category: keyof typeof added) =>
    uniqPairs([...(existing[category] ?? []), ...added[category]]);
  return { ...existing, spot: merge('spot'), futures: merge('futures'), otc: merge('otc') };
}

/** "ADD" adds the instrument to each category, anything else takes it out. */
export function updatePairs(
  instrument: string,
  categories: readonly string[],
  action: string,
  existing?: FavouritePairs | null,
): FavouritePairs | null | undefined {
  const isAdding = action === 'ADD';
  if (!existing && !isAdding) return existing;
  const updated: FavouritePairs = { ...existing };
  for (const category of categories) {
    const pairs = updated[category];
    if (isAdding) updated[category] = uniqPairs([...(pairs ?? []), { instrument }]);
    else if (pairs) updated[category] = pairs.filter((pair) => pair.instrument !== instrument);
  }
  return updated;
}
