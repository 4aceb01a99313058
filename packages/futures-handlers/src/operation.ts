import { FuturesApiError } from '@frontend/monorepo-api-legacy';
import {
  checkAnswer,
  fillRoute,
  QUERY_DEFAULTS,
  type Shape,
} from '@frontend/zweb-internal-handlers';
import type { Query, ZwebCallConfig } from '@frontend/zweb-request';
import {
  type QueryKey,
  type UseQueryOptions,
  type UseQueryResult,
  useQuery,
} from '@tanstack/react-query';
import {
  type FuturesOperation,
  type FuturesRequestOptions,
  type FuturesResponse,
  futuresRequest,
  type HttpMethod,
} from './futuresRequest';

export const DERIVATIVES = 'derivatives/api/v4';
export const AUTH = 'api/auth/v1';
export const HISTORY = 'api/history/v3';
export const CHARTS = 'api/charts/v1';
export const PAYOUTS = 'api/payouts/v1';

/** The HTTP method, "futures", fixed segments, and what the call is about. */
export type FuturesCacheKey = QueryKey;

export interface FuturesCallSettings {
  options?: FuturesRequestOptions;
  config?: ZwebCallConfig;
}

/** An operation's own fields beside the settings: `path`, `query`, `body` and the like. */
export type FuturesOperationRequest<Fields = unknown> = FuturesCallSettings & Fields;

interface Fields {
  path?: Record<string, string>;
  query?: Query;
  body?: unknown;
  payload?: unknown;
  rfqUid?: string;
  documentName?: string;
}

type Argument<Own> = object extends Own
  ? [request?: FuturesOperationRequest<Own>]
  : [request: FuturesOperationRequest<Own>];

// biome-ignore lint/suspicious/noExplicitAny: each key function names its own arguments
type KeyArguments = any[];

export interface FuturesRow<Own, Data, Keys extends KeyArguments> {
  method: HttpMethod;
  path: FuturesOperation['path'];
  route: string;
  /** Stored, since the segments do not follow from the route: installed caches hold them. */
  key: (...args: Keys) => FuturesCacheKey;
  /** Where the operation is known under another name than its function's. */
  id?: string;
  /** What the operation sends when it is given no query. */
  emptyQuery?: boolean;
  /** The filled route is the operation's own, as each document is one. */
  isFilledRoute?: boolean;
  /** Checked on arrival; an answer that carries figures has one. */
  shape?: Shape<Data>;
  /** Only carries the type of what the operation takes. */
  takes?: Own;
}

/** Types a row's request fields. */
export const takes = <Own>() => undefined as unknown as Own;
/** Types an answer that no figure depends on. */
export const trusted = <Data>() => undefined as unknown as Shape<Data>;

/** Begins a key: `key('GET', 'derivatives/api/v4/balances')`. */
export const key = (
  method: HttpMethod,
  segments: string,
  ...ending: unknown[]
): FuturesCacheKey => [method, 'futures', ...segments.split('/'), ...ending];

/** The development backend serves the operation from its row. */
export type FuturesCall<Own, Data> = ((
  ...args: Argument<Own>
) => Promise<FuturesResponse<Data>>) & {
  row: Pick<FuturesRow<Own, Data, []>, 'method' | 'path' | 'route' | 'shape' | 'takes'>;
};

function createCall<Own, Data, Keys extends KeyArguments>(
  name: string,
  row: FuturesRow<Own, Data, Keys>,
): FuturesCall<Own, Data> {
  const call = async (...[request]: Argument<Own>) => {
    const { options, config, path, query, body, payload, rfqUid, documentName } = (request ??
      {}) as FuturesOperationRequest<Fields>;
    const filled = fillRoute(row.route, {
      ...path,
      ...(rfqUid !== undefined && { rfqUid }),
      ...(documentName !== undefined && { documentName }),
    });
    const sent = JSON.stringify(body ?? payload);
    const answer = await futuresRequest<Data>({
      path: filled,
      config: config ?? {},
      ...((query || row.emptyQuery) && { query: query ?? {} }),
      options: { ...options, method: row.method, ...(sent !== undefined && { body: sent }) },
      operation: {
        id: row.id ?? name,
        path: row.path,
        route: row.isFilledRoute ? filled : row.route,
      },
    });
    const misfit = row.shape && checkAnswer(name, row.shape, answer.data);
    if (misfit === undefined) return answer;
    // Without the body, which holds the customer's data.
    throw new FuturesApiError(`The answer cannot be read: ${name}${misfit}`, 'malformed');
  };
  return Object.assign(call, { row });
}

type Bound<Name extends string, Own, Data, Keys extends KeyArguments> = {
  [Each in Name]: FuturesCall<Own, Data>;
} & { [Each in `${Name}CacheKeys`]: (...args: Keys) => FuturesCacheKey };

export const operation = <const Name extends string, Own, Data, Keys extends KeyArguments>(
  name: Name,
  row: FuturesRow<Own, Data, Keys>,
) =>
  ({ [name]: createCall(name, row), [`${name}CacheKeys`]: row.key }) as Bound<
    Name,
    Own,
    Data,
    Keys
  >;

/** A caller's own `select` receives the whole response, this default its body. */
export const selectFuturesResult = <Data>({ data }: FuturesResponse<Data>): Data => data;

type QueryArgs<Own, Data, Selected> = {
  options?: Partial<UseQueryOptions<FuturesResponse<Data>, Error, Selected>>;
} & (object extends Own
  ? { params?: FuturesOperationRequest<Own> }
  : { params: FuturesOperationRequest<Own> });

type QueryArgument<Own, Data, Selected> = object extends Own
  ? [args?: QueryArgs<Own, Data, Selected>]
  : [args: QueryArgs<Own, Data, Selected>];

export interface FuturesQueryOptions<Data, Selected>
  extends Omit<
    UseQueryOptions<FuturesResponse<Data>, Error, Selected>,
    'select' | 'queryFn' | 'queryKey'
  > {
  select: (response: FuturesResponse<Data>) => Selected;
  queryFn: () => Promise<FuturesResponse<Data>>;
  queryKey: FuturesCacheKey;
}

type BoundQuery<Name extends string, Own, Data, Keys extends KeyArguments> = Bound<
  Name,
  Own,
  Data,
  Keys
> & {
  [Each in `create${Capitalize<Name>}QueryOptions`]: <Selected = Data>(
    ...args: QueryArgument<Own, Data, Selected>
  ) => FuturesQueryOptions<Data, Selected>;
} & {
  [Each in `use${Capitalize<Name>}`]: <Selected = Data>(
    ...args: QueryArgument<Own, Data, Selected>
  ) => UseQueryResult<Selected, Error>;
};

/** An operation that is also read through the query cache. `toKey` reads its key's arguments. */
export function query<const Name extends string, Own, Data, Keys extends KeyArguments>(
  name: Name,
  row: FuturesRow<Own, Data, Keys>,
  toKey: (params: Fields) => unknown[] = () => [],
): BoundQuery<Name, Own, Data, Keys> {
  const call = createCall(name, row) as unknown as (
    request?: object,
  ) => Promise<FuturesResponse<Data>>;
  const capitalized = name.charAt(0).toUpperCase() + name.slice(1);
  type Args = { params?: Fields; options?: Partial<UseQueryOptions> };

  const createQueryOptions = ({ params = {}, options }: Args = {}) => ({
    ...QUERY_DEFAULTS,
    ...options,
    queryFn: () => call(params),
    queryKey: row.key(...(toKey(params) as Keys)),
    select: options?.select ?? selectFuturesResult,
  });
  // biome-ignore lint/correctness/noComponentHookFactories: bound once, as the module loads
  const useOperation = (args?: Args) => useQuery(createQueryOptions(args) as UseQueryOptions);
  return {
    ...operation(name, row),
    [`create${capitalized}QueryOptions`]: createQueryOptions,
    [`use${capitalized}`]: useOperation,
  } as unknown as BoundQuery<Name, Own, Data, Keys>;
}
