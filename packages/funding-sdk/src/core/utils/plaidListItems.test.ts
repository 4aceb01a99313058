/*
 * Covers the list rows for linked US banks together with the bank helpers they rely on: masking,
 * balances, warnings for lapsed links, order and name checks. The `bank` fixture reuses its
 * `item_id` as the institution's and the account's label, so that results are easy to trace.
 */
import {
  findPlaidBankByItemId,
  getPlaidBanksByStatus,
  getPlaidLogosToFetch,
  sortBanksFullInfo,
} from '@frontend/plaid-us';
import { fundingSDKInstantDepositHelpers as helpers } from './linkedAccounts';
import {
  formatPlaidUSBalance,
  getFundingSDKGroupedListItemsForAccountsOfPlaidUSBase,
  maskAccount,
} from './plaidListItems';

const bank = (item_id: string, status: string, institution_id = 'ins') => ({
  item_id,
  status,
  institution_id,
  institution_name: item_id,
  accounts: [{ account_id: item_id, account_name: 'Checking' }],
});

test('numbers are masked, and balances have two places', () => {
  expect(['1234 5678 9012', '12', undefined].map(maskAccount)).toEqual([
    '••••••• 9012',
    '••••••• 12',
    undefined,
  ]);
  expect([0, 1234.5, undefined].map(formatPlaidUSBalance)).toEqual([
    '$0.00',
    '$1,234.50',
    undefined,
  ]);
});

// The empty third argument stands for a bank without an institution id, which selects the plain
// icon.
test('a lapsed bank warns, and one without an institution has the plain icon', () => {
  const groups = getFundingSDKGroupedListItemsForAccountsOfPlaidUSBase(
    { sdkMethod: {} as never, getItemTags: (row) => [String(row.isReauthorizationNeeded)] },
    [bank('A', 'active'), bank('B', 'needs_update', '')],
    ({ status }) => status === 'needs_update',
  );
  expect(groups.flatMap(({ items }) => items)).toMatchObject([
    { tone: undefined, itemTags: ['false'], itemIcon: { type: 'PlaidInstitutionIconFromCDN' } },
    { tone: 'warning', itemTags: ['true'], itemIcon: { type: 'VDSIcon', circle: true } },
  ]);
});

// Two records share the id 'B', the lapsed one first in the input; the lookup must still return
// the active one.
test('lapsed banks come last, and are found last', () => {
  const banks = [bank('B', 'needs_update'), bank('A', 'active'), bank('B', 'active', 'known')];
  expect(findPlaidBankByItemId(getPlaidBanksByStatus(banks), 'B')?.status).toBe('active');
  // A `null` logo counts as already looked up, so 'known' is left out, while the repeated 'ins' is
  // kept twice.
  expect(getPlaidLogosToFetch(banks, { known: null })).toEqual(['ins', 'ins']);
  expect(sortBanksFullInfo(banks)?.map(({ item_id }) => item_id)).toEqual(['A', 'B', 'B']);
});

// The trailing space is part of the key; trimming it would miss the entry.
test('a holder’s name is looked up as it was sent', () => {
  const key = helpers.getAccountValidationKey({ account_id: 'a', full_name: 'A Stranger ' });
  const validations = { 'A Stranger ': { valid: false } };
  expect(helpers.getIsPlaidUSAccountNameMismatch(key, validations)).toBe(true);
});
