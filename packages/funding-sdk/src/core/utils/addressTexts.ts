import { sanitizeCryptoAddress } from './cryptoAddress';

/** A name is the address's id in a path, where these two would mean a directory. */
export const sanitizeAddressName = (name: string): string =>
  name === '.' || name === '..' ? ` ${name}` : name;

export const prettifyCryptoAddress = (address: string | undefined): string | undefined =>
  sanitizeCryptoAddress(address);

type UserName = Partial<Record<'first_name' | 'middle_name' | 'last_name', string>>;

export const getUserFullName = (
  { first_name, middle_name, last_name }: UserName,
  { includeMiddleName = true } = {},
): string => [first_name, includeMiddleName && middle_name, last_name].filter(Boolean).join(' ');
