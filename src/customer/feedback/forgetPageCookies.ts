import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { getLogger } from '@frontend/logger';
import CookieManager from '@preeternal/react-native-cookie-manager';

async function forget(url: string): Promise<void> {
  const names = Object.keys(await CookieManager.get(url));
  await Promise.all(names.map((name) => CookieManager.clearByName(url, name)));
}

/** Android has one store for all pages and for the app's own cookies, which must stay. */
export function forgetPageCookies(url: string): void {
  if (new URL(url).host === new URL(VORLAN_IAPI_URL).host) return;
  forget(url).catch((error) =>
    getLogger('feedback').warn('A page’s cookies could not be removed', { error }),
  );
}
