import { query } from '../operation';
import { selectResult } from '../selectors';

export interface TelemetrySession {
  id: string;
  /** In seconds since the epoch. */
  expires: number;
}

export interface VendorId {
  id: string;
}

export const { getSlid, getSlidCacheKeys, useGetSlid } = query('getSlid', {
  module: 'sessions',
  method: 'GET',
  route: '/slid',
  security: false,
  select: selectResult<TelemetrySession>,
});

export const { getVendorId, getVendorIdCacheKeys, useGetVendorId } = query('getVendorId', {
  module: 'account',
  method: 'GET',
  route: '/account/vendor/id',
  query: ['type', 'preferred_asset_name'],
  select: selectResult<VendorId>,
});
