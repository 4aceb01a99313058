/*
 * Rewrites image addresses from content into ones the app can load, with the hosts read from the
 * content settings on each call. Addresses that cannot be read are logged and become undefined
 * rather than throwing.
 */
import { getContentSettings } from '@frontend/content-sdk';
import { getLogger } from '@frontend/logger';

/** Content names images by the vendor's host or over plain HTTP; the app loads neither. */
export function replaceCdnUrl(address: unknown): string | undefined {
  const { assetHost, vendorAssetHost } = getContentSettings();
  try {
    // Throwing here sends a value that is not text down the same path as an unparsable address.
    if (typeof address !== 'string') throw new TypeError('The address is no text');
    if (address.toLowerCase().includes(assetHost)) return address;
    const url = new URL(address);
    url.protocol = 'https:';
    if (url.hostname.toLowerCase() === vendorAssetHost) url.hostname = assetHost;
    // Parsing also normalises the address, so a blank in the path comes back as %20.
    return url.href;
  } catch (error) {
    getLogger('replaceCdnUrl').warn('Invalid URL', { error, extra: { address } });
    return undefined;
  }
}

export interface CardImage {
  /** Absent when the content names no readable address. */
  uri: string | undefined;
}

export const toCardImage = (address: unknown): CardImage => ({ uri: replaceCdnUrl(address) });

export function transformImageSource(source: unknown): string | undefined {
  if (typeof source === 'string') return replaceCdnUrl(source);
  // Such sources give undefined without a log entry, unlike an object that lacks a uri.
  if (typeof source !== 'object' || source === null) return undefined;
  return replaceCdnUrl('uri' in source ? source.uri : undefined);
}
