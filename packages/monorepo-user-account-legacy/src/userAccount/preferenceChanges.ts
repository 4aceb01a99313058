/*
 * Lays one change over the known preferences in a new map, marking each changed key valid;
 * undefined preferences count as empty.
 */
import type { PreferenceMap } from '@frontend/zweb-internal-handlers';
import type { PreferenceChange } from './types';

export const withChange = (
  preferences: PreferenceMap | undefined,
  { values }: PreferenceChange,
): PreferenceMap => ({
  ...preferences,
  ...Object.fromEntries(
    Object.entries(values).map(([key, value]) => [key, { value, is_valid: true }]),
  ),
});
