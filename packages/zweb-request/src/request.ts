import { getZwebRequestConfig, type ZwebRequestConfig } from './config';
import { createPayload } from './createPayload';
import { encodeSegmentationHeader } from './encodeSegmentationHeader';
import { createZwebNetworkError, isZwebRequestError, ZwebRequestError } from './errors';
import {
  parseFetch2025Response,
  parseFetchResponse,
  parseFetchSseResponse,
  type ServerSentEvent,
} from './parsers';
import { encodeQuery } from './queryString';
import {
  type Headers,
  HttpMethod,
  type HttpResponse,
  type RequestInfo,
  type ZwebFetchOptions,
  type ZwebRequestParams,
  type ZwebResponse,
} from './types';
import { xhr } from './xhr';

export const CSRF_AUTH_HEADER = 'x-csrf-token';
export const FDT_ID_HEADER = 'x-fdt-id';
export const CSRF_CONTEXT_HEADER = 'x-csrf-context';
export const SEGMENTATION_HEADER = 'x-segmentation';
export const RETRY_ATTEMPT_HEADER = 'x-retry-attempt';

const DEFAULT_TIMEOUT_MS = 30_000;

interface ParsedParams {
  fetchUrl: string;
  fetchOptions: ZwebFetchOptions & { headers: Headers; credentials: RequestCredentials };
  configOptions: ZwebRequestParams['config'] & object;
}

const requireConfig = (): ZwebRequestConfig => {
  const config = getZwebRequestConfig();
  if (!config) throw new Error('The request layer is not configured yet');
  return config;
};

/** Headers that only the internal API host may see. */
function internalHeaders(
  { config = {}, options = {} }: ZwebRequestParams,
  { requestDefaults, getCsrfAuthToken }: ZwebRequestConfig,
): Headers {
  const { csrf, segmentation } = config;
  const headers: Headers = { ...requestDefaults?.headers };
  const token = options.credentials === 'omit' ? undefined : getCsrfAuthToken?.();
  if (token) headers[CSRF_AUTH_HEADER] = token;
  if (csrf?.contextId) headers[CSRF_CONTEXT_HEADER] = csrf.contextId;
  if (segmentation) {
    const { channel = 0, device = 0, product = 0, feature = 0 } = segmentation;
    headers[SEGMENTATION_HEADER] = encodeSegmentationHeader(channel, device, product, feature);
  }
  if (options.retryAttempt) headers[RETRY_ATTEMPT_HEADER] = String(options.retryAttempt);
  return headers;
}

async function parseZwebRequestParams(params: ZwebRequestParams): Promise<ParsedParams> {
  const { path, query = {}, config = {}, options = {} } = params;
  const appConfig = requireConfig();
  const isInternal = config.domain === undefined;
  const search = encodeQuery(query);
  const { body, contentType } = createPayload(options.body, options.headers);

  const headers: Headers = {
    ...(isInternal ? internalHeaders(params, appConfig) : {}),
    ...options.headers,
  };
  for (const name of Object.keys(headers)) {
    if (name.toLowerCase() === 'content-type') delete headers[name];
  }
  if (contentType) headers['Content-Type'] = contentType;

  return {
    fetchUrl: `${config.domain ?? appConfig.domain}${config.basePath ?? ''}${path}${search && `?${search}`}`,
    fetchOptions: {
      ...options,
      method: options.method ?? HttpMethod.Get,
      headers,
      body,
      credentials: options.credentials ?? (isInternal ? 'include' : 'omit'),
      timeoutMs: options.timeoutMs ?? appConfig.timeoutMs ?? DEFAULT_TIMEOUT_MS,
    },
    configOptions: config,
  };
}

const createRequestInfo = (
  { path, query, operation, options }: ZwebRequestParams,
  { fetchUrl, fetchOptions: { body: _body, ...sent } }: ParsedParams,
): RequestInfo => ({
  path,
  query,
  operation,
  fetch: { url: fetchUrl, options: { ...sent, headers: options?.headers } },
});

type Send = (
  url: string,
  options: ParsedParams['fetchOptions'],
  signal: AbortSignal,
) => Promise<HttpResponse>;

const sendWithFetch =
  (fetcher: typeof fetch): Send =>
  (url, { method, headers, body, credentials }, signal) =>
    fetcher(url, { method, headers, body: body as BodyInit | undefined, credentials, signal });

/** Ends with the caller's signal or when time is up, whichever comes first. */
function createDeadline(timeoutMs: number | undefined, caller: AbortSignal | undefined) {
  const controller = new AbortController();
  const timer = setTimeout(() => {
    controller.abort(Object.assign(new Error('Time is up'), { name: 'TimeoutError' }));
  }, timeoutMs);
  const forward = () => {
    controller.abort(Object.assign(new Error('Aborted by the caller'), { name: 'AbortError' }));
  };
  if (caller?.aborted) forward();
  caller?.addEventListener('abort', forward);
  return {
    signal: controller.signal,
    stopTimer: () => clearTimeout(timer),
    stopForwarding: () => caller?.removeEventListener('abort', forward),
  };
}

/** Rejects as soon as the signal does, even where the platform keeps a body read hanging. */
const untilAborted = <Value>(signal: AbortSignal, work: Promise<Value>): Promise<Value> =>
  new Promise((resolve, reject) => {
    const stop = () => reject(signal.reason);
    if (signal.aborted) stop();
    signal.addEventListener('abort', stop);
    work.then(resolve, reject).finally(() => signal.removeEventListener('abort', stop));
  });

async function run<Data>(
  params: ZwebRequestParams,
  send: Send,
  parse: (
    answer: { response: HttpResponse; request: RequestInfo },
    parsed: ParsedParams,
  ) => Promise<Data>,
  { isStream = false } = {},
): Promise<ZwebResponse<Data>> {
  const parsed = await parseZwebRequestParams(params);
  const request = createRequestInfo(params, parsed);
  const { csrf } = parsed.configOptions;
  if (
    csrf?.contextId &&
    csrf.preventNoAuthRequest !== false &&
    !parsed.fetchOptions.headers[CSRF_AUTH_HEADER]
  ) {
    throw new ZwebRequestError({ reason: 'unauthenticated', request });
  }
  const deadline = createDeadline(parsed.fetchOptions.timeoutMs, params.options?.signal);
  try {
    const response = await untilAborted(
      deadline.signal,
      send(parsed.fetchUrl, parsed.fetchOptions, deadline.signal),
    );
    const data = await untilAborted(deadline.signal, parse({ response, request }, parsed));
    return { response, request, data };
  } catch (failure) {
    if (isZwebRequestError(failure)) throw failure;
    throw createZwebNetworkError(deadline.signal.reason ?? failure, request);
  } finally {
    deadline.stopTimer();
    // A stream goes on after this call, and its reader must still be able to end it.
    if (!isStream) deadline.stopForwarding();
  }
}

/** Legacy bodies: `{result, errors}`. */
export const zwebRequest = <Data>(params: ZwebRequestParams): Promise<ZwebResponse<Data>> =>
  run(params, sendWithFetch(fetch), (answer, { configOptions }) =>
    parseFetchResponse<Data>(answer, configOptions.errors),
  );

/** Bodies of the newer format: `{data}`, or `{errors}` on failure. */
export const zwebRequest2025 = <Data>(params: ZwebRequestParams): Promise<ZwebResponse<Data>> =>
  run(params, sendWithFetch(fetch), (answer) => parseFetch2025Response<Data>(answer));

/** The deadline covers the time until the stream opens; the events then come as they may. */
export function zwebRequestSse(
  params: ZwebRequestParams,
): Promise<ZwebResponse<ReadableStream<ServerSentEvent>>> {
  const { options = {} } = params;
  const headers: Headers = { ...options.headers };
  headers.Accept = headers.Accept ?? headers.accept ?? 'text/event-stream';
  const fetcher = requireConfig().streamingFetch ?? fetch;
  return run(
    { ...params, options: { ...options, headers } },
    sendWithFetch(fetcher),
    (answer) => parseFetchSseResponse(answer),
    { isStream: true },
  );
}

export const zwebRequestCustom = <Data>(
  params: ZwebRequestParams & { custom: { parser: (response: HttpResponse) => Promise<Data> } },
): Promise<ZwebResponse<Data>> =>
  run(params, sendWithFetch(fetch), ({ response }) => params.custom.parser(response));

/** Reports how much of the body has been sent and received, which `fetch` cannot. */
export const zwebRequestXhr = <Data>(params: ZwebRequestParams): Promise<ZwebResponse<Data>> =>
  run(params, xhr, (answer, { configOptions }) =>
    parseFetchResponse<Data>(answer, configOptions.errors),
  );

/** What the core would send, for transports that open the connection themselves. */
export async function getZwebRequestOptions(
  params: ZwebRequestParams,
): Promise<
  Pick<ParsedParams['fetchOptions'], 'method' | 'headers' | 'body' | 'credentials' | 'signal'>
> {
  const { method, headers, body, credentials, signal } = (await parseZwebRequestParams(params))
    .fetchOptions;
  return { method, headers, body, credentials, signal };
}
