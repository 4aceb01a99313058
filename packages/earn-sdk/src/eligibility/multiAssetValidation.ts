/** In the display currency. */
export interface MultiAssetEntry {
  asset: string;
  selectedAmountQuote: number;
  minAmountQuote: number;
  maxAmountQuote: number;
}

export type MultiAssetError = 'MINIMUM_ALLOCATION_NOT_MET' | 'MAXIMUM_ALLOCATION_EXCEEDED';

/**
 * Both bounds are allowed values, and 0 means not selected: with 10 to 100, the amounts 0, 10 and
 * 100 pass, 5 is too little and 101 too much.
 */
function findError({
  selectedAmountQuote: selected,
  minAmountQuote,
  maxAmountQuote,
}: MultiAssetEntry): MultiAssetError | undefined {
  if (selected > maxAmountQuote) return 'MAXIMUM_ALLOCATION_EXCEEDED';
  return selected > 0 && selected < minAmountQuote ? 'MINIMUM_ALLOCATION_NOT_MET' : undefined;
}

/** By asset; one without an error is missing. */
export function getMultiAssetStakingValidation(
  entries: readonly MultiAssetEntry[],
): Partial<Record<string, MultiAssetError>> {
  const errors: Partial<Record<string, MultiAssetError>> = {};
  for (const entry of entries) {
    const error = findError(entry);
    // If an asset occurs twice, a later error replaces the earlier one, but a later valid entry
    // doesn't clear it.
    if (error) errors[entry.asset] = error;
  }
  return errors;
}
