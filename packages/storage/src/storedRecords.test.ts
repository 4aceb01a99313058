/** @jest-environment node */
import { parseStoredRecord } from './storedRecords';

/**
 * `timer` starts as undefined, so it accepts a value of any kind except null.
 */
const INITIAL = { locale: 'en-US', favourites: ['BTC'], flags: {}, timer: undefined };

test('a sound record is read as it was stored', () => {
  const stored = { locale: 'de-DE', favourites: [], flags: { on: true }, timer: 0 };
  expect(parseStoredRecord(JSON.stringify(stored), INITIAL)).toEqual(stored);
});

// Absent text is read as an empty record and broken JSON ends in the catch; the other three parse,
// but are no records.
test.each([undefined, '{"locale":', 'null', '"text"', '[1]'])('%s is set aside', (text) => {
  expect(parseStoredRecord(text, INITIAL)).toEqual(INITIAL);
});

// One null spoils a whole list. `other` has no initial value to be measured against, so it is
// kept.
test.each([
  { locale: null },
  { locale: 5 },
  { favourites: {} },
  { favourites: ['ETH', null] },
  { flags: [] },
  { timer: null },
])('%j is set aside, and the fields beside it stay', (damage) => {
  const text = JSON.stringify({ ...damage, other: 1 });
  expect(parseStoredRecord(text, INITIAL)).toEqual({ ...INITIAL, other: 1 });
});
