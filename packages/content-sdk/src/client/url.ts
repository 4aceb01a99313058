export type QueryPair = readonly [name: string, value: string];

/** The pair, or none when the value is absent, empty or off. */
export const optionalPair = (name: string, value: string | false | undefined): QueryPair[] =>
  value ? [[name, value]] : [];

export const draftsPair = (drafts: boolean | undefined) => optionalPair('drafts', drafts && 'true');

/** The content service reads a plus sign as itself, so blanks travel as %20. */
export function buildContentUrl(address: string, pairs: readonly QueryPair[]): string {
  const query = pairs
    .map((pair) => pair.map((part) => encodeURIComponent(part)).join('='))
    .join('&');
  return query ? `${address}?${query}` : address;
}
