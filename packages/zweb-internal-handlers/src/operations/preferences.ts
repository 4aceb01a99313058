/*
 * Reads and writes two separate kinds of settings: free-form values at `/preferences`, and
 * switches for messages under `/communications`. Reads are made with `query`, which also yields
 * cache keys, query options and a hook. Writes are made with `operation` and select
 * `withoutContent`, so the state after a change has to come from the matching read.
 */
import { operation, query } from '../operation';
import { payload } from '../row';
import { resultIfAny, resultOf, selectResult, withoutContent } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

/**
 * Nothing about `value` is verified, so whoever reads it must test its type before use.
 */
const preference = shape.record({
  /** As it was stored: any JSON value. */
  value: shape.unchecked(),
  is_valid: shape.optional(shape.boolean, 'none'),
});
export type Preference = TypeOf<typeof preference>;

export type PreferenceMap = Record<string, Preference>;

const communicationPreference = shape.record({
  /** Ends with the channel. */
  key: shape.text,
  enabled: shape.boolean,
});
export type CommunicationPreference = TypeOf<typeof communicationPreference>;

/**
 * A missing list becomes an empty one, so readers can loop over it without a test. A missing
 * bundle id stays missing.
 */
const communicationPreferences = shape.record({
  preferences: shape.optional(shape.ordered(shape.list(communicationPreference)), 'none', []),
  active_bundle_id: shape.optional(shape.text, 'none'),
});
export type CommunicationPreferences = TypeOf<typeof communicationPreferences>;

/** The others stay as they are. */
export interface PreferenceChanges {
  preferences: CommunicationPreference[];
}

interface BundleChoice {
  preference_bundle_id: string;
  preference_center?: string;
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
  // No result means that nothing is stored, and so does `null` for one of them.
  select: resultIfAny(shape.table(shape.optional(preference, 'none'))),
});

/**
 * The body's type accepts any object, so the compiler catches neither a misspelt key nor a wrong
 * value.
 */
export const { updatePreferences } = operation('updatePreferences', {
  module: 'preferences',
  method: 'PUT',
  route: '/preferences',
  body: payload<Record<string, unknown>>(),
  select: withoutContent,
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
  select: resultOf(communicationPreferences),
});

/**
 * To switch off one key, send a list with just that entry and `enabled: false`; the rest need not
 * be read and sent again.
 */
export const { updateUserCommunicationPreferences } = operation(
  'updateUserCommunicationPreferences',
  {
    module: 'communicationPreferences',
    method: 'PUT',
    route: '/communications/preferences',
    body: payload<PreferenceChanges>(),
    select: withoutContent,
  },
);

export const { applyUserCommunicationPreferenceBundle } = operation(
  'applyUserCommunicationPreferenceBundle',
  {
    module: 'communicationPreferences',
    method: 'POST',
    route: '/communications/preferences/bundle',
    body: payload<BundleChoice>(),
    select: withoutContent,
  },
);

/**
 * The answer is typed `unknown` and has no shape here, so callers have to narrow it themselves.
 */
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
