/*
 * Works out which languages the customer may choose and which one is current, and carries out a
 * change. The customer's countries narrow the enabled languages to a list of codes, and
 * getLanguageChoice matches it against the locale and language in the store. Selecting dispatches
 * a new locale, which comes back through the same selectors.
 */
import { appLanguageSelector, localeSelector, setAppLocale } from '@frontend/app-core';
import { createEventChannel } from '@frontend/hooks';
import {
  type SupportedLanguage,
  supportedLanguages,
  translationService,
  useEnabledLanguages,
} from '@frontend/monorepo-intl-legacy';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useDispatch, useSelector } from 'react-redux';
import { useCustomerCountries } from './useCustomerCountries';

export const languageChosen = createEventChannel();

/** The languages with these codes by name, and the one among them that the app speaks. */
export function getLanguageChoice(codes: readonly string[], locale: string, language: string) {
  // The full locale is tried before the language: de-CH with only "de" on offer gives "de". The
  // fallback "en" need not be among the codes, so the selected language can be absent from the
  // available ones.
  const selectedCode = [locale, language].find((code) => codes.includes(code)) ?? 'en';
  return {
    selectedLanguage: codes.length > 0 ? supportedLanguages[selectedCode] : undefined,
    availableLanguages: codes
      .flatMap((code) => supportedLanguages[code] ?? [])
      .sort((first, second) => first.displayName.localeCompare(second.displayName)),
  };
}

export function useSelectLanguage() {
  const dispatch = useDispatch();
  const codes = translationService.availableLanguages(useEnabledLanguages(useCustomerCountries()));
  const choice = getLanguageChoice(
    codes,
    useSelector(localeSelector),
    useSelector(appLanguageSelector),
  );

  function selectLanguage({ monorepoCode, phraseCode }: SupportedLanguage): void {
    // Read before the dispatch, while the choice still holds the old language; empty if there was
    // none.
    const from = choice.selectedLanguage?.monorepoCode ?? '';
    void trackingPlan.appLanguageSwitched({ from, to: monorepoCode });
    languageChosen.emit();
    dispatch(setAppLocale(phraseCode));
  }

  return { ...choice, selectLanguage };
}
