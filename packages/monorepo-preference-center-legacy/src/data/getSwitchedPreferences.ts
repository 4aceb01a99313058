import {
  type CommunicationPreference,
  PARTIAL_FILL_MOBILE_PUSH_KEYS,
  PARTIAL_FILL_PRIMARY_KEYS,
  PARTIAL_FILL_WEB_PUSH_KEYS,
} from '@frontend/preference-center-core';

const PARTIAL_FILL_MODES = [PARTIAL_FILL_MOBILE_PUSH_KEYS, PARTIAL_FILL_WEB_PUSH_KEYS];

const getModes = (key: string) => PARTIAL_FILL_MODES.find((modes) => modes.includes(key));

/** One row stands for the three ways in which an order's partial fills may be told. */
export const getPreferenceRows = (
  preferences: readonly CommunicationPreference[],
): CommunicationPreference[] =>
  preferences.flatMap((preference) => {
    const modes = getModes(preference.key);
    if (!modes) return preference;
    if (!PARTIAL_FILL_PRIMARY_KEYS.includes(preference.key)) return [];
    const enabled = preferences.some((one) => one.enabled && modes.includes(one.key));
    return { ...preference, enabled };
  });

/** What a press on a row's switch changes. */
export function getSwitchedPreferences({
  key,
  enabled,
}: CommunicationPreference): CommunicationPreference[] {
  const modes = getModes(key) ?? [key];
  return modes.map((mode) => ({ key: mode, enabled: !enabled && mode === key }));
}
