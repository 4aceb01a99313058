import { query } from '../operation';
import { selectResult } from '../selectors';

export interface Preference {
  value: string;
  is_valid: boolean;
}

export type PreferenceMap = Record<string, Preference>;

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
