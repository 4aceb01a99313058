import {
  type BaselRisk,
  type CountryInfo,
  geoData,
  getBaselRisk,
  getCountryInfoV2,
} from '@frontend/zweb-internal-handlers';
import { answer, answerRoute } from '../../core/answer';
import { findIn } from '../../core/input';

/** Probed to tell whether the backend can be reached. */
export const HEALTH_ROUTE = '/meta/health';

/** By country code; every other region is open. */
const RISKS: Record<string, BaselRisk> = {
  IR: { code: 'red', restricted: true },
  KP: { code: 'red', restricted: true },
};

/** The countries and states that the demo customers live in, and a few beside them. */
const COUNTRIES: Record<string, CountryInfo> = {
  US: {
    country_code: 'USA',
    telephone_digits: [10],
    zip_format: '\\d{5}(-\\d{4})?',
    provinces: {
      20: { abbr: 'ME', name: 'Maine' },
      33: { abbr: 'NY', name: 'New York' },
      51: { abbr: 'WY', name: 'Wyoming' },
    },
  },
  DE: { country_code: 'DEU', telephone_digits: [10, 11], zip_format: '\\d{5}', provinces: {} },
  GB: { country_code: 'GBR', telephone_digits: [10], provinces: {} },
};

export const countryInfoOf = (code: string): CountryInfo =>
  findIn(COUNTRIES, code) ?? { country_code: code, telephone_digits: [], provinces: {} };

export const metaAnswers = [
  answer(getCountryInfoV2, ({ path: { countryCode = '' } }) => countryInfoOf(countryCode)),
  answer(geoData, () => ({ cc: 'US' })),
  answerRoute({ method: 'GET', route: HEALTH_ROUTE, security: false }, () => ({ status: 'ok' })),
  answer(
    getBaselRisk,
    ({ path }) => findIn(RISKS, path.region) ?? { code: 'green', restricted: false },
  ),
];
