/** @jest-environment node */
import {
  editNumberField,
  formatNumberField,
  isSameNumber,
  type NumberDraft,
  type NumberFieldFormat,
} from './numberField';

const dollars: NumberFieldFormat = {
  decimalSeparator: '.',
  thousandSeparator: ',',
  maxDecimals: 2,
  prefixText: '$',
};
const euros: NumberFieldFormat = { decimalSeparator: ',', thousandSeparator: '.', maxDecimals: 2 };

// Surplus decimals are cut, not rounded: "1234.5" without decimals is "1.234", where rounding up
// would give "1.235". A trailing decimal mark survives, so "0." can be typed on.
it.each([
  ['', dollars, ''],
  ['1234567.891', dollars, '$1,234,567.89'],
  ['0.', dollars, '$0.'],
  ['1234.5', euros, '1.234,5'],
  ['1234.5', { ...euros, maxDecimals: 0 }, '1.234'],
])('shows %j', (plain, format, shown) => {
  expect(formatNumberField(plain, format)).toBe(shown);
});

/** The edit as one sees it, with the caret as "|". */
function edit(
  before: string,
  after: string,
  format: NumberFieldFormat,
  start?: number,
  end = start,
) {
  // Without `start` the edit is found by comparing the two texts alone. A lone `start` means a
  // collapsed caret.
  const selection = start === undefined || end === undefined ? undefined : { start, end };
  const { plain, caret, refused } = editNumberField(before, after, format, undefined, selection);
  // A refused edit has an empty plain number, so its result begins with the space, as in " $12a|".
  const shown = refused ?? formatNumberField(plain, format);
  return `${plain} ${shown.slice(0, caret)}|${shown.slice(caret)}`;
}

// No selection is given in these cases. More than one added character with a non-digit among them
// counts as pasted. Backspace over the point in "1.234" removes no digit by itself, so the 1 in
// front of it goes too and "234" is left, with the caret before it.
it.each([
  ['the first digit', '', '5', dollars, '5 $5|'],
  ['a digit at the end', '$123', '$1234', dollars, '1234 $1,234|'],
  ['a digit in the middle', '$1,234', '$1,9234', dollars, '19234 $19|,234'],
  ['a third decimal', '$1.23', '$1.234', dollars, '1.23 $1.23|'],
  ['a decimal point first', '', '.', dollars, '0. $0.|'],
  ['the keyboard’s own decimal point', '12', '12.', euros, '12. 12,|'],
  ['a digit after a grouping point', '1.234', '1.2345', euros, '12345 12.345|'],
  ['a decimal after a grouping point', '1.234,', '1.234,5', euros, '1234.5 1.234,5|'],
  ['backspace over a grouping point', '1.234', '1234', euros, '234 |234'],
  ['a second decimal point', '$1.2', '$1.2.', dollars, ' $1.2.|'],
  ['a digit before a leading zero', '$0', '$05', dollars, '5 $5|'],
  ['a letter', '$12', '$12a', dollars, ' $12a|'],
  ['a letter in the middle', '$12', '$1e2', dollars, ' $1e|2'],
  ['pasted decimals of nothing', '', '12.00', { ...dollars, maxDecimals: 0 }, '12 $12|'],
  ['a pasted part of a whole', '', '12.5', { ...dollars, maxDecimals: 0 }, ' $12.5|'],
  ['backspace over a separator', '$1,234', '$1234', dollars, '234 $|234'],
  ['backspace over the last digit', '$1', '$', dollars, ' |'],
  ['a pasted amount', '', '1,234.56 USD', dollars, '1234.56 $1,234.56|'],
  ['a pasted grouped amount', '', '1,234', dollars, '1234 $1,234|'],
  ['a pasted grouped amount with its unit', '', '1,234 USD', dollars, '1234 $1,234|'],
  ['a pasted fraction that looks grouped', '', '0.250', euros, '0.25 0,25|'],
  ['an amount pasted over one that begins like it', '1', '1.000', euros, '1000 1.000|'],
  ['a pasted amount of another language', '', '1.234,56', dollars, '1234.56 $1,234.56|'],
])('edits %s', (_, before, after, format, expected) => {
  expect(edit(before, after, format)).toBe(expected);
});

const typeAll = (keys: string, format: NumberFieldFormat) =>
  [...keys].reduce<{ shown: string; draft?: NumberDraft }>(
    ({ shown, draft }, key) => {
      const text = key === '<' ? shown.slice(0, -1) : shown + key;
      // Passing the last result on matters for "1,000": the draft keeps the comma as typed, so the
      // final zero can still turn it into a grouping mark.
      const next = editNumberField(shown, text, format, draft);
      return { shown: next.refused ?? formatNumberField(next.plain, format), draft: next };
    },
    { shown: '' },
  );

const whole: NumberFieldFormat = { decimalSeparator: '.', thousandSeparator: ',', maxDecimals: 0 };

// With whole numbers only, "12.0" typed key by key is refused, though a pasted "12.00" is taken as
// 12 above. A refused text can be mended: two deletions turn "12.5" back into an accepted 12.
it.each([
  ['12,5', dollars, '12.5', '$12.5'],
  ['12.5', euros, '12.5', '12,5'],
  ['1,000', dollars, '1000', '$1,000'],
  ['1,234.56', dollars, '1234.56', '$1,234.56'],
  ['1.2.3', dollars, '', '$1.2.3'],
  ['12.5', whole, '', '12.5'],
  ['12.0', whole, '', '12.0'],
  ['12.5<<', whole, '12', '12'],
  ['20,000', whole, '20000', '20,000'],
  ['1e5', whole, '', '1e5'],
])('typing %s as %j gives "%s"', (keys, format, plain, shown) => {
  const end = typeAll(keys, format);
  expect([end.draft?.plain, end.shown]).toEqual([plain, shown]);
});

// Comparing texts can't tell which of several equal zeros is new. With the caret at 4 in "$1,000",
// two characters stay behind it, so the new zero is the third digit and the caret ends after
// "$10,0". Delete in front of a separator takes the digit behind it: "$62,345" becomes 6245.
it.each([
  ['a zero among zeros', '$1,000', '$1,0000', 4, '10000 $10,0|00'],
  ['backspace among zeros', '$1,000', '$1,00', 5, '100 $10|0'],
  ['the Delete key behind the currency', '$12', '$2', 1, '2 $|2'],
  ['the Delete key behind a separator', '$5,512,345', '$5,12,345', 3, '512345 $5|12,345'],
  ['the Delete key in front of a separator', '$62,345', '$62345', 3, '6245 $6,2|45'],
  ['the Delete key in front of the currency', '$12', '12', 0, '12 $|12'],
])('finds %s by the caret', (_, before, after, caret, expected) => {
  expect(edit(before, after, dollars, caret)).toBe(expected);
});

// The old text behind the selection limits how much of the ending counts as untouched. When "2"
// replaces all of "$18,608.02", nothing lies behind, so the 2 is new and the caret follows it,
// instead of passing for the old last digit with the caret before it.
it.each([
  ['the last digit, typed over all', '$18,608.02', '2', 0, 10, '2 $2|'],
  ['the same, once the selection has collapsed', '$18,608.02', '2', 10, 10, '2 $2|'],
  ['a digit over a part that ends with it', '$1,232', '$1,2', 3, 6, '12 $12|'],
  ['a digit over a part in the middle', '$18,608.02', '$18,8.02', 4, 7, '188.02 $188|.02'],
  ['an amount pasted over one that ends like it', '$18,608.02', '1,002', 0, 10, '1002 $1,002|'],
  ['a deleted part', '$1,234', '$1,4', 3, 5, '14 $1|4'],
  ['deleting all', '$18,608.02', '', 0, 10, ' |'],
])('takes %s, by what was selected', (_, before, after, start, end, expected) => {
  expect(edit(before, after, dollars, start, end)).toBe(expected);
});

it('compares unfinished numbers by their value', () => {
  expect(isSameNumber('1.', '1')).toBe(true);
  expect(isSameNumber('01.50', '1.5')).toBe(true);
  expect(isSameNumber('', '0')).toBe(true);
  // Trailing zeros are dropped from the decimals only, so 100 does not shrink to 1.
  expect(isSameNumber('100', '1')).toBe(false);
});
