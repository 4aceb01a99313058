export const MIN_ACCOUNT_NUMBER_LENGTH = 3;
export const MAX_ACCOUNT_NUMBER_LENGTH = 20;

/** Letters, digits and single spaces: brokers compare names in no other characters. */
export const transliterateToASCII = (text = ''): string =>
  text
    .normalize('NFKD')
    .replace(/[^A-Za-z0-9 \t-\r]/g, '')
    .replace(/\s+/g, ' ')
    .trim();

export const sanitizeWholeNumberInput = (value: unknown): string =>
  typeof value === 'string' ? value.replace(/\D/g, '').replace(/^0+/, '') : '';
