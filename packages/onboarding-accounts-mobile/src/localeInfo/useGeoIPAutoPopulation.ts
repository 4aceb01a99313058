/*
 * Prefills the account store from a location lookup that runs behind a feature flag. The lookup's
 * answer, the stored choice and the flag meet in one effect, which dispatches at most one action
 * per run and relies on the store change to start the next run.
 */
import { useGeoData } from '@frontend/zweb-internal-handlers';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useAccountCreationFeatureFlag } from '../flags';
import { setCountry, setRegion } from '../store/account';
import { countrySelector, regionSelector } from '../store/selectors';
import { isRegionSkipped } from './isRegionSkipped';

export function useGeoIPLocation(enabled: boolean) {
  const { data, isLoading, error } = useGeoData({ options: { enabled } });
  return {
    countryCode: data?.cc,
    regionId: data?.region_id,
    regionAbbr: data?.region_abbr,
    isLoading,
    error,
    hasData: data !== undefined,
  };
}

/** Fills in what the customer has not chosen: first the country, and on its change the region. */
export function useGeoIPAutoPopulation() {
  const dispatch = useDispatch();
  const country = useSelector(countrySelector);
  const region = useSelector(regionSelector);
  const isEnabled = useAccountCreationFeatureFlag('enableGeoIPAutoPopulation');
  const { countryCode, regionId, regionAbbr, ...status } = useGeoIPLocation(isEnabled);
  // A lookup that is off, running, failed or empty must not write to the store.
  const isKnown = isEnabled && !status.isLoading && !status.error && status.hasData;

  useEffect(() => {
    if (!isKnown || !countryCode) return;
    // With nothing chosen and a lookup of US, this run sets US and the next one sets the region.
    // If the customer chose CA, the codes differ and the US region is left out.
    if (!country) dispatch(setCountry(countryCode));
    else if (
      regionId &&
      regionAbbr &&
      country === countryCode &&
      !region &&
      !isRegionSkipped(country)
    ) {
      dispatch(setRegion(regionId, regionAbbr));
    }
  }, [isKnown, countryCode, regionId, regionAbbr, country, region, dispatch]);

  return { ...status, geoIPCountryCode: countryCode, geoIPRegionId: regionId };
}
