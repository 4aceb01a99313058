const PLACES = 4;
/** What the first group keeps when both are long. */
const FIRST_PLACES = 2;

/** Fills four places from two lists, so that neither crowds out the other. */
export function mixGroups<Entry>(first: readonly Entry[], second: readonly Entry[]): Entry[] {
  const fromFirst = Math.min(first.length, Math.max(FIRST_PLACES, PLACES - second.length));
  return [...first.slice(0, fromFirst), ...second.slice(0, PLACES - fromFirst)];
}
