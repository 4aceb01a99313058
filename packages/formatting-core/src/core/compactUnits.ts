/** A power of ten and how a number counted in it ends, the largest first. */
type CompactUnit = readonly [exponent: number, ending: string];

/**
 * Also serves every language without a table of its own in `UNITS`, so numbers there end in K, M,
 * B or T.
 */
const ENGLISH: readonly CompactUnit[] = [
  [12, 'T'],
  [9, 'B'],
  [6, 'M'],
  [3, 'K'],
];

/** Phones cannot abbreviate numbers by themselves. */
const UNITS: Record<string, readonly CompactUnit[]> = {
  en: ENGLISH,
  de: [
    [12, '\u00a0Bio.'],
    [9, '\u00a0Mrd.'],
    [6, '\u00a0Mio.'],
  ],
  es: [
    [12, '\u00a0B'],
    [6, '\u00a0M'],
    [3, '\u00a0mil'],
  ],
  fr: [
    [12, '\u00a0Bn'],
    [9, '\u00a0Md'],
    [6, '\u00a0M'],
    [3, '\u00a0k'],
  ],
  it: [
    [12, '\u00a0Bln'],
    [9, '\u00a0Mld'],
    [6, '\u00a0Mln'],
    [3, 'K'],
  ],
  ja: [
    [12, '兆'],
    [8, '億'],
    [4, '万'],
  ],
  nl: [
    [12, '\u00a0bln.'],
    [9, '\u00a0mld.'],
    [6, '\u00a0mln.'],
    [3, 'K'],
  ],
  pl: [
    [12, '\u00a0bln'],
    [9, '\u00a0mld'],
    [6, '\u00a0mln'],
    [3, '\u00a0tys.'],
  ],
  pt: [
    [12, '\u00a0tri'],
    [9, '\u00a0bi'],
    [6, '\u00a0mi'],
    [3, '\u00a0mil'],
  ],
  tr: [
    [12, '\u00a0Tn'],
    [9, '\u00a0Mr'],
    [6, '\u00a0Mn'],
    [3, '\u00a0B'],
  ],
};

/**
 * Just the part before the first hyphen counts: "de-AT" becomes "de" and gets the German table,
 * which has no unit below a million. A tag written "pt_BR" has no hyphen, matches no key and gets
 * the English units.
 */
export const getCompactUnits = (locale: string): readonly CompactUnit[] =>
  UNITS[locale.split('-')[0] ?? ''] ?? ENGLISH;
