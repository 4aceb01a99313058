import { queryRequestParam } from '@frontend/app-core';
import { selectResult } from '@frontend/zweb-internal-handlers';
import { useGetPreferences } from './operations';
import { requestOptions } from './requestOptions';

export const DISPLAY_CURRENCY_PREFERENCE_KEY = 'global.display_currency';
export const DISPLAY_LANGUAGE_PREFERENCE_KEY = 'global.language';
export const DISPLAY_LANGUAGE_FALLBACK = 'en-US';

/** Always asked for together, so that their readers share one request. */
const PREFERENCE_KEYS = [DISPLAY_CURRENCY_PREFERENCE_KEY, DISPLAY_LANGUAGE_PREFERENCE_KEY] as const;

export const useUserPreference = (
  key: (typeof PREFERENCE_KEYS)[number],
  { enabled = true }: { enabled?: boolean } = {},
) =>
  useGetPreferences({
    params: { query: { keys: PREFERENCE_KEYS, ...queryRequestParam }, options: requestOptions },
    options: {
      enabled,
      select: (answer) => {
        const entry = selectResult(answer)?.[key];
        return entry?.is_valid ? entry.value : undefined;
      },
    },
  });

export const useDisplayCurrencyPreference = (options?: { enabled?: boolean }) =>
  useUserPreference(DISPLAY_CURRENCY_PREFERENCE_KEY, options);

export const useDisplayLanguagePreference = (options?: { enabled?: boolean }) =>
  useUserPreference(DISPLAY_LANGUAGE_PREFERENCE_KEY, options);
