/**
 * Shortens a stock's name by joining one or two words from its front to as many whole words from
 * its back as fit.
 */
const LIMIT = 40;
const LONGEST_HEAD = 20;
const GAP = ' … ';

/** Keeps both ends of a long name: the company stands first, and the share class last. */
export function getTruncatedEquityName({
  shortName,
  fullName,
}: {
  shortName?: string;
  fullName: string;
}): string {
  if (shortName && !shortName.includes(' ')) return shortName;
  if (fullName.length <= LIMIT) return fullName;
  const words = fullName.split(' ');
  if (words.length < 3) return `${fullName.slice(0, LIMIT - 1)}…`;

  const headCount = words.slice(0, 2).join(' ').length <= LONGEST_HEAD ? 2 : 1;
  const head = words.slice(0, headCount).join(' ');
  // A head of 13 characters leaves 40 − 13 − 3 = 24 for the tail, the spaces between its words
  // included.
  const budget = LIMIT - head.length - GAP.length;
  let tail = '';
  for (const word of words.slice(headCount).filter(Boolean).reverse()) {
    const longer = tail ? `${word} ${tail}` : word;
    if (longer.length > budget) break;
    tail = longer;
  }
  return head + GAP + tail;
}
