/*
 * Finds the user's store region and reports the start, success or failure of the search to
 * tracking. A failed lookup ends in the device's country instead of a rejection.
 */
import { isRecord } from '@frontend/guards';
import { DEFAULT_USER_DATA, trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { getStorefrontCountry } from './storefront';

const DEFAULT_MESSAGE = 'Error getting users app store region';

/**
 * Anything may be thrown, so fields are read only from errors and records; null and empty text
 * count as absent, while a code of 0 is kept as '0'.
 */
const readText = (error: unknown, name: 'message' | 'code') => {
  const value = error instanceof Error || isRecord(error) ? Reflect.get(error, name) : undefined;
  return value === undefined || value === null || value === '' ? undefined : String(value);
};

/** The country in whose app store the user shops, else the device's. Never fails. */
export async function getNormalizedStoreRegion(): Promise<string | undefined> {
  const deviceCountry = DEFAULT_USER_DATA['Device Country'];
  try {
    void trackingPlan.storeRegionFetchStarted();
    const storefront = await getStorefrontCountry();
    // An empty or blank code must fall back too, which ?? would not do: ' gb ' gives 'GB', ''
    // gives the device's country.
    const region = storefront?.trim().toUpperCase() || deviceCountry;
    void trackingPlan.storeRegionFetchSucceeded({ countryCode: region ?? 'unknown' });
    return region;
  } catch (error) {
    if (error) {
      void trackingPlan.storeRegionFetchFailed({
        errorMessage: readText(error, 'message') ?? DEFAULT_MESSAGE,
        errorCode: readText(error, 'code') ?? '0',
      });
    }
    return deviceCountry;
  }
}
