/** A selection came out empty, which is told from an answer that never came. */
export class NothingFoundError extends Error {}

/** An asset without information is reported as a mere text. */
export const isNothingFound = (error: unknown): boolean =>
  error instanceof NothingFoundError || typeof error === 'string';

/** The entries that pass, at least one; the query reports the message otherwise. */
export function selectOrThrow<Entry>(
  list: readonly Entry[],
  passes: (entry: Entry) => boolean,
  message: string,
): [Entry, ...Entry[]] {
  const [first, ...others] = list.filter(passes);
  if (first === undefined) throw new NothingFoundError(message);
  return [first, ...others];
}

/**
 * The query library goes on giving what was selected last when a selection fails. After a
 * customer has taken everything back, that would still show what they had.
 */
export const withoutFormerSelection = <Query extends { data: unknown; error: unknown }>(
  query: Query,
): Query => (isNothingFound(query.error) ? { ...query, data: undefined } : query);
