/*
 * Answers what the app asks about places: a country's address format, where the visitor is, how
 * risky a region is, and whether the backend is up. Tables hold the known cases, and a lookup that
 * finds nothing gets a permissive default, not an error.
 */
import {
  type BaselRisk,
  type CountryInfo,
  geoData,
  getBaselRisk,
  getCountryInfoV2,
} from '@frontend/zweb-internal-handlers';
import { answer, answerRoute } from '../../core/answer';
import { findIn } from '../../core/input';
import { CANADIAN_PROVINCES, US_STATES } from './provinces';

/** Probed to tell whether the backend can be reached. */
export const HEALTH_ROUTE = '/meta/health';

/** By country code, and for the United States by state; every other region is open. */
const RISKS: Record<string, BaselRisk> = {
  AF: { code: 'red', restricted: false },
  US_WA: { code: 'red', restricted: true },
  IR: { code: 'red', restricted: true },
  KP: { code: 'red', restricted: true },
};

/** The countries and states that the demo customers live in, and a few beside them. */
const COUNTRIES: Record<string, CountryInfo> = {
  US: {
    country_code: 'USA',
    telephone_digits: [10],
    zip_format: '\\d{5}(-\\d{4})?',
    provinces: US_STATES,
  },
  CA: { country_code: 'CAN', telephone_digits: [10], provinces: CANADIAN_PROVINCES },
  DE: { country_code: 'DEU', telephone_digits: [10, 11], zip_format: '\\d{5}', provinces: {} },
  GB: { country_code: 'GBR', telephone_digits: [10], provinces: {} },
};

/**
 * An unlisted country gets back the code it was asked for, with no digit counts or provinces.
 */
export const countryInfoOf = (code: string): CountryInfo =>
  findIn(COUNTRIES, code) ?? { country_code: code, telephone_digits: [], provinces: {} };

/**
 * Codes are split at single spaces, so the first line must keep its trailing space: without it KM
 * and KN would fuse into one entry.
 */
const WITHOUT_POSTAL_CODES = new Set(
  (
    'AE AG AO AW BF BI BJ BO BQ BS BW BZ CD CF CG CI CK CM CW DJ DM ER FJ GA GD GM GQ GY HK KI KM ' +
    'KN KP LY ML MO MR MW NR NU QA RW SB SC SL SR ST SX SY TD TG TK TL TO TV UG VU YE ZW'
  ).split(' '),
);

export const hasPostalCodes = (country: string): boolean => !WITHOUT_POSTAL_CODES.has(country);

export function findProvince(country: string, wanted: string | undefined) {
  const provinces = Object.entries(countryInfoOf(country).provinces);
  // The empty list lets the destructuring go on when no name matches, and the result is then
  // undefined.
  const [id, province] = provinces.find(([, { name }]) => name === wanted) ?? [];
  return province && { ...province, id: Number(id) };
}

/**
 * US_WA is restricted while a bare US is green, so a caller has to add the state.
 */
export const riskOf = (region: unknown): BaselRisk =>
  findIn(RISKS, region) ?? { code: 'green', restricted: false };

export const metaAnswers = [
  answer(getCountryInfoV2, ({ path: { countryCode = '' } }) => countryInfoOf(countryCode)),
  answer(geoData, () => ({ cc: 'US', region_id: 51, region_abbr: 'WY' })),
  answerRoute({ method: 'GET', route: HEALTH_ROUTE, security: false }, () => ({ status: 'ok' })),
  answer(getBaselRisk, ({ path }) => riskOf(path.region)),
];
