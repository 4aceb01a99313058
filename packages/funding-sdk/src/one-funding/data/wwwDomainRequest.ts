/*
 * Fetches CMS data from the public web host that belongs to the API host in use. The origin is
 * derived from the request layer's config, and wwwDomainRequest joins it with path and query,
 * sends a GET and parses the JSON. getCMSData adds the access headers for the CMS path, and
 * getCMSDataCacheKey gives the matching key for a query cache.
 */
import { PUBLIC_WEB_DOMAIN } from '@frontend/linking';
import { getLogger } from '@frontend/logger';
import { fetchInTime, getZwebRequestConfig } from '@frontend/zweb-request';
import type { FundingSDKConfig } from '../../core/types';
import { requestOptions } from '../../requestOptions';

const logger = getLogger('wwwDomainRequest');

const PRODUCTION_WEB_ORIGIN = `https://www.${PUBLIC_WEB_DOMAIN}`;
export const CF_ACCESS_CLIENT_ID_HEADER = 'CF-Access-Client-Id';
export const CF_ACCESS_CLIENT_SECRET_HEADER = 'CF-Access-Client-Secret';

type Query = Record<string, string | number | boolean | null | undefined>;

/**
 * False also where no config or domain has been set yet.
 */
export const isProdZweb = (): boolean =>
  getZwebRequestConfig()?.domain?.toLowerCase().includes(PUBLIC_WEB_DOMAIN) ?? false;

export function getWWWDomainFromZwebRequestConfig(): string | undefined {
  const origin = getZwebRequestConfig()?.domain?.replace('-iapi.', '.').replace('iapi.', 'www.');
  // A domain that still contains "iapi" didn't fit either pattern, for example iapi followed by a
  // port, and falls back to the production site. An absent or empty domain gives undefined, which
  // makes wwwDomainRequest throw.
  return origin?.includes('iapi') ? PRODUCTION_WEB_ORIGIN : origin || undefined;
}

function toQueryText(query: Query): string {
  // Null and undefined leave the parameter out, while false, 0 and an empty string are sent: {a:
  // 0, b: null} becomes ?a=0.
  const pairs = Object.entries(query).flatMap(([name, value]) =>
    value === null || value === undefined ? [] : [[name, String(value)]],
  );
  return `?${new URLSearchParams(pairs)}`;
}

interface WebRequest {
  path: string;
  query?: Query;
  options?: { headers?: Record<string, string> };
}

/** The web host gets nothing of the request layer: no middleware, no session. */
export async function wwwDomainRequest<Data>({
  path,
  query,
  options,
}: WebRequest): Promise<{ data: Data }> {
  const origin = getWWWDomainFromZwebRequestConfig();
  if (!origin) throw new Error('Unable to determine WWW domain from zweb config');

  // Plain joining, so the path has to begin with a slash.
  const url = origin + path + (query ? toQueryText(query) : '');
  const response = await fetchInTime(url, { method: 'GET', headers: options?.headers });
  // The body is taken to be of type Data without a check at run time.
  if (response.ok) return { data: await response.json() };

  const status = `${response.status} ${response.statusText}`;
  logger.error(`CMS request failed: GET ${url} | status: ${status}`);
  // The status goes into the error, while the full url, query included, appears only in the log.
  throw new Error(`CMS request failed: ${status}`);
}

/**
 * The query is part of the key, so different queries are cached apart; the headers are not.
 */
export const getCMSDataCacheKey = (params?: { query?: Query }) => [
  'GET',
  'cms',
  'data',
  params?.query,
];

export function getCMSData<Data>(
  query: Query,
  { cfClientId, cfClientSecret }: Pick<FundingSDKConfig, 'cfClientId' | 'cfClientSecret'>,
) {
  // The id and the secret work only as a pair; if either is absent, no headers are passed at all.
  // The shared headers come last and would win over a header of exactly the same name.
  const headers =
    cfClientId && cfClientSecret
      ? {
          [CF_ACCESS_CLIENT_ID_HEADER]: cfClientId,
          [CF_ACCESS_CLIENT_SECRET_HEADER]: cfClientSecret,
          ...requestOptions.headers,
        }
      : undefined;
  return wwwDomainRequest<Data>({ path: '/api/cms/data', query, options: { headers } });
}
