/*
 * Gives the customer's country and, for the countries listed here, the province's abbreviation.
 * The profile holds the province as an id, which is looked up in the country's data.
 */
import {
  accountProfileCountrySelector,
  accountProfileProvinceSelector,
} from '@frontend/monorepo-user-account-legacy';
import { useGetCountryInfoV2 } from '@frontend/zweb-internal-handlers';
import { useSelector } from 'react-redux';

const COUNTRIES_WITH_PROVINCES = ['US', 'CA'];

/** Where the customer lives, in the codes that plans name regions by. */
export function useUserGeo(): { country: string | undefined; province: string | undefined } {
  const country = useSelector(accountProfileCountrySelector);
  const province = useSelector(accountProfileProvinceSelector);
  const hasProvinces = country !== undefined && COUNTRIES_WITH_PROVINCES.includes(country);
  const { data } = useGetCountryInfoV2({
    params: { path: { countryCode: country ?? '' } },
    options: { enabled: hasProvinces },
  });
  const id = province?.id;
  // The province also stays undefined while the country's data loads, or if the id is not in it.
  const isKnown = hasProvinces && id !== undefined;
  return { country, province: isKnown ? data?.provinces[id]?.abbr : undefined };
}
