import type { PreferenceMap } from '@frontend/zweb-internal-handlers';

/** A stored false, 0 or empty text is a value; only what is missing gives the fallback. */
export const extractAccountPreferencesValue = <Value>(
  preferences: PreferenceMap | null | undefined,
  key: string,
  fallback: Value | null = null,
): Value | null => (preferences?.[key]?.value as Value | null | undefined) ?? fallback;
