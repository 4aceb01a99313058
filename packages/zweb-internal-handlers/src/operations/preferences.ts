import { operation, query } from '../operation';
import { selectResult } from '../selectors';

export interface Preference {
  /** As it was stored: any JSON value. */
  value: unknown;
  is_valid: boolean;
}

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
  select: selectResult<PreferenceMap>,
});

export const { updatePreferences } = operation('updatePreferences', {
  module: 'preferences',
  method: 'PUT',
  route: '/preferences',
  body: true,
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
