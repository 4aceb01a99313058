/**
 * Checks the form of Latin American tax numbers, bank accounts, payment keys, phone numbers and
 * identity documents; missing text counts as empty and fails. Length or shape is tested before the
 * arithmetic, because the weighted sums read characters by position. The CPF, CNPJ and CUIT checks
 * strip punctuation first, while the others take the text as written, apart from trimming or
 * capitals in some.
 */
export const removeNonDigitChars = (text: string): string => text.replace(/[^0-9]/g, '');

/**
 * The weights decide how many digits count, so a check digit behind them is left out. Fewer digits
 * than weights would make the sum NaN.
 */
const weightedSum = (digits: string, weights: readonly number[]) =>
  weights.reduce((sum, weight, index) => sum + Number(digits[index]) * weight, 0);

const countDown = (from: number, to: number) =>
  Array.from({ length: from - to + 1 }, (_unused, index) => from - index);

const isOneDigitOnly = (digits: string) => new Set(digits).size === 1;

export function isValidCpf(text = ''): boolean {
  const digits = removeNonDigitChars(text);
  // One repeated digit has to be refused here, since eleven ones, for example, would pass both
  // check digits.
  if (digits.length !== 11 || isOneDigitOnly(digits)) return false;
  // The weights run from length + 1 down to 2, and the second check digit also covers the first. A
  // sum of 295 gives 2950 % 11 = 2; a remainder of 10 becomes 0.
  const checkDigit = (length: number) =>
    ((weightedSum(digits, countDown(length + 1, 2)) * 10) % 11) % 10;
  return [9, 10].every((length) => checkDigit(length) === Number(digits[length]));
}

const CNPJ_WEIGHTS = [6, 5, 4, 3, 2, 9, 8, 7, 6, 5, 4, 3, 2];

export function isValidCnpj(text = ''): boolean {
  const digits = removeNonDigitChars(text);
  if (digits.length !== 14 || isOneDigitOnly(digits)) return false;
  return [12, 13].every((length) => {
    // Sliced from the end, the weights start at 5 for twelve digits and at 6 for thirteen. A
    // remainder of 3 calls for the digit 8, while 0 and 1 call for 0.
    const rest = weightedSum(digits, CNPJ_WEIGHTS.slice(-length)) % 11;
    return (rest < 2 ? 0 : 11 - rest) === Number(digits[length]);
  });
}

export const isValidCpfOrCnpj = (text?: string): boolean => isValidCpf(text) || isValidCnpj(text);

/** In the order in which a key is recognised. Of a tax number only the form counts. */
const PIX_KEY_PATTERNS = {
  cpf: /^\d{11}$/,
  cnpj: /^\d{14}$/,
  phone: /^\+[1-9]\d{2,15}$/,
  email: /^[\w.!#$&'*+/=?^{}~-]+@[a-z\d-]+(\.[a-z\d-]+)*\.[a-z]{2,}$/i,
  random: /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/,
};
type PixKeyKind = keyof typeof PIX_KEY_PATTERNS;

const isPixKeyOf =
  (...kinds: PixKeyKind[]) =>
  (text = ''): boolean =>
    kinds.some((kind) => PIX_KEY_PATTERNS[kind].test(text));

export const isValidPixKey = isPixKeyOf('cpf', 'cnpj', 'phone', 'email', 'random');
export const isValidPixKeyPhone = isPixKeyOf('phone');
export const isValidPixKeyEmail = isPixKeyOf('email');
export const isValidPixKeyRandom = isPixKeyOf('random');

export function isValidCuit(text = ''): boolean {
  const digits = removeNonDigitChars(text);
  if (digits.length !== 11) return false;
  const value = 11 - (weightedSum(digits, [5, 4, 3, 2, 7, 6, 5, 4, 3, 2]) % 11);
  // A remainder of 0 gives 11 and so the digit 0; a remainder of 1 gives 10 and so the digit 9.
  const expected = { 11: 0, 10: 9 }[value] ?? value;
  return expected === Number(digits[10]);
}

/** The digit that brings the sum to a multiple of ten. */
const complementToTen = (sum: number) => (10 - (sum % 10)) % 10;

const CBU_WEIGHTS = [3, 9, 7, 1, 3, 9, 7, 1, 3, 9, 7, 1, 3];

/** The bank and its branch, then the account: each block ends with its own check digit. */
function isValidCbu(digits: string): boolean {
  const hasCheckDigit = (block: string) => {
    // A block of 8 takes the last 7 weights and one of 14 takes all 13, so the check digit itself
    // is not summed.
    const weights = CBU_WEIGHTS.slice(1 - block.length);
    return complementToTen(weightedSum(block, weights)) === Number(block.at(-1));
  };
  return hasCheckDigit(digits.slice(0, 8)) && hasCheckDigit(digits.slice(8));
}

export function isValidCbuCvuAlias(text = ''): boolean {
  const account = text.trim();
  return /^\d{22}$/.test(account) ? isValidCbu(account) : /^[a-z\d_.-]{6,20}$/i.test(account);
}

const CLABE_WEIGHTS = [3, 7, 1];

export function isValidClabe(text = ''): boolean {
  if (!/^\d{18}$/.test(text)) return false;
  // Each product is cut to its last digit before it is added. A sum of 61 calls for the check
  // digit 9.
  const sum = [...text.slice(0, 17)].reduce(
    (total, digit, index) => total + ((Number(digit) * (CLABE_WEIGHTS[index % 3] ?? 0)) % 10),
    0,
  );
  return complementToTen(sum) === Number(text[17]);
}

const sumByPlace = (text: string, alphabet: string) =>
  [...text].reduce(
    (sum, character, index) => sum + alphabet.indexOf(character) * (text.length + 1 - index),
    0,
  );

const DATE = '\\d{2}(0[1-9]|1[0-2])(0[1-9]|[12]\\d|3[01])';
const CURP = new RegExp(
  `^[A-Z][AEIOUX][A-Z]{2}${DATE}[HMX][A-Z]{2}[B-DF-HJ-NP-TV-ZÑ]{3}[A-Z\\d]\\d$`,
);
/**
 * The place of a character is its value, so the order must stay: Ñ counts 24 here but 38 in the
 * RFC alphabet.
 */
const CURP_ALPHABET = '0123456789ABCDEFGHIJKLMNÑOPQRSTUVWXYZ';
const RFC = new RegExp(`^[A-ZÑ&]{3,4}${DATE}[A-Z\\d]{2}[A\\d]$`);
const RFC_ALPHABET = '0123456789ABCDEFGHIJKLMN&OPQRSTUVWXYZ Ñ';

const isValidCurp = (text: string) =>
  CURP.test(text) &&
  complementToTen(sumByPlace(text.slice(0, 17), CURP_ALPHABET)) === Number(text[17]);

/** A company's has one letter less than a person's, and counts as though a blank stood before it. */
function isValidRfc(text: string): boolean {
  if (!RFC.test(text)) return false;
  const rest = sumByPlace(text.slice(0, -1).padStart(12), RFC_ALPHABET) % 11;
  // Remainders 0 and 1 are written as 0 and A; from 2 on the digit is 11 minus the remainder, so 4
  // gives 7.
  return ['0', 'A'][rest] === text.at(-1) || String(11 - rest) === text.at(-1);
}

export function isValidCurpOrRfc(text = ''): boolean {
  const code = text.toUpperCase();
  return isValidCurp(code) || isValidRfc(code);
}

export const isValidCopPhoneNumber = (text = ''): boolean => /^\+[1-9]\d{2,14}$/.test(text.trim());

export const isValidCopAccountNumber = (text = ''): boolean => /^\d{1,20}$/.test(text);

/** What identifies people and companies in Colombia. */
const COP_DOCUMENT_PATTERNS: Readonly<Record<string, RegExp>> = {
  CC: /^\d{6,10}$/,
  TI: /^\d{6,10}$/,
  CE: /^\d{4,9}$/,
  TE: /^\d{4,10}$/,
  DIE: /^[A-Z\d-]{4,15}$/,
  NIT: /^\d{6,10}-?\d$/,
  PP: /^[A-Z\d]{6,20}$/,
};

export function isValidCopDocumentNumber(text = '', documentType = ''): boolean {
  const type = documentType.toUpperCase();
  // A known type decides alone: a CC of five digits fails although the general form below would
  // take it.
  return Object.hasOwn(COP_DOCUMENT_PATTERNS, type)
    ? Boolean(COP_DOCUMENT_PATTERNS[type]?.test(text.toUpperCase()))
    : /^[a-z\d-]{4,20}$/i.test(text);
}
