// The development backend reads this file too, and can't load the app's storage.
import { FUTURES_URL } from '@frontend/app-core/settings';
import { FuturesApiError } from '@frontend/monorepo-api-legacy';
import {
  type HttpResponse,
  type Query,
  type ZwebCallConfig,
  type ZwebFetchOptions,
  zwebRequestCustom,
} from '@frontend/zweb-request';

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
  /** Changes with the customer; an answer that comes later than that is dropped. */
  getAccount: () => unknown;
  readToken: () => string | undefined;
  isEnded: (error: FuturesApiError) => boolean;
  /** Resolves to whether there is a new session. */
  renew: (error: FuturesApiError) => Promise<boolean>;
  /** Even a new session was refused. */
  giveUp: () => void;
}

/** Opening and ending a session: each brings along what it needs, whoever is signed in. */
const isAboutSession = ({ operation }: FuturesRequestParams) => operation.route === '/token';

const ABANDONED = 'abandoned';

/** The call was made for a customer who has left: there is nothing to tell, and nobody to tell it. */
export const isAbandoned = (error: unknown): boolean =>
  error instanceof FuturesApiError && error.code === ABANDONED;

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

/** Whatever arrives for a customer who has left is dropped, failures too. */
async function send<Data>(params: FuturesRequestParams): Promise<FuturesResponse<Data>> {
  const { path, config, query, options, operation } = params;
  const { enabled, headers, ...fetchOptions } = options;
  if (enabled === false) throw new FuturesApiError('Session:No session', 401);
  const token = isAboutSession(params) ? undefined : session?.readToken();
  const account = session?.getAccount();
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
  }).finally(() => {
    if (!token || account === session?.getAccount()) return;
    throw new FuturesApiError('Another customer is here by now', ABANDONED);
  });
  return { response, data: data as Data };
}

/** Only reading is tried again with a renewed session: an order goes out once. */
export async function futuresRequest<Data>(
  params: FuturesRequestParams,
): Promise<FuturesResponse<Data>> {
  const isEnded = (error: unknown): error is FuturesApiError =>
    error instanceof FuturesApiError && session?.isEnded(error) === true;
  const token = session?.readToken();
  try {
    return await send(params);
  } catch (error) {
    const current = session?.readToken();
    // What was sent without a token belongs to no session that could have ended.
    if (!isEnded(error) || isAboutSession(params) || !token || !current) throw error;
    const isRenewed = token !== current || (await session?.renew(error));
    if (!isRenewed || params.options.method !== HttpMethod.GET) throw error;
  }
  try {
    return await send(params);
  } catch (error) {
    if (isEnded(error)) session?.giveUp();
    throw error;
  }
}
