/*
 * Supplies the customer's country and state from the account profile; only the country falls back
 * to the device's.
 */
import { getDefaultCountry } from '@frontend/monorepo-intl-legacy';
import {
  accountProfileCountrySelector,
  accountProfileProvinceSelector,
} from '@frontend/monorepo-user-account-legacy';
import { useState } from 'react';
import { useSelector } from 'react-redux';

/**
 * A failed lookup counts as an unknown country, so it cannot break the render that asks for it.
 */
function readDefaultCountry(): string | undefined {
  try {
    return getDefaultCountry();
  } catch {
    return undefined;
  }
}

/** The country of the customer's profile, and the device's until that is known. */
export function useDeviceCountry(): string | undefined {
  // Passed as an initializer, so later renders do not read it again.
  const [defaultCountry] = useState(readDefaultCountry);
  return useSelector(accountProfileCountrySelector) || defaultCountry;
}

export const useDeviceState = (): string | undefined =>
  useSelector(accountProfileProvinceSelector)?.name;
