/*
 * Fetches two identifiers, a telemetry session's and a vendor's, each as a call and as a hook.
 */
import { query } from '../operation';
import { resultOf } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

/**
 * When expires is absent, the reply gives no time at which to renew the id.
 */
const telemetrySession = shape.record({
  id: shape.text,
  expires: shape.optional(shape.unixSeconds, 'none'),
});
export type TelemetrySession = TypeOf<typeof telemetrySession>;

const vendorId = shape.record({ id: shape.text });
export type VendorId = TypeOf<typeof vendorId>;

/**
 * Marked security: false, so it can run before sign-in, unlike getVendorId.
 */
export const { getSlid, getSlidCacheKeys, useGetSlid } = query('getSlid', {
  module: 'sessions',
  method: 'GET',
  route: '/slid',
  security: false,
  select: resultOf(telemetrySession),
});

export const { getVendorId, getVendorIdCacheKeys, useGetVendorId } = query('getVendorId', {
  module: 'account',
  method: 'GET',
  route: '/account/vendor/id',
  query: ['type', 'preferred_asset_name'],
  select: resultOf(vendorId),
});
