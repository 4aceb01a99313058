/*
 * Holds the config and headers that agent requests share, and builds ready `fetch` options from
 * them through the request layer. Plain commands can use the two small helpers directly, while
 * `createOrvaxZwebRequestOptions` applies both for a caller that makes the request itself.
 */
import {
  getZwebRequestOptions,
  type Headers,
  type Query,
  type ZwebCallConfig,
  type ZwebFetchOptions,
  type ZwebOperation,
} from '@frontend/zweb-request';

interface OrvaxRequest extends Pick<ZwebFetchOptions, 'method' | 'body' | 'signal' | 'headers'> {
  path: string;
  query?: Query;
  config?: ZwebCallConfig;
  operation?: ZwebOperation;
}

/**
 * The caller's config is spread last, so a `basePath` given there wins over this default.
 */
export const resolveOrvaxZwebRequestConfig = (config: ZwebCallConfig = {}): ZwebCallConfig => ({
  basePath: '',
  ...config,
});

/**
 * Here too the caller's headers come last and can replace the default of the same name.
 */
export const createOrvaxRequestHeaders = (headers: Headers = {}): Headers => ({
  'x-initiated-through': '@frontend/orvax-chat',
  ...headers,
});

/** A request of the agent is sent as the request layer would send it, session included. */
export async function createOrvaxZwebRequestOptions({
  path,
  query,
  config,
  operation,
  method,
  body,
  signal,
  headers,
}: OrvaxRequest): Promise<RequestInit> {
  const options = await getZwebRequestOptions({
    path,
    query,
    config: resolveOrvaxZwebRequestConfig(config),
    operation,
    options: { method, body, signal, headers: createOrvaxRequestHeaders(headers) },
  });
  return options as RequestInit;
}
