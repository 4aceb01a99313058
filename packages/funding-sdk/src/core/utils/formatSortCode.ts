/** Six digits become three pairs; anything else stays as it was written. */
export function formatSortCode(text: string): string {
  const pairs = /^(\d\d)(\d\d)(\d\d)$/.exec(text.replace(/\s/g, ''));
  return pairs ? pairs.slice(1).join('-') : text;
}
