/*
 * Tests of where a caller lives, curried so that a catalogue entry can hold one and apply it
 * later.
 */
import { EEA_COUNTRIES } from '@frontend/funding-sdk/constants';
import { countryOf } from '../../account/answers';
import type { Caller } from '../situations';

export const livesIn =
  (...countries: string[]) =>
  (caller: Caller) =>
    countries.includes(countryOf(caller));

export const livesOutside = (country: string) => (caller: Caller) => countryOf(caller) !== country;

export const livesInEurope = livesIn(...EEA_COUNTRIES, 'CH', 'GB');
