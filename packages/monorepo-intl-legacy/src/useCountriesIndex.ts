import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { COUNTRIES_NAMESPACE, countryNames } from './languages/countries';

/** Country code to the country's name in the app language, sorted by name. */
export function useCountriesIndex(): { countries: Record<string, string> } {
  const { t, i18n } = useTranslation(COUNTRIES_NAMESPACE);
  const { language } = i18n;
  return useMemo(() => {
    const names = Object.keys(countryNames).map((code) => [code, t(code)] as const);
    const byName = new Intl.Collator(language);
    names.sort(([, one], [, other]) => byName.compare(one, other));
    return { countries: Object.fromEntries(names) };
  }, [t, language]);
}
