/**
 * Remembers the variant that somebody has been shown, and tells whether that is news. Each cache
 * holds the last variant only, so going back to an earlier one is news again.
 */
export function startExperiment<Variant>(
  cache: Map<string, Variant>,
  name: string,
  variant: Variant,
): boolean {
  if (cache.has(name) && cache.get(name) === variant) return false;
  cache.set(name, variant);
  return true;
}
