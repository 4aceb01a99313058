import CookieManager from '@preeternal/react-native-cookie-manager';
import { SESSION_COOKIE_NAME } from './sessionCookieName';

/** The HTTP client's own cookie store: what stands here goes out with every request. */
export async function readSessionCookie(url: string): Promise<string | undefined> {
  const cookies = await CookieManager.get(url);
  return cookies[SESSION_COOKIE_NAME]?.value || undefined;
}

/** On a phone, only the keychain vouches for who opens the app. */
export const readUnguardedSession = async (_url: string): Promise<string | undefined> => undefined;

/** Android can only remove by name with a recent WebView; with any, an expired cookie replaces it. */
const removeSessionCookie = (url: string) =>
  CookieManager.clearByName(url, SESSION_COOKIE_NAME).catch(() =>
    CookieManager.setFromResponse(url, `${SESSION_COOKIE_NAME}=; Path=/; Max-Age=0`),
  );

export async function writeSessionCookie(url: string, value: string | null): Promise<void> {
  if (value === null) await removeSessionCookie(url);
  else {
    await CookieManager.set(url, {
      name: SESSION_COOKIE_NAME,
      value,
      path: '/',
      secure: url.startsWith('https:'),
      httpOnly: true,
    });
  }
}
