import { useObserved } from '@frontend/hooks';
import { useGeoData } from '@frontend/zweb-internal-handlers';
import { appStore$ } from '../../../base/observables';

/** Where the customer is verified, and where the device's internet address lies. */
export function useCustomerCountries() {
  const kycCountry = useObserved(() => appStore$.profileCountry.get());
  const { data } = useGeoData({
    options: { staleTime: Number.POSITIVE_INFINITY, refetchOnMount: false },
  });
  return { kycCountry, ipCountry: data?.cc };
}
