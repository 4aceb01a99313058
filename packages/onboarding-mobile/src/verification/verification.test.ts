/*
 * Checks the helpers of the verification steps and, through renderHook, the post code check.
 * Tables of inputs and results pin the edge cases: empty values that are dropped or kept,
 * two-sided documents and broken formats. A small builder turns short strings into the backend's
 * document record.
 */
import type { VerificationDocuments } from '@frontend/zweb-internal-handlers';
import { renderHook } from '@testing-library/react';
import { buildPiiPayload } from './buildPiiPayload';
import { completePhoneLengths, usePostCodeVerification } from './localeInfo';
import { getMissingDocuments, getNextVerificationDocumentScreen } from './missingDocuments';

test.each([
  [
    { ssn: '123456789', partialSSN: '0000' },
    { ssn: '123456789', partial_govtid: '6789' },
  ],
  [{ address: 'a' }, { address1: 'a', address2: '', address3: '' }],
  [{ address: 'a\nb\nc\nd' }, { address1: 'a', address2: 'b', address3: 'c d' }],
  [{ phoneNumber: '555', city: '', region: null }, {}],
  [
    { areaCode: '1', phoneNumber: '555', region: '' },
    { phone: '+1 555', phone_type: 'M', province: '' },
  ],
  [{ dateOfBirth: new Date(1990, 2, 5) }, { dob: '1990-03-05' }],
])('the personal data %j are sent as %j', (values, payload) => {
  // toStrictEqual also fails on keys that are present but undefined, so an omitted field has to be
  // truly absent.
  expect(buildPiiPayload(values)).toStrictEqual(payload);
});

/** Each upload is "type sub-type status". */
const documents = (...uploads: string[]) =>
  ({
    documents_required: {
      3: [
        { code: 'Identity', sub_types: [{ key: 13, requires_back: true }] },
        { code: 'Business', sub_types: [] },
        { code: 'Residence', sub_types: [] },
      ],
    },
    documents_uploaded: uploads.map((upload) => {
      const [type_code, subType, status] = upload.split(' ');
      return { id: upload, type_code, sub_type_key: Number(subType), status };
    }),
  }) as VerificationDocuments;

test.each([
  [['Identity 1 REVIEW', 'Residence 89 CHECK'], []],
  [['Identity 1 FAILED', 'Residence 89 CHECK'], ['Identity']],
  [['Identity 13 VERIFIED', 'Residence 89 VERIFIED'], ['Identity']],
  [['Identity 13 FAILED', 'Identity 14 REVIEW', 'Residence 89 CHECK'], ['Identity']],
  [['Identity 13 REVIEW', 'Identity 14 REVIEW'], ['Residence']],
  [['Identity 13 VERIFIED', 'Identity 14 FAILED'], ['Residence']],
])('after %j there is still %j to send', (uploads, missing) => {
  // The builder requires 'Business' too, but DOCUMENTS has no entry for it, so it is in none of
  // the expected lists.
  expect(getMissingDocuments(documents(...uploads))).toEqual(missing);
});

test('the document just handled is not asked for again', () => {
  // With no uploads both Identity and Residence are missing; leaving out Identity makes Residence
  // the first.
  expect(getNextVerificationDocumentScreen(documents(), false, true, 'Identity')).toEqual({
    name: 'OnboardingSelectProofOfResidenceType',
  });
});

test('phone lengths that the backend lacks are added', () => {
  const indonesia = { country_code: 'IDN', telephone_digits: [10, 12], provinces: {} };
  // 12 is already there and keeps its place, so only 11 is appended.
  expect(completePhoneLengths(indonesia).telephone_digits).toEqual([10, 12, 11]);
});

test.each([
  ['\\d{5}', ' 82001 ', true],
  ['\\d{5}', '820011', false],
  ['\\d{4}|[A-Z]{2}', '82001', false],
  ['\\d{4}|[A-Z]{2}', 'ab', true],
  ['(', 'anything', true],
])('the format %s takes the post code "%s": %s', (zip_format, code, isValid) => {
  // The group round the format matters for '\d{4}|[A-Z]{2}': without it '82001' would pass by its
  // first four digits. '(' can't be compiled, and then any code is accepted.
  expect(renderHook(() => usePostCodeVerification(code, { zip_format })).result.current).toBe(
    isValid,
  );
});
