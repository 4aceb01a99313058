/** @jest-environment node */
import {
  formatLoanLedgerEntry,
  getLoanLedgerLabel,
  getShownAmount,
  matchesTypeFilter,
  sumInterestOfDays,
  TYPE_FILTERS,
} from './loanLedger';

/**
 * Builds an entry through formatLoanLedgerEntry, so each test also covers the reading of the raw
 * form. Fields in more come last and replace the defaults.
 */
const read = (type: string, subtype?: string, more: object = {}) =>
  formatLoanLedgerEntry({
    id: 'a',
    ref_id: 'b',
    asset: 'USDG',
    amount: '0',
    time: 2.5,
    type,
    subtype,
    ...more,
  });

// The last row has a type the app doesn't know with the subtype of a payout. The subtype alone
// must not make it a loan: it gets the fallback label, and is found under 'all' but not under
// 'interest'.
test.each([
  ['borviktransfer', 'borviktransferborrower', 'ORIGINATION', ['all', 'loans']],
  ['borviktransfer', 'borviktransferlender', 'REPAYMENT', ['all', 'repayments']],
  [
    'borvikinterest',
    'borvikinterestearlyterminationfee',
    'EARLY_TERMINATION_FEE',
    ['all', 'interest'],
  ],
  ['borvikinterest', undefined, 'INTEREST_FEE', ['all', 'interest']],
  ['fork', 'borviktransferborrower', 'INTEREST_FEE', ['all']],
])('%s %s is called %s, and found under %j', (type, subtype, label, filters) => {
  const entry = read(type, subtype);
  expect(getLoanLedgerLabel(entry)).toBe(`LOAN_HISTORY.TYPE.${label}`);
  expect(TYPE_FILTERS.filter((filter) => matchesTypeFilter(entry, filter))).toEqual(filters);
});

test('a day’s interest is one entry, and all else stays', () => {
  // Hours count from the start of 1970 in UTC: 28 is 04:00 on 2 January, while 20 and 4 are both
  // on 1 January.
  const interest = (hour: number, fee: string, more: object = {}) =>
    read('borvikinterest', undefined, { id: `i${hour}`, time: hour * 3600, fee, ...more });
  const payout = read('borviktransfer', 'borviktransferborrower', { id: 'p', time: 8 * 3600 });
  const unknown = read('fork', undefined, { id: 'u', time: 7 * 3600, amount: '3' });
  const entries = [interest(28, '0.1'), interest(20, '0.1'), payout, unknown, interest(4, '0.2')];
  const rows = sumInterestOfDays(entries, (time) => time.toISOString().slice(0, 10));
  // The sum keeps the id and the place of the day's first entry, i20, and is exactly 0.3, where
  // plain addition of 0.1 and 0.2 would give 0.30000000000000004. i28 is alone on its day and so
  // isn't marked as a sum.
  expect(rows.map(({ id, fee, isSum }) => [id, fee, isSum])).toEqual([
    ['i28', 0.1, undefined],
    ['i20', 0.3, true],
    ['p', 0, undefined],
    ['u', 0, undefined],
  ]);
});

test('what is missing reads as nothing, and interest shows what it costs', () => {
  const entry = read('borvikinterest', undefined, { fee: '0.25' });
  expect(entry).toMatchObject({ subtype: '', category: '', fee: 0.25, time: new Date(2500) });
  expect(getShownAmount(entry)).toBe(-0.25);
  const payout = read('borviktransfer', 'borviktransferborrower', { amount: '500', fee: '' });
  expect([payout.fee, getShownAmount(payout)]).toEqual([0, 500]);
});
