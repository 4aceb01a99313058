/*
 * Answers with the visitor's country, which is "US" for everybody, and with the customer's
 * preferences. Each account has its own map of preferences in the world's state, filled from the
 * defaults at the first request. createKeyFilter then picks the entries that the query asks for.
 */
import { geoData, getPreferences } from '@frontend/zweb-internal-handlers';
import { answer } from '../core/answer';
import { worldState } from '../core/world';

const preferencesState = worldState(() => new Map<string, Map<string, string>>());

const DEFAULT_PREFERENCES = { 'settings.language': 'en-US', user_lifecycle: 'active' };

/** Keys are names, patterns ending in "*", or either with a "!" before it to leave them out. */
function createKeyFilter(keys: unknown): (key: string) => boolean {
  // Keys may come as a list or as one text with commas; without any, "*" stands for all.
  const patterns = (Array.isArray(keys) ? keys : String(keys ?? '*').split(',')).map(String);
  const matches = (pattern: string, key: string) =>
    pattern.endsWith('*') ? key.startsWith(pattern.slice(0, -1)) : key === pattern;
  const isExcluded = (key: string) =>
    patterns.some((pattern) => pattern.startsWith('!') && matches(pattern.slice(1), key));
  // A key needs a pattern for it and none against it. "*,!user_lifecycle" gives the language
  // alone, while exclusions without a pattern such as "*" beside them pick nothing.
  return (key) => patterns.some((pattern) => matches(pattern, key)) && !isExcluded(key);
}

export const accountAnswers = [
  answer(geoData, () => ({ cc: 'US' })),
  answer(getPreferences, ({ world, customer, query }) => {
    const preferences = preferencesState(world);
    const own = preferences.get(customer.accountId) ?? new Map(Object.entries(DEFAULT_PREFERENCES));
    preferences.set(customer.accountId, own);
    const isWanted = createKeyFilter(query.keys);
    return Object.fromEntries(
      [...own]
        .filter(([key]) => isWanted(key))
        .map(([key, value]) => [key, { value, is_valid: true }]),
    );
  }),
];
