import { requireOptionalNativeModule } from 'expo';

interface StorefrontModule {
  /** Of the store account that is signed in on the device. */
  getCountryCode(): Promise<string | null>;
}

/** Nothing where the build has no such module. */
export const getStorefrontCountry = async (): Promise<string | null | undefined> =>
  requireOptionalNativeModule<StorefrontModule>('VorlanStorefront')?.getCountryCode();
