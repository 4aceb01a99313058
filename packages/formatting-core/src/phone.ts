import {
  type CountryCode,
  getCountryCallingCode,
  isSupportedCountry,
  parsePhoneNumberFromString,
} from 'libphonenumber-js/min';
import { useState } from 'react';

export interface PhoneNumber {
  /** A plus and digits, as it is sent and dialled from anywhere. */
  international: string;
  /** The same, grouped as people read it. */
  shown: string;
  /** As it is written within its country. */
  national: string;
  /** Unknown for a code that several countries share, until the number tells them apart. */
  country: string | undefined;
}

const toCountry = (code: string | null | undefined): CountryCode | undefined =>
  code && isSupportedCountry(code) ? code : undefined;

/** Address books copy numbers between marks of the writing direction. */
const INVISIBLE = /[\u200b-\u200f\u202a-\u202e\u2060-\u2069\ufeff]/g;

/**
 * Reads a number as people type it: with a country code, or as it is written within `country`.
 * Nothing for a text that can't be a whole number.
 */
export function readPhoneNumber(typed: string, country?: string | null): PhoneNumber | undefined {
  const number = parsePhoneNumberFromString(typed.replace(INVISIBLE, '').trim(), {
    defaultCountry: toCountry(country),
    extract: false,
  });
  if (!number?.isPossible()) return undefined;
  return {
    international: number.number,
    shown: number.formatInternational(),
    national: number.formatNational(),
    country: number.country,
  };
}

/** "+49" */
export function getCallingCode(country: string | null | undefined): string | undefined {
  const known = toCountry(country);
  return known && `+${getCountryCallingCode(known)}`;
}

interface TypedPhoneNumber {
  /** The international form, or whatever was typed while that is no whole number. */
  value: string;
  onChange: (value: string) => void;
  /** Whose way of writing a number without a country code is understood. */
  country: string | undefined;
  /** How a number is written that wasn't typed here. */
  form?: 'shown' | 'national';
}

/** For a field that takes a number as people write it: its text stays as it was typed. */
export function useTypedPhoneNumber(field: TypedPhoneNumber) {
  const { value, onChange, country, form = 'shown' } = field;
  const [typed, setTyped] = useState('');
  const toValue = (text: string, of = country) => readPhoneNumber(text, of)?.international ?? text;
  return {
    text: toValue(typed) === value ? typed : (readPhoneNumber(value)?.[form] ?? value),
    /** In the way of the country that has just been chosen, where one has. */
    onType(text: string, of = country) {
      setTyped(text);
      onChange(toValue(text, of));
    },
  };
}
