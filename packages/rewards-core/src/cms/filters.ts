/*
 * Decides which content records suit the current app, account and build. Each filter hook returns
 * a predicate for one field of a record. The country and age predicates are rebuilt when the
 * account data changes; the others are fixed functions, of which the product filter takes the app
 * flags at load, and the draft and version filters read the configuration at each call. A missing
 * field fails the country, age and product filters but passes those for drafts and versions.
 */
import { coerceVersion, isVersionAtLeast } from '@frontend/content-sdk';
import { isConsumer, isPay, isPro } from '@frontend/design-system-core';
import { backendNow } from '@frontend/zweb-request';
import { useCallback } from 'react';
import { APP_VERSION, IS_DEV, IS_UAT_ENV } from '../appConstants';
import { useAccountCreationTime, useUserCountry } from './account';

export type AppSlug = 'pro' | 'consumer' | 'pay';

export function getAppSlug(): AppSlug | undefined {
  if (isPro) return 'pro';
  if (isConsumer) return 'consumer';
  return isPay ? 'pay' : undefined;
}

export const useAppSlug = getAppSlug;

export function useCountryCmsFilter() {
  const userCountry = useUserCountry().toUpperCase();
  return useCallback(
    (countries: readonly string[] | undefined): boolean =>
      countries?.some((country) => country.toUpperCase() === userCountry) ?? false,
    [userCountry],
  );
}

const passesDraft = (draft: unknown): boolean => IS_DEV() || IS_UAT_ENV() || draft !== true;

export const useDraftCmsFilter = () => passesDraft;

/** The pay app goes by its own name here. */
const APPS_BY_PRODUCT: ReadonlyMap<string | undefined, boolean> = new Map([
  ['consumer', isConsumer],
  ['pro', isPro],
  ['bixo', isPay],
  ['consumer-pro', isConsumer || isPro],
]);

const passesProduct = (product: string | undefined): boolean =>
  APPS_BY_PRODUCT.get(product) ?? false;

export const useProductCmsFilter = () => passesProduct;

/** For records that are meant for accounts younger than so many seconds. */
export function useAccountCreationCmsFilter() {
  const createdAt = useAccountCreationTime();
  // The limit is exclusive, and a limit of 0 or a missing one lets nobody in.
  return useCallback(
    (ageLimit: number | undefined): boolean =>
      createdAt > 0 && Boolean(ageLimit) && backendNow() < createdAt + Number(ageLimit) * 1000,
    [createdAt],
  );
}

function passesAppVersion(minimumVersion: string | undefined): boolean {
  const version = coerceVersion(APP_VERSION() ?? '');
  const minimum = coerceVersion(minimumVersion ?? '');
  // Where either side gives no usable version, the record passes rather than being hidden.
  return !version || !minimum || isVersionAtLeast(version, minimum);
}

export const useAppVersionCmsFilter = () => passesAppVersion;
