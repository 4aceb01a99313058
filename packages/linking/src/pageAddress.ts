import { VORLAN_IAPI_URL } from '@frontend/app-core';

/** Of the backend: only one on a developer's machine answers without encryption. */
export const isOwnPage = (url: string): boolean =>
  new URL(url).origin === new URL(VORLAN_IAPI_URL).origin;

/**
 * Lets through encrypted pages only. It throws for anything else, such as "javascript:", which a
 * browser would run as the app's own.
 */
export function toPageAddress(url: string): string {
  if (isOwnPage(url)) return url;
  if (!/^https?:$/.test(new URL(url).protocol)) throw new Error('This address is no page');
  return url.replace(/^\s*http:/i, 'https:');
}
