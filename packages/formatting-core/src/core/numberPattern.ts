import { boundedCache } from './boundedCache';

export interface NumberPart {
  type:
    | 'integer'
    | 'group'
    | 'decimal'
    | 'fraction'
    | 'compact'
    | 'currency'
    | 'percentSign'
    | 'plusSign'
    | 'minusSign'
    | 'literal';
  value: string;
}

export interface NumberSeparators {
  decimalSeparator: string;
  groupSeparator: string;
}

interface Grouping extends NumberSeparators {
  /** Digits of the group next to the point, and of each group before it. */
  lastGroup: number;
  otherGroups: number;
  /** Shorter numbers are not grouped at all. */
  fromLength: number;
}

/** What stands around the digits of a number. */
export interface Affixes {
  before: NumberPart[];
  after: NumberPart[];
}

export interface SignedAffixes {
  none: Affixes;
  minus: Affixes;
  plus: Affixes;
}

/**
 * The platform knows how every locale writes numbers, but not every engine tells it in parts, and
 * none but the newest formats decimal text without rounding it to a binary number. So each locale
 * is asked once how it writes a few samples, and the digits are laid out here.
 */
const sample = (locale: string, value: number, options: Intl.NumberFormatOptions) =>
  new Intl.NumberFormat(`${locale.split('-u-')[0]}-u-nu-latn`, {
    minimumFractionDigits: 0,
    maximumFractionDigits: 0,
    ...options,
  }).format(value);

const EURO = { style: 'currency', currency: 'EUR' } as const;
const ENGLISH: Grouping = {
  decimalSeparator: '.',
  groupSeparator: ',',
  lastGroup: 3,
  otherGroups: 3,
  fromLength: 4,
};

const GROUPED = /\d+(\D+)(\d+)\1(\d+)(\D+)\d/;

const groupings = boundedCache<Grouping>(20);

/** Some locales write money and plain numbers differently; here money decides for both. */
export const getGrouping = (locale: string): Grouping =>
  groupings(locale, () => {
    const grouped = GROUPED.exec(sample(locale, 1234567.8, { ...EURO, maximumFractionDigits: 1 }));
    const [, groupSeparator, other, last, decimalSeparator] = grouped ?? [];
    if (!groupSeparator || !other || !last || !decimalSeparator) return ENGLISH;
    return {
      decimalSeparator,
      groupSeparator,
      lastGroup: last.length,
      otherGroups: other.length,
      fromLength: sample(locale, 1234, EURO).includes('1234') ? 5 : 4,
    };
  });

export function groupDigits(digits: string, grouping: Grouping): string {
  const { groupSeparator, lastGroup, otherGroups, fromLength } = grouping;
  if (digits.length < fromLength) return digits;
  let end = digits.length - lastGroup;
  let text = digits.slice(end);
  while (end > 0) {
    text = digits.slice(Math.max(end - otherGroups, 0), end) + groupSeparator + text;
    end -= otherGroups;
  }
  return text;
}

const AFFIX_PARTS = /[-−]|%|[\s\u200e\u200f]+|[^\s\u200e\u200f%−-]+(?:\s+[^\s\u200e\u200f%−-]+)*/g;

const partTypeOf = (value: string): NumberPart['type'] => {
  if (value === '-' || value === '−') return 'minusSign';
  if (value === '%') return 'percentSign';
  return value.trim() === '' ? 'literal' : 'currency';
};

const toParts = (text = ''): NumberPart[] =>
  (text.match(AFFIX_PARTS) ?? []).map((value) => ({ type: partTypeOf(value), value }));

const withPlus = (parts: NumberPart[]): NumberPart[] =>
  parts.map((part) => (part.type === 'minusSign' ? { type: 'plusSign', value: '+' } : part));

const affixes = boundedCache<SignedAffixes>(200);

const getAffixes = (locale: string, options: Intl.NumberFormatOptions): SignedAffixes =>
  affixes([locale, options.style, options.currency].join(), () => {
    const around = (value: number): Affixes => {
      const [before, after] = sample(locale, value, options).split(/\d+/);
      return { before: toParts(before), after: toParts(after) };
    };
    const minus = around(options.style === 'percent' ? -0.01 : -1);
    return {
      none: around(options.style === 'percent' ? 0.01 : 1),
      minus,
      plus: { before: withPlus(minus.before), after: withPlus(minus.after) },
    };
  });

export const getNumberAffixes = (locale: string) => getAffixes(locale, {});
export const getPercentAffixes = (locale: string) => getAffixes(locale, { style: 'percent' });
export const getCurrencyAffixes = (locale: string, currency: string) =>
  getAffixes(locale, { style: 'currency', currency });

const appendCode = ({ before, after }: Affixes, code: string): Affixes => ({
  before,
  after: [...after, { type: 'literal', value: '\u00a0' }, { type: 'currency', value: code }],
});

/** Assets without a currency sign show their code after the amount, in every locale. */
export function getCodeAffixes(locale: string, code: string): SignedAffixes {
  const { none, minus, plus } = getNumberAffixes(locale);
  return {
    none: appendCode(none, code),
    minus: appendCode(minus, code),
    plus: appendCode(plus, code),
  };
}
