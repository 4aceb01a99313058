import { operation, query } from '../operation';
import { resultOf } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

const location = shape.record({
  /** Country code of the caller's network location. */
  cc: shape.text,
  /** In the numbering of the country's `provinces`. */
  region_id: shape.optional(shape.number),
  region_abbr: shape.optional(shape.text),
});

const countryInfo = shape.record({
  /** Three letters. */
  country_code: shape.text,
  /** Lengths that a national phone number may have. */
  telephone_digits: shape.optional(shape.list(shape.number)),
  /** Pattern of the country's post codes, without anchors. */
  zip_format: shape.optional(shape.text),
  provinces: shape.table(shape.record({ abbr: shape.text, name: shape.text })),
});
export type CountryInfo = TypeOf<typeof countryInfo>;

const baselRisk = shape.record({
  /** A colour: "green" for no risk. */
  code: shape.optional(shape.text, 'none'),
  restricted: shape.optional(shape.boolean, 'none'),
});
export type BaselRisk = TypeOf<typeof baselRisk>;

export const { geoData, geoDataCacheKeys, createGeoDataQueryOptions, useGeoData } = query(
  'geoData',
  {
    module: 'meta',
    method: 'GET',
    route: '/meta/geo',
    security: false,
    select: resultOf(location),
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
  select: resultOf(countryInfo),
});

export const { getBaselRisk } = operation('getBaselRisk', {
  module: 'account',
  method: 'GET',
  route: '/basel-risk/{region}',
  security: false,
  select: resultOf(baselRisk),
});
