import { VORLAN_URL } from '@frontend/app-core';

/**
 * An empty setting falls back as well as a missing one, which `??` would not do.
 */
const HOST = process.env.EXPO_PUBLIC_FAVICON_URL || VORLAN_URL;
const ICON_SIZE = 64;

export const getDomainOnly = (url: string): string =>
  url
    .replace(/^https?:\/\//, '')
    .replace(/^www\./, '')
    .replace(/\/.*$/s, '');

/** Nothing where no address can be built. */
export function getFaviconUrl(url: string): string | undefined {
  // `new URL` throws if the host is no valid base address.
  try {
    const address = new URL('/s2/favicons', HOST);
    address.searchParams.set('domain', getDomainOnly(url));
    address.searchParams.set('sz', String(ICON_SIZE));
    return address.href;
  } catch {
    return undefined;
  }
}
