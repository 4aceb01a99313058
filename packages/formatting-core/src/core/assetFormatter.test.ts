/** @jest-environment node */
import Decimal from 'decimal.js';
import {
  type AssetFormatterOptions,
  createAssetFormatter,
  createPtlAssetFormatter,
  getPricePlaces,
} from '.';

/**
 * The figures differ from field to field, so a test shows which one was used: the full precision
 * is 4 places here and the display precision 2.
 */
const USD = { decimals: 4, display_decimals: 2, funding_decimals: 2, rate_decimals: 5 };
const BTC = { decimals: 8, display_decimals: 5, funding_decimals: 8, rate_decimals: 1 };
/**
 * The funding and rate places are absent, so the formatter has to work without them.
 */
const JPY = { decimals: 2, display_decimals: 0 };

/**
 * Intl puts a no-break space or a narrow one between number and currency. Both are turned into
 * plain spaces so that the expected texts below can be typed and read normally.
 */
const SPACES = /[\u00a0\u202f]/g;
/**
 * Builds a fresh formatter for each case, so no state is carried from one to the next. Asset and
 * information come as a pair because they belong together in the table.
 */
const format = (
  [asset, info]: [string, typeof USD | typeof JPY | undefined],
  options: AssetFormatterOptions,
  value: Parameters<ReturnType<typeof createAssetFormatter>>[0],
  numberFormat = 'en-US',
) => createAssetFormatter(asset, info, numberFormat, options)(value).replace(SPACES, ' ');

// The places depend on more than the size of the price. A price of 1.08 has 2 places by default
// but 4 for the "fiat" subclass, and yen go from 2 places at 18.3 to none at 10,500,000. Zero
// keeps the usual 2.
test.each([
  [68261.2, 'USD', USD, undefined, 2],
  [1.08, 'USD', USD, undefined, 2],
  [1.08, 'USD', USD, 'fiat', 4],
  [0.1285, 'USD', USD, undefined, 4],
  [0.0000123, 'USD', USD, undefined, 8],
  [18.3, 'JPY', JPY, undefined, 2],
  [10_500_000, 'JPY', JPY, undefined, 0],
  [0, 'USD', USD, undefined, 2],
])('live prices of about %d %s have their places', (price, asset, info, subclass, places) => {
  expect(getPricePlaces(price, asset, info, subclass)).toBe(places);
});

// Many values are texts because a number would lose digits: 9007199254740993.015 lies beyond 2^53,
// where doubles no longer hold each whole number. Ties round away from zero, so 999.995 carries to
// $1,000.00. Values too small for the usual places keep some significant digits instead, as
// 0.0000001234567 BTC becomes 0.0000001235. With "lt" a bound is shown, and it turns round for
// losses: -0.009 is greater than -0.01, hence ">-$0.01". Compact texts choose the unit after
// rounding, so 999999 reads $1M and 999400 reads $999K.
test.each<[string, Parameters<typeof format>, string]>([
  ['money', [['USD', USD], {}, '1234.5'], '$1,234.50'],
  ['less money than a cent', [['USD', USD], { sign: 'exceptZero' }, 3.3e-10], '$0.00'],
  ['a big decimal', [['USD', USD], {}, new Decimal('1e21')], '$1,000,000,000,000,000,000,000.00'],
  [
    'digits beyond a binary number',
    [['USD', USD], {}, '9007199254740993.015'],
    '$9,007,199,254,740,993.02',
  ],
  ['a carry into a new digit', [['USD', USD], {}, '999.995'], '$1,000.00'],
  ['eight places', [['BTC', BTC], { decimals: 'asset' }, '0.12345678'], '0.12345678 BTC'],
  ['the display places', [['BTC', BTC], {}, '1.123456'], '1.12346 BTC'],
  ['at least two places', [['BTC', BTC], {}, '100'], '100.00 BTC'],
  ['a tiny amount', [['BTC', BTC], {}, '0.0000001234567'], '0.0000001235 BTC'],
  ['a tiny price', [['USD', USD], { smallNumber: 'significantDigits' }, 0.0823], '$0.0823'],
  ['whole yen', [['JPY', JPY], {}, '1234.5'], '¥1,235'],
  ['whole yen without information', [['JPY', undefined], {}, '1234'], '¥1,234'],
  ['whole yen with the full places', [['JPY', JPY], { decimals: 'asset' }, '1234'], '¥1,234'],
  ['a negative zero', [['USD', USD], {}, '-0'], '$0.00'],
  ['a negative that rounds to zero', [['USD', USD], { decimals: 'display' }, '-0.004'], '$0.00'],
  ['less than a step', [['USD', USD], { smallNumber: 'lt' }, '0.009'], '<$0.01'],
  ['a loss of less than a step', [['USD', USD], { smallNumber: 'lt' }, '-0.009'], '>-$0.01'],
  ['zero, which is not small', [['USD', USD], { smallNumber: 'lt' }, 0], '$0.00'],
  ['no places', [['USD', USD], { decimals: 'none' }, '2500'], '$2,500'],
  ['a number of places', [['USD', USD], { decimals: 3 }, '1.23456'], '$1.235'],
  ['rounding down', [['USD', USD], { rounding: 'down' }, '1.999'], '$1.99'],
  ['a sign on every value', [['USD', USD], { sign: 'always' }, 0], '+$0.00'],
  ['a sign on all but zero', [['USD', USD], { sign: 'exceptZero' }, 0], '$0.00'],
  ['no sign', [['USD', USD], { sign: 'never' }, -5], '$5.00'],
  ['no code', [['BTC', BTC], { noCurrencyCode: true }, 2], '2.00'],
  ['an asset without a name', [['', undefined], {}, 2], '2.00'],
  ['the futures name of an asset', [['XBT', BTC], {}, 2], '2.00 BTC'],
  ['compact', [['USD', USD], { notation: 'compact' }, '1234567'], '$1.23M'],
  ['compact at the edge of a unit', [['USD', USD], { notation: 'compact' }, '999999'], '$1M'],
  ['compact below that edge', [['USD', USD], { notation: 'compact' }, '999400'], '$999K'],
  ['compact below the first unit', [['USD', USD], { notation: 'compact' }, '12.5'], '$12.50'],
  [
    'compact in German',
    [['EUR', USD], { notation: 'compact' }, '-2500000000', 'de-DE'],
    '-2,5 Mrd. €',
  ],
  [
    'compact in another language',
    [['EUR', USD], { notation: 'compact', language: 'en-US' }, 2500, 'de-DE'],
    '2,5K €',
  ],
  ['Spanish from five digits on', [['EUR', USD], {}, '1234', 'es-ES'], '1234,00 €'],
  ['Indian groups', [['INR', undefined], {}, '12345678', 'en-IN'], '₹1,23,45,678.00'],
  ['a price below a dollar', [['USD', USD], { decimals: 'price' }, '0.11557'], '$0.11557'],
  ['a price of a few yen', [['JPY', JPY], { decimals: 'price' }, '18.34'], '¥18.34'],
  ['a price of many yen', [['JPY', JPY], { decimals: 'price' }, 10500000.4], '¥10,500,000'],
  ['a price in whole dollars', [['USD', USD], { decimals: 'price' }, 150], '$150.00'],
  ['a worked out price', [['USD', USD], { decimals: 'price' }, 68261.23749], '$68,261.24'],
  ['the price of a grain', [['USD', USD], { decimals: 'price' }, '0.00000891234'], '$0.0000089123'],
  ['a price in coins', [['BTC', BTC], { decimals: 'price' }, '0.0341'], '0.0341 BTC'],
  ['a price of nothing', [['USD', USD], { decimals: 'price' }, 0], '$0.00'],
  ['no price', [['USD', USD], { decimals: 'price' }, undefined], '–'],
  ['an exact whole sum', [['USD', USD], { decimals: 'exact' }, '500.00'], '$500'],
  ['an exact sum with cents', [['USD', USD], { decimals: 'exact' }, 4.68], '$4.68'],
  ['nearly all', [['USD', USD], { decimals: 'exact', rounding: 'down' }, 499.996], '$499.99'],
  ['an exact small sum', [['BTC', BTC], { decimals: 'exact' }, '0.0005'], '0.0005 BTC'],
  ['no value', [['USD', USD], {}, undefined], '–'],
  ['a text that is no number', [['USD', USD], { fallback: 'n/a' }, '0x1f'], 'n/a'],
  ['an exponent without end', [['USD', USD], {}, '1e99999999999999999'], '–'],
  [
    'places sent as null',
    [['BTC', JSON.parse('{"display_decimals":null}')], {}, '1.234'],
    '1.234 BTC',
  ],
  ['a locale with preferences', [['EUR', USD], {}, '1234', 'de-DE-u-mu-celsius'], '1.234,00 €'],
  ['infinity', [['USD', USD], {}, Number.POSITIVE_INFINITY], '–'],
])('%s', (_case, args, text) => {
  // Spreading the tuple lets a row leave out the locale, in which case format falls back to en-US.
  expect(format(...args)).toBe(text);
});

// The platform's own output serves as the expectation here, so separators, sign position and
// currency symbols need not be written down for each locale.
test.each([
  'en-US',
  'en-GB',
  'de-DE',
  'es-ES',
  'fr-FR',
  'it-IT',
  'nl-NL',
  'pl-PL',
  'pt-BR',
  'tr-TR',
  'ja-JP',
  'de-CH',
  'sv-SE',
])('money reads as the platform writes it in %s', (locale) => {
  // The amounts aim at places where results can differ: -1.005 is a tie that a binary number would
  // miss, 999.995 carries into a new group, and 1234.5 has four whole digits, which Spanish leaves
  // ungrouped. The last ones need several groups.
  const amounts = [
    '1',
    '-1.005',
    '999.995',
    '1234.5',
    '-12345.67',
    '98765432.1',
    '-1234567890123.45',
  ];
  // Yen have no minor unit, so the list covers currencies with and without decimals.
  for (const currency of ['USD', 'EUR', 'JPY', 'GBP']) {
    // halfExpand rounds ties away from zero, so -1.005 becomes -1.01. It is spelled out to make
    // the rule being compared visible.
    const platform = new Intl.NumberFormat(locale, {
      style: 'currency',
      currency,
      roundingMode: 'halfExpand',
    });
    // No asset information is given, so the number of places has to come from the currency itself.
    const formatter = createAssetFormatter(currency, undefined, locale, { decimals: 'display' });
    // Spaces are not normalised here, so even the kind of blank has to agree. map also passes an
    // index and the array, which the formatter must ignore. The platform gets the amounts as text
    // as well, so neither side loses digits.
    expect(amounts.map(formatter)).toEqual(
      amounts.map((amount) => platform.format(amount as Intl.StringNumericLiteral)),
    );
  }
});

test('the parts of an amount make up its text', () => {
  const formatter = createAssetFormatter('EUR', USD, 'de-DE', { sign: 'always' });
  // The parts have the shape that formatToParts of Intl gives: the whole number is split at each
  // group, and the blank before the symbol is a literal of its own. It is written as an escape
  // because parts do not pass through the helper that replaces such blanks.
  expect(formatter.toParts('1234.5')).toEqual([
    { type: 'plusSign', value: '+' },
    { type: 'integer', value: '1' },
    { type: 'group', value: '.' },
    { type: 'integer', value: '234' },
    { type: 'decimal', value: ',' },
    { type: 'fraction', value: '50' },
    { type: 'literal', value: '\u00a0' },
    { type: 'currency', value: '€' },
  ]);
  // A text that is no number gives the fallback as a single literal part, so code that joins the
  // parts still gets the right text.
  expect(formatter.toParts('x')).toEqual([{ type: 'literal', value: '–' }]);
});

// The mask has the same four dots for 1,000,000 and for 5, so its length tells nothing of the
// amount. The minus stays, and the currency keeps its side of the number in that locale. A value
// that is absent shows the fallback, not a mask.
test.each([
  ['en-US', 'USD', 1_000_000, '$••••'],
  ['en-US', 'USD', '-0.01', '-$••••'],
  ['de-DE', 'EUR', new Decimal(-3), '-•••• €'],
  ['en-US', '1INCH', 5, '•••• 1INCH'],
  ['en-US', 'USD', undefined, '–'],
])('hidden amounts keep sign and currency only (%s %s %s)', (locale, asset, value, text) => {
  // The function is taken off the formatter and called alone, so it must not rely on this.
  const { obscure } = createAssetFormatter(asset, undefined, locale);
  expect(obscure(value).replace(SPACES, ' ')).toBe(text);
});

test('a mask is taken as it is, and no asset gives the fallback alone', () => {
  // In a replacement string for String.replace, $' and $& stand for the text after the match and
  // the match itself. This mask holds both, so it comes out unchanged only if it is inserted
  // literally; the first dollar sign in the expected text is the currency.
  expect(createAssetFormatter('USD', USD, 'en-US', { obscureMask: "$'$&" }).obscure(1)).toBe(
    "$$'$&",
  );
  // Without an asset even a valid amount such as 5 gives the fallback, and all three ways of
  // calling the formatter have to agree on that.
  const nothing = createAssetFormatter(undefined, USD, 'en-US', { fallback: '-' });
  expect([nothing(5), nothing.obscure(5), nothing.toParts(5)]).toEqual([
    '-',
    '-',
    [{ type: 'literal', value: '-' }],
  ]);
});

test('instant trades use one number of places for everything', () => {
  // The information holds nothing but decimals, and all eight places appear. The ordinary
  // formatter, given 5 display places, would shorten a similar amount, as 1.123456 to 1.12346 in
  // the table above.
  const formatter = createPtlAssetFormatter('BTC', { decimals: 8 }, 'en-US');
  expect(formatter('1.12345678').replace(SPACES, ' ')).toBe('1.12345678 BTC');
});
