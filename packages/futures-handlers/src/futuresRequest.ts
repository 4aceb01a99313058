// The development backend reads this file too, and can't load the app's storage.
import { VORLAN_IAPI_URL } from '@frontend/app-core/settings';
import { FuturesApiError } from '@frontend/monorepo-api-legacy';
import {
  type HttpResponse,
  type Query,
  type ZwebCallConfig,
  type ZwebFetchOptions,
  zwebRequestCustom,
} from '@frontend/zweb-request';

/** Origin of the futures venue. The development backend plays it too. */
export const FUTURES_URL: string = process.env.EXPO_PUBLIC_FUTURES_URL || VORLAN_IAPI_URL;

export const HttpMethod = { GET: 'GET', POST: 'POST', PUT: 'PUT', DELETE: 'DELETE' } as const;
export type HttpMethod = (typeof HttpMethod)[keyof typeof HttpMethod];

export interface FuturesOperation {
  id: string;
  /** Of the service: "derivatives/api/v4". */
  path: string;
  route: string;
}

export interface FuturesRequestOptions extends ZwebFetchOptions {
  /** False while the customer has no futures session: such a call is not sent. */
  enabled?: boolean;
}

export interface FuturesRequestParams {
  path: string;
  config: ZwebCallConfig;
  query?: Query;
  options: FuturesRequestOptions;
  operation: FuturesOperation;
}

export interface FuturesResponse<Data = unknown> {
  response: HttpResponse;
  data: Data;
}

interface FuturesSession {
  readToken: () => string | undefined;
  /** Told of each refusal; resolves to true once the call may be tried with a new session. */
  recover: (error: FuturesApiError) => Promise<boolean>;
}

let session: FuturesSession | undefined;

/** The session is the app's; this client only attaches its token, and to this host alone. */
export const setFuturesSession = (next: FuturesSession | undefined): void => {
  session = next;
};

const readText = (value: unknown): string | undefined =>
  typeof value === 'string' && value !== '' ? value : undefined;

async function parseAnswer(response: HttpResponse): Promise<unknown> {
  const text = await response.text();
  let body: unknown;
  try {
    body = text === '' ? undefined : JSON.parse(text);
  } catch {
    throw new FuturesApiError(
      'The futures service gave an answer that cannot be read',
      'malformed',
    );
  }
  const error = readText((body as { error?: unknown } | undefined)?.error);
  if (response.ok && error === undefined) return body;
  const code = response.status;
  throw new FuturesApiError(error ?? `The futures service answered ${code}`, code);
}

async function send<Data>(params: FuturesRequestParams): Promise<FuturesResponse<Data>> {
  const { path, config, query, options, operation } = params;
  const { enabled, headers, ...fetchOptions } = options;
  if (enabled === false) throw new FuturesApiError('Session:No session', 401);
  const token = session?.readToken();
  const { response, data } = await zwebRequestCustom({
    path,
    query,
    config: { ...config, domain: FUTURES_URL, basePath: `/${operation.path}` },
    options: {
      ...fetchOptions,
      headers: { ...headers, ...(token && { Authorization: `Bearer ${token}` }) },
    },
    operation: { id: operation.id, module: 'futures', route: operation.route, security: true },
    custom: { parser: parseAnswer },
  });
  return { response, data: data as Data };
}

/** Only reading is tried again with a renewed session: an order goes out once. */
export async function futuresRequest<Data>(
  params: FuturesRequestParams,
): Promise<FuturesResponse<Data>> {
  try {
    return await send(params);
  } catch (error) {
    if (!(error instanceof FuturesApiError) || !session) throw error;
    const isRecovered = await session.recover(error);
    if (!isRecovered || params.options.method !== HttpMethod.GET) throw error;
    return send(params);
  }
}
