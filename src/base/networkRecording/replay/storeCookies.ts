import CookieManager from '@preeternal/react-native-cookie-manager';
import { parseSetCookies, type SetCookie } from '../utils/parseSetCookies';

function isRemoval({ attributes }: SetCookie, recordedAt: string): boolean {
  const { 'max-age': maxAge, expires } = attributes;
  if (maxAge !== undefined) return Number(maxAge) <= 0;
  return typeof expires === 'string' && Date.parse(expires) <= Date.parse(recordedAt);
}

/**
 * Does for a replayed answer what the phone's HTTP client does for a real one. How long a cookie
 * was to live is left out: by now it may be over.
 */
export async function storeCookies(url: string, header: string, recordedAt: string): Promise<void> {
  for (const cookie of parseSetCookies(header)) {
    const { name, value, attributes } = cookie;
    const end = isRemoval(cookie, recordedAt) ? '; Max-Age=0' : '';
    await CookieManager.setFromResponse(
      url,
      `${name}=${value}; Path=${attributes.path ?? '/'}${end}`,
    );
  }
}
