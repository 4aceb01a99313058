import { hasText } from './languages/countries/texts';

/** The code under which a country's risk is asked for; nothing for a code that is no country. */
export const getCountryCodeForBaselRisk = (country: string | undefined): string | undefined => {
  const code = country?.toUpperCase() ?? '';
  return hasText(`COUNTRY.${code}`) ? code : undefined;
};
