/*
 * Checks small helpers for text, addresses, flow state and field texts against literal results.
 * Most cases are table rows that share one test body, so a new case is usually a new row. The
 * translate function and its existence check come from the shared fixtures, so the English
 * sentences expected here depend on the texts those services resolve.
 */
import { formatCountryDisplayName, getCountryDisplayName } from '@frontend/monorepo-intl-legacy';
import { buildMethod, services } from '../testing/fixtures';
import type { FundingAddressModel } from '../types';
import { sanitizeCryptoAddress } from './cryptoAddress';
import { getDepositAddressMemoOrTag } from './depositAddresses';
import {
  type FieldValidationIssue,
  getFieldErrorI18nKey,
  getFieldI18nVars,
  getFundingInputFieldI18nKey,
} from './fieldI18nKeys';
import { formatSortCode } from './formatSortCode';
import { getFundingSDKAddress, getFundingSDKAddressUID } from './fundingSDKAddress';
import { maskEmail } from './masking';
import { getSDKFlowSpecificStatePatchFromEvent } from './sdkHelpers';

const { translateFn: t, translateExists: exists } = services;

/**
 * The mix of upper and lower case in such an address is itself a checksum. The second constant
 * differs only in its last character, so its case no longer fits.
 */
const CHECKSUMMED = '0x5aAeb6053F3E94C9b9A09f33669435E7Ef1BeAed';
const MISTYPED = '0x5aAeb6053F3E94C9b9A09f33669435E7Ef1BeAec';

// A lower-case address with stray spaces gets its checksum case back, while a mistyped one comes
// back unchanged rather than being given a fresh, valid-looking checksum. The email rows sit on
// the limits: six characters before the @ stay and seven are cut, and in the domain the seven of
// "example" stay while the eight of "examples" are cut. Input that a formatter can't read comes
// back as it was, spaces included.
test.each<[(text: string) => string | undefined, string, string | undefined]>([
  [sanitizeCryptoAddress, ` ${CHECKSUMMED.toLowerCase().replace('9b9', '9 b9')}`, CHECKSUMMED],
  [sanitizeCryptoAddress, MISTYPED, MISTYPED],
  [sanitizeCryptoAddress, 'bc1Q abc', 'bc1Qabc'],
  [sanitizeCryptoAddress, '', undefined],
  [formatSortCode, '12 34 56', '12-34-56'],
  [formatSortCode, '123 4567', '123 4567'],
  [maskEmail, 'sixsix@example.com', 'sixsix@example.com'],
  [maskEmail, 'sevense@examples.co.uk', 'sev...se@ex...es.co.uk'],
  [maskEmail, 'a@b@localhost', 'a@b@localhost'],
  [formatCountryDisplayName, 'BosniaandHerzegovina', 'Bosnia and Herzegovina'],
  [formatCountryDisplayName, 'USVirginIslands', 'US Virgin Islands'],
  [getCountryDisplayName, ' za', 'South Africa'],
  [getCountryDisplayName, ' zz ', ' zz '],
])('%p makes of "%s" "%s"', (format, text, expected) => {
  expect(format(text)).toBe(expected);
});

test('an event changes the record of one flow, and keeps the rest', () => {
  const current = {
    flowSpecific: {
      PlaidUSDeposit: { itemId: 'bank', accountId: 'old' },
      PayPalDeposit: { accountId: 'kept' },
    },
  };
  // Wraps a flow record in an event, always against the same current state, so each expectation
  // below starts afresh.
  const patchOf = (flowSpecific: object) =>
    getSDKFlowSpecificStatePatchFromEvent({ type: 'NEXT', data: { flowSpecific } }, { current });
  // The merge goes two levels deep: itemId survives beside the new accountId, and the PayPal
  // record is carried along because the patch holds the whole of flowSpecific.
  expect(patchOf({ PlaidUSDeposit: { accountId: 'new' } })).toEqual({
    flowSpecific: { ...current.flowSpecific, PlaidUSDeposit: { itemId: 'bank', accountId: 'new' } },
  });
  // Empty or undefined records change nothing, and the result is then no patch at all instead of
  // an equal copy of the state.
  expect(patchOf({ PlaidUSDeposit: {}, PayPalDeposit: {} })).toBeUndefined();
  expect(patchOf({ PlaidUSDeposit: undefined })).toBeUndefined();
});

describe('addresses', () => {
  // The older shape, with the address nested under address_details.crypto; the flat literals in
  // the tests below are the other generation.
  const v1 = (crypto: { address: string; tag?: string; memo?: string }, name?: string) => ({
    address_id: '7',
    method_id: '1',
    name,
    address_details: { crypto },
  });

  test('have one uid in both generations, and another for each memo', () => {
    const uidOf = (addressModel: FundingAddressModel) =>
      getFundingSDKAddressUID({ addressModel, methodModel: { name: 'Stellar' } });
    // The label sits in id in the flat shape and in name in the nested one, yet both must lead to
    // the same uid.
    expect(uidOf({ id: 'Cold', asset: 'XLM', method: 'Stellar', info: { address: 'G1' } })).toBe(
      uidOf(v1({ address: 'G1' }, 'Cold')),
    );
    expect(uidOf({ address: 'G1', memo: '1' })).toBe(uidOf(v1({ address: 'G1', memo: '1' })));
    expect(uidOf({ address: 'G1', memo: '1' })).not.toBe(uidOf({ address: 'G1', memo: '2' }));
  });

  // The expected list is the value, the field key and the label. With both a memo and a tag
  // present, the flat shape yields the memo and the nested one the tag. For XLM even a tag is
  // presented as a memo, and an empty memo counts as none.
  test.each<[string, FundingAddressModel, string[] | undefined]>([
    ['BTC', { address: 'a', memo: 'm', tag: 't' }, ['m', 'memo', 'Memo']],
    ['BTC', v1({ address: 'a', memo: 'm', tag: 't' }), ['t', 'tag', 'Destination tag']],
    ['XLM', { address: 'a', tag: 't' }, ['t', 'memo', 'Memo']],
    ['BTC', { address: 'a', memo: '' }, undefined],
  ])('the memo of %s at %j', (asset, addressModel, expected) => {
    const memo = getDepositAddressMemoOrTag(
      getFundingSDKAddress({ mode: 'deposit', asset, addressModel }),
      buildMethod({ asset, name: asset }),
      t,
      exists,
    );
    // Object.values follows the order in which the properties were set, so reordering them in the
    // helper's result would fail here.
    expect(memo && Object.values(memo)).toEqual(expected);
  });
});

describe('the texts of a field', () => {
  test('are the most specific that exist', () => {
    const variables = {
      mode: 'withdraw',
      isFiat: true,
      methodName: 'Alder Bank (SEPA)',
      uiFieldName: 'sortCode',
    } as const;
    // Ordered from the most to the least specific. The method name "Alder Bank (SEPA)" has become
    // alder_bank_sepa, and sortCode has become sort_code.
    const keys = [
      'fiat_withdraw.alder_bank_sepa',
      'fiat_withdraw.AnyMethod',
      'fiat.alder_bank_sepa',
      'fiat.AnyMethod',
    ].map((scope) => `OneFunding.FundingInputForm.AnyField.${scope}.sort_code.label`);
    // Each turn hides the keys before its place, so the next one has to win. The slice ends at 3,
    // so the last key is never reported as existing: on the last turn nothing exists, and that key
    // must still come back as the final resort.
    keys.forEach((key, place) => {
      expect(
        getFundingInputFieldI18nKey(variables, 'label', (each) =>
          keys.slice(place, 3).includes(each),
        ),
      ).toBe(key);
    });
  });

  // A minimum of 1 reads as "required" and a larger one as a count, whose unit follows the type:
  // digits or characters. A field without texts of its own, such as "novel", appears under its raw
  // name in the general sentence.
  test.each<[string, string, FieldValidationIssue, string]>([
    ['tag', 'digits', { code: 'too_small', minimum: 1 }, 'Destination tag is required'],
    ['tag', 'digits', { code: 'too_small', minimum: 4 }, 'Destination tag needs at least 4 digits'],
    ['memo', 'string', { code: 'too_big', maximum: 64 }, 'Memo can have at most 64 characters'],
    [
      'memo',
      'string-regex',
      { code: 'invalid_format', format: 'regex' },
      'Memo isn’t in the right format',
    ],
    [
      'address',
      'string',
      { code: 'custom', params: { customCode: 'Unknown' } },
      'This isn’t an address on the network you chose',
    ],
    ['novel', 'string', { code: 'custom' }, 'novel isn’t valid. Check it for a typo.'],
  ])('%s (%s) with %j', (field, type, validationIssue, expected) => {
    const variables = getFieldI18nVars(buildMethod({ asset: 'BTC', name: 'Bitcoin' }), field);
    const { key, values } = getFieldErrorI18nKey(
      variables,
      { fieldValidate: { type, regex: '^a$' }, validationIssue },
      { t, exists },
    );
    // Translating the key together with its values also catches a placeholder that the values
    // don't fill.
    expect(t(key, values)).toBe(expected);
  });
});
