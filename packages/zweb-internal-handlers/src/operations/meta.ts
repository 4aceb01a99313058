import { operation, query } from '../operation';
import { selectResult } from '../selectors';

export interface GeoData {
  /** Country code of the caller's network location. */
  cc: string;
}

export interface CountryInfo {
  /** Three letters. */
  country_code: string;
  /** Lengths that a national phone number may have. */
  telephone_digits: number[];
  /** Pattern of the country's post codes, without anchors. */
  zip_format?: string;
  provinces: Record<string, { abbr: string; name: string }>;
}

export interface BaselRisk {
  /** A colour: "green" for no risk. */
  code: string;
  restricted: boolean;
}

export const { geoData, geoDataCacheKeys, createGeoDataQueryOptions, useGeoData } = query(
  'geoData',
  {
    module: 'meta',
    method: 'GET',
    route: '/meta/geo',
    security: false,
    select: selectResult<GeoData>,
  },
);

export const {
  getCountryInfoV2,
  getCountryInfoV2CacheKeys,
  createGetCountryInfoV2QueryOptions,
  useGetCountryInfoV2,
} = query('getCountryInfoV2', {
  module: 'meta',
  method: 'GET',
  route: '/countries/{countryCode}',
  security: false,
  select: selectResult<CountryInfo>,
});

export const { getBaselRisk } = operation('getBaselRisk', {
  module: 'account',
  method: 'GET',
  route: '/basel-risk/{region}',
  security: false,
  select: selectResult<BaselRisk>,
});
