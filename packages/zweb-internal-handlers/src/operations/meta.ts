import { query } from '../operation';
import { selectResult } from '../selectors';

export interface GeoData {
  /** Country code of the caller's network location. */
  cc: string;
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
