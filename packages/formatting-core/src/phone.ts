import {
  type CountryCode,
  getCountryCallingCode,
  isSupportedCountry,
  parsePhoneNumberFromString,
} from 'libphonenumber-js/min';

export interface PhoneNumber {
  /** A plus and digits, as it is sent and dialled from anywhere. */
  international: string;
  /** The same, grouped as people read it. */
  shown: string;
  /** Unknown for a code that several countries share, until the number tells them apart. */
  country: string | undefined;
}

const toCountry = (code: string | null | undefined): CountryCode | undefined =>
  code && isSupportedCountry(code) ? code : undefined;

/**
 * Reads a number as people type it: with a country code, or as it is written within `country`.
 * Nothing for a text that can't be a whole number.
 */
export function readPhoneNumber(typed: string, country?: string | null): PhoneNumber | undefined {
  const number = parsePhoneNumberFromString(typed, {
    defaultCountry: toCountry(country),
    extract: false,
  });
  if (!number?.isPossible()) return undefined;
  return {
    international: number.number,
    shown: number.formatInternational(),
    country: number.country,
  };
}

/** "+49" */
export function getCallingCode(country: string | null | undefined): string | undefined {
  const known = toCountry(country);
  return known && `+${getCountryCallingCode(known)}`;
}
