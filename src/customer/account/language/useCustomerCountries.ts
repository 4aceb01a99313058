import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import { useGeoData } from '@frontend/zweb-internal-handlers';
import { useSelector } from 'react-redux';

/** Where the customer is verified, and where the device's internet address lies. */
export function useCustomerCountries() {
  const kycCountry = useSelector(accountProfileCountrySelector) || undefined;
  const { data } = useGeoData({
    options: { staleTime: Number.POSITIVE_INFINITY, refetchOnMount: false },
  });
  return { kycCountry, ipCountry: data?.cc };
}
