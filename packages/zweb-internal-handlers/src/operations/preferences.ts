import { operation, query } from '../operation';
import { payload } from '../row';
import { resultOf, selectResult } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

const preference = shape.record({
  /** As it was stored: any JSON value. */
  value: shape.unchecked(),
  is_valid: shape.optional(shape.boolean),
});
export type Preference = TypeOf<typeof preference>;

export type PreferenceMap = Record<string, Preference>;

export interface CommunicationPreferences {
  /** A key ends with its channel. */
  preferences: { key: string; enabled: boolean }[];
  active_bundle_id: string;
}

export const {
  getPreferences,
  getPreferencesCacheKeys,
  createGetPreferencesQueryOptions,
  useGetPreferences,
} = query('getPreferences', {
  module: 'preferences',
  method: 'GET',
  route: '/preferences',
  query: ['keys', 'preferred_asset_name'],
  required: true,
  // No result means that nothing is stored.
  select: resultOf(shape.either(shape.table(preference), shape.exactly(undefined))),
});

export const { updatePreferences } = operation('updatePreferences', {
  module: 'preferences',
  method: 'PUT',
  route: '/preferences',
  body: payload<Record<string, unknown>>(),
  select: selectResult<unknown>,
});

export const {
  getUserCommunicationPreferences,
  getUserCommunicationPreferencesCacheKeys,
  createGetUserCommunicationPreferencesQueryOptions,
  useGetUserCommunicationPreferences,
} = query('getUserCommunicationPreferences', {
  module: 'communicationPreferences',
  method: 'GET',
  route: '/communications/preferences',
  query: ['product', 'platform', 'preferred_asset_name'],
  select: selectResult<CommunicationPreferences>,
});

export const {
  getUserNotificationPreferences,
  getUserNotificationPreferencesCacheKeys,
  createGetUserNotificationPreferencesQueryOptions,
  useGetUserNotificationPreferences,
} = query('getUserNotificationPreferences', {
  module: 'communicationPreferences',
  method: 'GET',
  route: '/communications/notifications',
  select: selectResult<unknown>,
});
