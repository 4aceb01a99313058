/*
 * Gives the theme and language to pass on to a provider's page.
 */
import { useColorTheme } from '@frontend/design-system-core';
import {
  DISPLAY_LANGUAGE_FALLBACK,
  useDisplayLanguagePreference,
} from '../../../useUserPreference';

/**
 * Compares whole parts of the theme's name, so 'Blue-Dark' is dark and 'Darker' is not.
 */
const useTheme = () =>
  useColorTheme().toLowerCase().split('-').includes('dark') ? 'dark' : 'light';

export function useThemeAndLanguage(enabled: boolean) {
  // The fallback language holds until the preference has loaded.
  const { data: language = DISPLAY_LANGUAGE_FALLBACK } = useDisplayLanguagePreference({ enabled });
  return { language, theme: useTheme() };
}
