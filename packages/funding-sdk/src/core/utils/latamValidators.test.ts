/*
 * Checks each validator against texts it must accept and texts it must refuse, then tries document
 * numbers together with a document type.
 */
import * as validators from './latamValidators';

type Row = [isValid: (text?: string) => boolean, valid: string[], invalid: string[]];

/**
 * Many invalid samples differ from a valid one only in a check digit. "111.111.111-11" fits the
 * checksum arithmetic and must be refused for its repeated digits. The second CUIT has a weighted
 * sum of 100, which leaves 1 modulo 11; 11 - 1 would be 10, and 9 is expected instead. The bank
 * and account parts of a CBU carry separate check digits, so one bad sample changes the eighth
 * digit and another the last.
 */
const ROWS: Record<string, Row> = {
  isValidCpfOrCnpj: [
    validators.isValidCpfOrCnpj,
    ['111.444.777-35', '11.222.333/0001-81'],
    ['111.444.777-34', '111.111.111-11', '11.222.333/0001-80', '0'.repeat(14), ''],
  ],
  isValidPixKey: [
    validators.isValidPixKey,
    [
      '11144477700',
      '+5511987654321',
      'ana.b+1@banco.com.br',
      '123e4567-e89b-12d3-a456-426614174000',
    ],
    ['5511987654321', '+01', 'ana@banco', '123E4567-E89B-12D3-A456-426614174000', ''],
  ],
  isValidCuit: [
    validators.isValidCuit,
    ['20-12345678-6', '20-20123468-9'],
    ['20-12345678-5', '2012345678', ''],
  ],
  isValidCbuCvuAlias: [
    validators.isValidCbuCvuAlias,
    ['1234567412345678901233', ' mi.alias.cbu '],
    ['1234567412345678901234', '1234567512345678901233', 'abc', 'mi alias', ''],
  ],
  isValidClabe: [
    validators.isValidClabe,
    ['032180000118359719', '002010077777777771'],
    ['032180000118359718', '03218', ''],
  ],
  isValidCurpOrRfc: [
    validators.isValidCurpOrRfc,
    ['HEGG560427MVZRRL04', 'hegg560427mvzrrl04', 'GODE561231GR8', 'MAB9307148T4'],
    ['HEGG560427MVZRRL05', 'HEGG561327MVZRRL04', 'GODE561231GR9', ''],
  ],
  isValidCopPhoneNumber: [
    validators.isValidCopPhoneNumber,
    ['+573001234567', ' +573001234567 '],
    ['3001234567', '+0300', ' '],
  ],
  isValidCopAccountNumber: [
    validators.isValidCopAccountNumber,
    ['1', '1'.repeat(20)],
    ['1'.repeat(21), '12-3', ''],
  ],
  isValidCopDocumentNumber: [
    validators.isValidCopDocumentNumber,
    ['AB-123'],
    ['123', 'AB 123', ''],
  ],
};

test.each(Object.entries(ROWS))('%s', (_name, [isValid, valid, invalid]) => {
  // Comparing the filtered list with an empty one makes a failure name the offending texts.
  expect(valid.filter((text) => !isValid(text))).toEqual([]);
  expect(invalid.filter((text) => isValid(text))).toEqual([]);
  // An absent value must be refused without throwing.
  expect(isValid()).toBe(false);
});

// The type decides which characters are allowed, whatever its case: letters fail for CC, and NIT
// accepts a hyphen. "constructor" exists on every plain object, so a careless table lookup would
// find it; it must be treated as an unknown type, under the general rule.
test.each([
  ['AB-123', 'CC', false],
  ['1234567', 'cc', true],
  ['900123456-7', 'NIT', true],
  ['ab-123', 'DIE', true],
  ['AB-123', 'constructor', true],
])('a document %s of the type %s', (text, type, expected) => {
  expect(validators.isValidCopDocumentNumber(text, type)).toBe(expected);
});
