import { useMemo } from 'react';
import { english, hasText, useTranslation } from './languages/countries/texts';

/** Country code to the country's name in the app language, sorted by name. */
export function useCountriesIndex(): { countries: Record<string, string> } {
  const { t, language } = useTranslation();
  return useMemo(() => {
    const names = Object.keys(english)
      .filter(hasText)
      .map((key) => [key.replace('COUNTRY.', ''), t(key)] as const);
    const byName = new Intl.Collator(language);
    names.sort(([, one], [, other]) => byName.compare(one, other));
    return { countries: Object.fromEntries(names) };
  }, [t, language]);
}
