import CookieManager from '@preeternal/react-native-cookie-manager';

const DEVICE_COOKIE_NAME = 'vorlan_device';
const LIFETIME_MS = 365 * 24 * 60 * 60 * 1000;

/** Into the HTTP client's own store: from there it goes out with every request to `target`. */
async function setDeviceCookie(target: string, cookie: string): Promise<void> {
  const isSet = await CookieManager.set(target, {
    name: DEVICE_COOKIE_NAME,
    value: cookie,
    path: '/',
    expires: new Date(Date.now() + LIFETIME_MS).toISOString(),
    secure: target.startsWith('https:'),
    httpOnly: true,
  });
  if (!isSet) throw new Error('The cookie store refused the device cookie');
}

export const setIOSCookieInCookieManager = setDeviceCookie;
export const setAndroidCookieInSessionCookieService = setDeviceCookie;
