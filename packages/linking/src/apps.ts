import { Linking } from 'react-native';
import { type AppKey, AppSchemes, appStoreIds } from './addresses';
import type { LinkParameters } from './openInAppBrowser';
import { getStoreListing } from './storeListing';

export async function openStore(app: AppKey, query?: LinkParameters): Promise<void> {
  const { storeLink, pageLink } = getStoreListing(appStoreIds[app], query);
  const hasStoreApp = storeLink !== undefined && (await Linking.canOpenURL(storeLink));
  await Linking.openURL(hasStoreApp ? storeLink : pageLink);
}

/** Customers rate the app on its store listing. */
export const rateApp = (app: AppKey) => openStore(app);

/** Opens a link in another of the maker's apps, or its store listing when it is not installed. */
export async function openApp(app: AppKey, link = AppSchemes[app].urlScheme): Promise<void> {
  // A browser, which has no store app either, doesn't say that nobody took the link.
  if (!getStoreListing(appStoreIds[app]).storeLink) return openStore(app);
  try {
    await Linking.openURL(link);
  } catch {
    await openStore(app);
  }
}

export const PRO_SCHEME = AppSchemes['vorlan-pro'].urlScheme;

export const openPro = (link: string) => openApp('vorlan-pro', link);
