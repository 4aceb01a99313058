/*
 * Sends a call and gives back its parsed data, or rejects. The exported request functions mainly
 * pair a transport with a parser and hand both to `run`, which builds the request, refuses one
 * that lacks its CSRF token, and lets the exchange race against a time limit and the caller's
 * signal. The app's config must be set before the first call. A call that names its own `domain`
 * counts as external: it gets no internal headers, and its answer doesn't set the backend clock.
 */
import { learnBackendTime } from './backendClock';
import { getZwebRequestConfig, type ZwebRequestConfig } from './config';
import { createPayload } from './createPayload';
import { encodeSegmentationHeader } from './encodeSegmentationHeader';
import { createZwebNetworkError, ZwebRequestError } from './errors';
import { hearBody } from './hearBody';
import {
  type Answer,
  parseFetch2025Response,
  parseFetchCustomResponse,
  parseFetchResponse,
  parseFetchSseResponse,
  type ServerSentEvent,
} from './parsers';
import { createPatience, type Patience } from './patience';
import { encodeQuery } from './queryString';
import {
  type Headers,
  HttpMethod,
  type HttpResponse,
  type RequestInfo,
  type ResponseParser,
  type ZwebCallConfig,
  type ZwebFetchOptions,
  type ZwebRequestParams,
  type ZwebResponse,
} from './types';
import { xhr } from './xhr';

export const CSRF_AUTH_HEADER = 'x-csrf-token';
export const FDT_ID_HEADER = 'x-fdt-id';
const CSRF_CONTEXT_HEADER = 'x-csrf-context';
const SEGMENTATION_HEADER = 'x-segmentation';
const RETRY_ATTEMPT_HEADER = 'x-retry-attempt';

interface ParsedParams {
  fetchUrl: string;
  fetchOptions: ZwebFetchOptions & { headers: Headers };
  configOptions: ZwebCallConfig;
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
  // Without credentials there's no token either, so a call in a CSRF context is then refused
  // unless it opts out or brings the header itself.
  const token = options.credentials === 'omit' ? undefined : getCsrfAuthToken?.();
  if (token) headers[CSRF_AUTH_HEADER] = token;
  if (csrf?.contextId) headers[CSRF_CONTEXT_HEADER] = csrf.contextId;
  if (segmentation) {
    const { channel = 0, device = 0, product = 0, feature = 0 } = segmentation;
    // Channel 1, device 2, product 18 and feature 3 make 1 + 512 + 1179648 + 50331648 = 51511809,
    // which is `1h40g1` in base 32.
    headers[SEGMENTATION_HEADER] = encodeSegmentationHeader(channel, device, product, feature);
  }
  // Attempt 0 is falsy, so the header is missing from a first try.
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
  // `createPayload` has already weighed the caller's type. Each spelling of it goes, so that the
  // type isn't sent twice and a form gets the one with the platform's boundary.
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
      timeoutMs: options.timeoutMs ?? appConfig.timeoutMs,
    },
    configOptions: config,
  };
}

/**
 * This description ends up in errors and responses, so the body is dropped. The caller's headers
 * come after `sent` to replace the merged ones, which hold the CSRF token.
 */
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
  patience: Patience,
) => Promise<Response | HttpResponse>;

/**
 * Takes the signal of the patience, not the caller's, so that a time-out can end the transfer too.
 * `run` recognises streams by comparing with this very function, so a wrapper around it would lose
 * the reader's abort.
 */
const openStream = (
  url: string,
  { method, headers, body, credentials }: ParsedParams['fetchOptions'],
  { signal }: Patience,
) => fetch(url, { method, headers, body: body as BodyInit | undefined, credentials, signal });

const fetchZwebRequest: Send = async (url, options, patience) =>
  hearBody(await openStream(url, options, patience), patience);

/**
 * Leaving out `preventNoAuthRequest` means the check is on; only an explicit `false` lets such a
 * call through.
 */
const lacksCsrfToken = ({ configOptions: { csrf }, fetchOptions }: ParsedParams) =>
  csrf?.contextId && csrf.preventNoAuthRequest !== false && !fetchOptions.headers[CSRF_AUTH_HEADER];

async function run<Data>(
  params: ZwebRequestParams,
  send: Send,
  parse: (answer: Answer, config: ZwebCallConfig) => Promise<Data>,
): Promise<ZwebResponse<Data>> {
  const parsed = await parseZwebRequestParams(params);
  const { fetchUrl, fetchOptions, configOptions } = parsed;
  const request = createRequestInfo(params, parsed);
  // Comes before the patience is created, so a refused call leaves no timer or listener behind.
  if (lacksCsrfToken(parsed)) throw new ZwebRequestError({ reason: 'unauthenticated', request });

  // The promise sets this at once, and it must be set before `createPatience`, which calls `onEnd`
  // straight away for a signal that has already fired.
  let giveUp: (error: ZwebRequestError) => void;
  const givenUp = new Promise<never>((_resolve, reject) => {
    giveUp = reject;
  });
  const patience = createPatience({
    ...fetchOptions,
    // Called before the transfer is aborted, so the true reason settles the race ahead of the
    // network error that the abort brings about.
    onEnd: (reason) => giveUp(new ZwebRequestError({ reason, request })),
  });
  async function exchange() {
    const sentAt = Date.now();
    // Only the sending is caught here; errors from `parse` keep their own reason.
    const response = await send(fetchUrl, fetchOptions, patience).catch((cause) => {
      throw createZwebNetworkError(cause, request);
    });
    if (configOptions.domain === undefined) learnBackendTime(response, sentAt);
    return { response, request, data: await parse({ response, request }, configOptions) };
  }
  try {
    // Also where the platform keeps the read of a body hanging.
    return await Promise.race([givenUp, exchange()]);
  } finally {
    // Also lifts the limit from a stream once it's open, so that long pauses between events don't
    // end it.
    patience.stopTimer();
    // A stream goes on after this call, and its reader must still be able to end it.
    if (send !== openStream) patience.stopForwarding();
  }
}

/** Legacy bodies: `{result, errors}`. */
export const zwebRequest = <Data>(params: ZwebRequestParams): Promise<ZwebResponse<Data>> =>
  run(params, fetchZwebRequest, (answer, { errors }) => parseFetchResponse<Data>(answer, errors));

/** Bodies of the newer format: `{data}`, or `{errors}` on failure. */
export const zwebRequest2025 = <Data>(params: ZwebRequestParams): Promise<ZwebResponse<Data>> =>
  run(params, fetchZwebRequest, parseFetch2025Response<Data>);

/** Given up if the stream doesn't open; the events then come as they may. */
export function zwebRequestSse(
  params: ZwebRequestParams,
): Promise<ZwebResponse<ReadableStream<ServerSentEvent>>> {
  const { options = {} } = params;
  const headers: Headers = { ...options.headers };
  headers.Accept = headers.Accept ?? headers.accept ?? 'text/event-stream';
  return run({ ...params, options: { ...options, headers } }, openStream, parseFetchSseResponse);
}

export const zwebRequestCustom = <Data>(
  params: ZwebRequestParams & { custom: { parser: ResponseParser<Data> } },
): Promise<ZwebResponse<Data>> =>
  run(params, fetchZwebRequest, (answer) => parseFetchCustomResponse(answer, params.custom));

/** Reports how much of the body has been sent and received, which `fetch` cannot. */
export const zwebRequestXhr = <Data>(params: ZwebRequestParams): Promise<ZwebResponse<Data>> =>
  run(params, xhr, (answer, { errors }) => parseFetchResponse<Data>(answer, errors));

/** What the core would send, for transports that open the connection themselves. */
export async function getZwebRequestOptions(
  params: ZwebRequestParams,
): Promise<
  Pick<ParsedParams['fetchOptions'], 'method' | 'headers' | 'body' | 'credentials' | 'signal'>
> {
  // Neither checks for a CSRF token nor starts a timer, and `signal` is the caller's own, so any
  // time limit is left to the transport.
  const { method, headers, body, credentials, signal } = (await parseZwebRequestParams(params))
    .fetchOptions;
  return { method, headers, body, credentials, signal };
}
