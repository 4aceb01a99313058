/*
 * Checks the given or configured base URL, gives it back in normalized form without slashes at its
 * end, and joins paths to a base. The checks run in the order missing, invalid, insecure, and the
 * first that fails throws an Error with its exported message.
 */
import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { isDev } from '../../../base/config';

export const MISSING_ORVAX_BASE_URL_ERROR =
  'VORLAN_IAPI_URL must be configured for Orvax SSE transport.';
export const INVALID_ORVAX_BASE_URL_ERROR =
  'VORLAN_IAPI_URL must be a valid absolute URL for Orvax SSE transport.';
export const INSECURE_ORVAX_BASE_URL_ERROR =
  'VORLAN_IAPI_URL must use https:// for Orvax SSE transport outside dev builds.';

const isDevelopmentBuild = isDev || process.env.EXPO_PUBLIC_CATALOGUE === '1';

export const trimTrailingSlash = (text: string): string => text.replace(/\/+$/, '');

export const buildAbsoluteUrl = (base: string, path: string): string =>
  `${trimTrailingSlash(base)}${path.startsWith('/') ? '' : '/'}${path}`;

function parseUrl(text: string): URL {
  try {
    return new URL(text);
  } catch {
    throw new Error(INVALID_ORVAX_BASE_URL_ERROR);
  }
}

export function resolveOrvaxBaseUrl(
  setting: string | undefined = VORLAN_IAPI_URL,
  mayBeInsecure = isDevelopmentBuild,
): string {
  const text = setting.trim();
  if (!text) throw new Error(MISSING_ORVAX_BASE_URL_ERROR);
  const url = parseUrl(trimTrailingSlash(text));
  // With `mayBeInsecure`, `http:` passes too. Any third scheme is refused even then, with the same
  // insecure message.
  const isAllowed = url.protocol === 'https:' || (mayBeInsecure && url.protocol === 'http:');
  if (!isAllowed) throw new Error(INSECURE_ORVAX_BASE_URL_ERROR);
  // `href` puts a slash after a bare host, so it has to be trimmed once more.
  return trimTrailingSlash(url.href);
}
