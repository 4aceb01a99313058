/**
 * Splits an IBAN into space-separated groups of four, so 'DE8937' becomes 'DE89 37'.
 */
export const formatIBAN = (iban = ''): string => iban.match(/.{1,4}/gs)?.join(' ') ?? '';
