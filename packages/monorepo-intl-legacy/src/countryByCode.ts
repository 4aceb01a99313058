import { english } from './languages/countries/texts';

/** In English, for code outside screens; `useCountriesIndex` follows the language. */
export const COUNTRY_BY_CODE: Readonly<Partial<Record<string, { name: string }>>> =
  Object.fromEntries(
    Object.entries(english).map(([key, name]) => [key.replace('COUNTRY.', ''), { name }]),
  );
