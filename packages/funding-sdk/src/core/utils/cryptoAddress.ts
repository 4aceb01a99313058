import { keccak_256 } from '@noble/hashes/sha3.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

const EVM_ADDRESS = /^0x([\da-fA-F]{40})$/;

/**
 * The EIP-55 form of an EVM address that is written in one case. In mixed case it is a checksum
 * already, and a wrong one must stay wrong: it is how a typing mistake shows.
 */
export function getAddressChecksumNormalized(address: string): string {
  const digits = EVM_ADDRESS.exec(address)?.[1];
  if (!digits || (/[a-f]/.test(digits) && /[A-F]/.test(digits))) return address;
  const lower = digits.toLowerCase();
  const hash = bytesToHex(keccak_256(utf8ToBytes(lower)));
  return `0x${lower.replace(/[a-f]/g, (letter, place: number) => (hash.charAt(place) >= '8' ? letter.toUpperCase() : letter))}`;
}

export const sanitizeCryptoAddress = (address: string | undefined): string | undefined =>
  address ? getAddressChecksumNormalized(address.replaceAll(' ', '')) : undefined;
