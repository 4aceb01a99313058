/*
 * Checks the details of a withdrawal address against the fields its method asks for. A value first
 * has to meet the field's own rules; an IBAN or a network address must then also pass its
 * checksum. Callers can have the first invalid field named, or have a refusal thrown for it.
 */
import type { FundingMethodField } from '@frontend/zweb-internal-handlers';
import { bech32, bech32m, hex } from '@scure/base';
import { Refusal } from '../../core/refusal';
import type { FundingMethod } from './catalogue/method';
import { NETWORKS, type Network } from './catalogue/networks';

const IBAN = /^[A-Z]{2}\d{2}/;
const BECH32 = /^(bc|ltc|addr|cosmos|celestia)1/;

/**
 * The first four characters move to the end and letters become numbers, A as 10 up to Z as 35, so
 * 'DE02' ends the row as 131402. The whole must leave 1 when divided by 97.
 */
function hasIbanChecksum(iban: string): boolean {
  const rotated = iban.slice(4) + iban.slice(0, 4);
  const digits = rotated.replace(/[A-Z]/g, (letter) => String(Number.parseInt(letter, 36)));
  // The digits are tested first because `BigInt` throws on anything else, such as a small letter.
  return /^\d+$/.test(digits) && BigInt(digits) % 97n === 1n;
}

/** An Ethereum address has one only where it is written in mixed case. */
function hasAddressChecksum(address: string): boolean {
  // Passing `false` lifts the codecs' usual limit of 90 characters.
  if (BECH32.test(address))
    return [bech32, bech32m].some((codec) => codec.decodeUnsafe(address, false));
  const digits = address.slice(2);
  // Addresses of other forms, or in a single case, carry no checksum that could be compared here.
  if (!address.startsWith('0x') || !/[a-f]/.test(digits) || !/[A-F]/.test(digits)) return true;
  return NETWORKS.ethereum.toAddress?.(hex.decode(digits)) === address;
}

function fits({ name, required, validate }: FundingMethodField, value: unknown, network?: Network) {
  // Missing and empty count as the same: fine for an optional field, invalid for a required one.
  if (value === undefined || value === '') return !required;
  if (typeof value !== 'string') return false;
  const { type, regex = '', min_length = 0, max_length = Infinity, options } = validate ?? {};
  return (
    value.length >= min_length &&
    value.length <= max_length &&
    new RegExp(regex).test(value) &&
    (type !== 'digits' || /^\d+$/.test(value)) &&
    (options?.some((option) => option.value === value) ?? true) &&
    (name !== 'iban' || !IBAN.test(value) || hasIbanChecksum(value)) &&
    (name !== 'address' || !network || hasAddressChecksum(value))
  );
}

/**
 * Undefined means that nothing is wrong, but also that the method has no fields, which is why
 * `requireAddressInfo` tests for those first.
 */
export const findInvalidField = (
  { fields, network }: FundingMethod,
  given: Record<string, unknown>,
) => fields?.find((field) => !fits(field, given[field.name], network))?.name;

/** The values of the method's fields, and nothing else of the request. */
export function requireAddressInfo(method: FundingMethod, given: Record<string, unknown>) {
  if (!method.fields) throw new Refusal('Invalid arguments', { field: 'method' });
  const field = findInvalidField(method, given);
  if (field) throw new Refusal('Invalid address', { field, msg: `Malformed ${field}` });
  return Object.fromEntries(
    method.fields.filter(({ name }) => given[name]).map(({ name }) => [name, String(given[name])]),
  );
}
