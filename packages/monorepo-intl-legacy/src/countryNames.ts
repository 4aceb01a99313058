import { COUNTRY_BY_CODE } from './countryByCode';

/** "BosniaandHerzegovina" reads "Bosnia and Herzegovina". */
export const formatCountryDisplayName = (name: string): string =>
  name
    .replace(/([a-z])and([A-Z])/g, '$1 and $2')
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1 $2');

export function getCountryDisplayName(code: string | undefined): string | undefined {
  if (!code) return undefined;
  const name = COUNTRY_BY_CODE[code.trim().toUpperCase()]?.name;
  return name ? formatCountryDisplayName(name) : code;
}
