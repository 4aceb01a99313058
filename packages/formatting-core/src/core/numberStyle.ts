/*
 * Writes decimals held as digit text in the manner of one locale, as a string or as typed parts. A
 * value is first turned into a layout, either compact, small or plainly rounded, and both outputs
 * are built from that same layout, so the joined parts read like the string. Rounding comes before
 * the sign is chosen and the digits are grouped. Separators, units and affixes are looked up once,
 * when the formatter is created, and calls change none of them.
 */
import { getCompactUnits } from './compactUnits';
import {
  type DecimalText,
  fitFraction,
  isZero,
  leadingZeros,
  type Rounding,
  roundDecimal,
  shiftPoint,
} from './decimalText';
import {
  type Affixes,
  getGrouping,
  groupDigits,
  type NumberPart,
  type SignedAffixes,
} from './numberPattern';

/**
 * Left out, a minus is still written but no plus. "always" and "exceptZero" differ only at zero.
 */
export type SignDisplay = 'always' | 'exceptZero' | 'never';

/**
 * How a value below the smallest shown step is written: as less than that step, with as many
 * places as its own digits need, or as zero. Otherwise it is rounded like any other.
 */
export type SmallNumber = 'lt' | 'significantDigits' | 'truncate';

export interface NumberStyle {
  locale: string;
  affixes: SignedAffixes;
  minimumPlaces: number;
  maximumPlaces: number;
  rounding?: Rounding;
  sign?: SignDisplay;
  smallNumber?: SmallNumber;
  /** Language of the abbreviations; without it numbers are written out. */
  compactIn?: string;
}

export interface DecimalFormatter {
  format(value: DecimalText): string;
  toParts(value: DecimalText): NumberPart[];
}

interface Layout {
  sign: keyof SignedAffixes;
  comparison: '' | '<' | '>';
  whole: string;
  fraction: string;
  ending: string;
}

const SIGNIFICANT_DIGITS = 4;
/**
 * Serves twice: a number with more whole digits than this is abbreviated, and the abbreviation
 * shows about this many digits.
 */
const COMPACT_DIGITS = 3;

/**
 * Expects the value as it will be shown. Zero is tested before the minus, so that -0.001 rounded
 * to 0.00 doesn't become "-0.00".
 */
const signOf = (value: DecimalText, display: SignDisplay | undefined): Layout['sign'] => {
  if (display === 'never') return 'none';
  if (isZero(value)) return display === 'always' ? 'plus' : 'none';
  if (value.negative) return 'minus';
  return display ? 'plus' : 'none';
};

/**
 * 2 places give 0.01. No places need their own case, since padding "1" to length 0 would still
 * leave a fraction and give 0.1.
 */
const smallestStep = (places: number): Pick<DecimalText, 'whole' | 'fraction'> =>
  places === 0 ? { whole: '1', fraction: '' } : { whole: '0', fraction: '1'.padStart(places, '0') };

const join = (parts: NumberPart[]) => parts.map(({ value }) => value).join('');

const toTexts = ({ before, after }: Affixes) => ({ before: join(before), after: join(after) });

export function createDecimalFormatter(style: NumberStyle): DecimalFormatter {
  const { affixes, minimumPlaces, maximumPlaces, rounding, sign, smallNumber, compactIn } = style;
  const grouping = getGrouping(style.locale);
  const compactUnits = compactIn === undefined ? undefined : getCompactUnits(compactIn);
  const texts = {
    none: toTexts(affixes.none),
    minus: toTexts(affixes.minus),
    plus: toTexts(affixes.plus),
  };

  const lay = (value: DecimalText, minimum = minimumPlaces, ending = ''): Layout => ({
    sign: signOf(value, sign),
    comparison: '',
    whole: groupDigits(value.whole, grouping),
    fraction: fitFraction(value.fraction, minimum),
    ending,
  });

  const layRounded = (value: DecimalText, places: number) =>
    lay(roundDecimal(value, places, rounding));

  /** A value between -1 and 1. */
  function laySmall(value: DecimalText): Layout {
    const zeros = leadingZeros(value);
    if (smallNumber === 'significantDigits') {
      // With 2 places, 0.1234 stays at 0.12, while 0.01234 has one leading zero and gets 1 + 4
      // places, so 0.01234.
      const hasEnoughPlaces = zeros === 0 && maximumPlaces > 1;
      const places = hasEnoughPlaces ? 0 : zeros + SIGNIFICANT_DIGITS;
      return layRounded(value, Math.max(places, maximumPlaces));
    }
    // The first digit that isn't zero falls within the shown places. With 2 places 0.012 is
    // rounded, but 0.006 goes on to "<0.01" and isn't rounded up to 0.01.
    if (zeros < maximumPlaces) return layRounded(value, maximumPlaces);
    if (smallNumber === 'truncate') return lay({ ...value, fraction: '' });
    const step = lay({ ...value, ...smallestStep(maximumPlaces) });
    // Below zero the mark turns round: -0.004 is more than -0.01, so it reads ">-0.01". Without a
    // shown minus it stays "<".
    return { ...step, comparison: step.sign === 'minus' ? '>' : '<' };
  }

  function layCompact(value: DecimalText): Layout {
    // The first unit that leaves a whole digit wins, so larger exponents have to come first.
    for (const [exponent, ending] of compactUnits ?? []) {
      const scaled = shiftPoint(value, -exponent);
      // A lone "0" counts as no digit. At exponent 6, 999,960 is 0.99996, gets 3 places and can
      // round up to 1 of this unit instead of 1,000 of a smaller one.
      const digits = scaled.whole === '0' ? 0 : scaled.whole.length;
      // At exponent 3, 12,345 becomes 12.345 and keeps 3 - 2 = 1 place: 12.3.
      const rounded = roundDecimal(scaled, Math.max(COMPACT_DIGITS - digits, 0), rounding);
      if (rounded.whole !== '0') return lay(rounded, 0, ending);
    }
    return lay(roundDecimal(value, 0, rounding), 0);
  }

  function layOut(value: DecimalText): Layout {
    // Looks at the digits before rounding: 999.999 isn't abbreviated, even if it then rounds to
    // 1,000.
    if (compactUnits && value.whole.length > COMPACT_DIGITS) return layCompact(value);
    // Zero itself is left out, or it would be written as less than the smallest step.
    return smallNumber && value.whole === '0' && !isZero(value)
      ? laySmall(value)
      : layRounded(value, maximumPlaces);
  }

  return {
    format(value) {
      const { sign, comparison, whole, fraction, ending } = layOut(value);
      const { before, after } = texts[sign];
      const digits = fraction === '' ? whole : whole + grouping.decimalSeparator + fraction;
      return comparison + before + digits + ending + after;
    },

    toParts(value) {
      const { sign, comparison, whole, fraction, ending } = layOut(value);
      const { before, after } = affixes[sign];
      const groups = whole
        .split(grouping.groupSeparator)
        .flatMap((digits, index): NumberPart[] => [
          ...(index === 0 ? [] : [{ type: 'group', value: grouping.groupSeparator } as const]),
          { type: 'integer', value: digits },
        ]);
      const parts: NumberPart[] = [
        { type: 'literal', value: comparison },
        ...before,
        ...groups,
        { type: 'decimal', value: fraction && grouping.decimalSeparator },
        { type: 'fraction', value: fraction },
        { type: 'compact', value: ending },
        ...after,
      ];
      // Empty pieces stand for what the layout lacks, such as the decimal mark of a number without
      // a fraction.
      return parts.filter((part) => part.value !== '');
    },
  };
}
