import {
  type Headers,
  HttpHeaderContentType,
  type HttpMethod,
  type ZwebOperation,
  type ZwebRequestParams,
  type ZwebResponse,
  zwebRequest,
  zwebRequest2025,
  zwebRequestSse,
} from '@frontend/zweb-request';
import {
  type QueryFunctionContext,
  type QueryKey,
  type UseQueryOptions,
  type UseQueryResult,
  useQuery,
} from '@tanstack/react-query';
import { BUILDS, type Build, type BuildName } from './builds';
import type { ZwebOperationRequest } from './middlewares';
import { useParamsMiddleware } from './useParamsMiddleware';

const BASE_PATH = '/api/internal';
const GLOBAL_PARAMS = ['account_id'];
const SENDERS = { legacy: zwebRequest, '2025': zwebRequest2025, sse: zwebRequestSse } as const;

// biome-ignore lint/suspicious/noExplicitAny: a row's selector names the answer that it reads
type Selector = (response: ZwebResponse<any>) => unknown;

export interface OperationRow {
  module: string;
  method: HttpMethod;
  /** Below the base path; a path value stands in it as `{name}`. */
  route: string;
  /** Every query name in the backend's order. */
  query?: readonly string[];
  /** False for the few operations that work without a session. */
  security?: boolean;
  /** Name of the CSRF context that the call runs in. */
  csrf?: string;
  /** The request's payload is sent as JSON. */
  body?: boolean;
  /** The request's own `headers` are laid over the option headers. */
  headerParams?: boolean;
  /** How the answer is read; legacy bodies unless said otherwise. */
  send?: keyof typeof SENDERS;
  /** Set where a query value must be given; path values and a body always must. */
  required?: boolean;
  select: Selector;
}

export interface OperationDeclaration<
  Id extends string = string,
  Row extends OperationRow = OperationRow,
> {
  id: Id;
  row: Row;
}

type PathNames<Route> = Route extends `${string}{${infer Name}}${infer Rest}`
  ? Name | PathNames<Rest>
  : never;

type QueryNames<Row> = Row extends { query: readonly (infer Name extends string)[] }
  ? Name
  : 'preferred_asset_name';

export type RequestOf<Row extends OperationRow> = Omit<ZwebOperationRequest, 'path' | 'query'> & {
  query?: { [Name in QueryNames<Row>]?: unknown };
} & ([PathNames<Row['route']>] extends [never]
    ? { path?: undefined }
    : { path: Record<PathNames<Row['route']>, string | number> });

type IsRequired<Row extends OperationRow> = Row extends { required: true } | { body: true }
  ? true
  : [PathNames<Row['route']>] extends [never]
    ? false
    : true;

type Argument<Row extends OperationRow, Value> =
  IsRequired<Row> extends true ? [value: Value] : [value?: Value];

type ResponseOf<Row extends OperationRow> = Parameters<Row['select']>[0];
type SelectedOf<Row extends OperationRow> = ReturnType<Row['select']>;

type QueryArgs<Row extends OperationRow, Selected> = {
  options?: Omit<UseQueryOptions<ResponseOf<Row>, Error, Selected>, 'queryKey' | 'queryFn'>;
} & (IsRequired<Row> extends true ? { params: RequestOf<Row> } : { params?: RequestOf<Row> });

export type GeneratedQueryOptions<Response, Selected> = Omit<
  UseQueryOptions<Response, Error, Selected>,
  'select' | 'queryFn' | 'queryKey'
> & {
  select: (response: Response) => Selected;
  queryFn: (context: QueryFunctionContext) => Promise<Response>;
  queryKey: QueryKey;
};

type Call<Id extends string, Row extends OperationRow> = ((
  ...request: Argument<Row, RequestOf<Row>>
) => Promise<ResponseOf<Row>>) & { declaration: OperationDeclaration<Id, Row> };

export type BoundOperation<Id extends string, Row extends OperationRow> = {
  [Name in Id]: Call<Id, Row>;
} & {
  [Name in `${Id}CacheKeys`]: (request?: Partial<RequestOf<Row>>) => QueryKey;
};

export type BoundQuery<Id extends string, Row extends OperationRow> = BoundOperation<Id, Row> & {
  [Name in `create${Capitalize<Id>}QueryOptions`]: <Selected = SelectedOf<Row>>(
    ...args: Argument<Row, QueryArgs<Row, Selected>>
  ) => GeneratedQueryOptions<ResponseOf<Row>, Selected>;
} & {
  [Name in `use${Capitalize<Id>}`]: <Selected = SelectedOf<Row>>(
    ...args: Argument<Row, QueryArgs<Row, Selected>>
  ) => UseQueryResult<Selected, Error>;
};

/** Every declared operation; the development backend serves its routes from these rows. */
export const operationTable = new Map<string, OperationDeclaration>();

function declareOperation<Id extends string, Row extends OperationRow>(
  id: Id,
  row: Row,
): OperationDeclaration<Id, Row> {
  if (operationTable.has(id)) throw new Error(`Operation "${id}" is declared twice`);
  const declaration = { id, row };
  operationTable.set(id, declaration);
  return declaration;
}

const segmentsOf = (route: string) => route.split('/').filter((segment) => segment !== '');
const pathNameOf = (segment: string) => /^\{(.+)\}$/.exec(segment)?.[1];

export const routeParamsOf = ({ route, query = ['preferred_asset_name'] }: OperationRow) => ({
  path: segmentsOf(route).flatMap((segment) => {
    const name = pathNameOf(segment);
    return name === undefined ? [] : [{ name }];
  }),
  query: query.map((name) => ({ name })),
});

/** Path values can come from a link, so none may lead to another route. */
function fillRoute(route: string, path: ZwebOperationRequest['path']): string {
  return route.replace(/\{(.+?)\}/g, (_placeholder, name: string) => {
    const value = String(path?.[name] ?? '');
    if (value === '' || value === '.' || value === '..') {
      throw new Error(`"${value}" cannot stand for ${name} in ${route}`);
    }
    return encodeURIComponent(value);
  });
}

function createCall({ id, row }: OperationDeclaration, build: Build) {
  const send = SENDERS[row.send ?? 'legacy'] as (
    params: ZwebRequestParams,
  ) => Promise<ZwebResponse<unknown>>;

  return async (callerRequest?: ZwebOperationRequest): Promise<ZwebResponse<unknown>> => {
    const operation: ZwebOperation = {
      id,
      module: row.module,
      route: row.route,
      security: row.security ?? true,
      ...(build.middleware && { routeParams: routeParamsOf(row) }),
    };
    const adjusted = await build.middleware?.({ request: callerRequest, operation });
    const { path, query, payload, headers, options, config }: ZwebOperationRequest =
      (adjusted ?? { request: callerRequest }).request ?? {};

    const allHeaders: Headers = {
      ...options?.headers,
      ...(row.headerParams && headers),
      ...(row.body && { 'Content-Type': HttpHeaderContentType.Json }),
      ...build.headers(options?.headers),
    };
    return send({
      path: fillRoute(row.route, path),
      query: query ?? {},
      config: {
        ...config,
        basePath: BASE_PATH,
        ...(row.csrf && { csrf: { contextId: row.csrf, ...config?.csrf } }),
      },
      options: {
        ...options,
        method: row.method,
        headers: allHeaders,
        ...(row.body && { body: payload }),
      },
      operation,
    });
  };
}

const createCacheKeys =
  ({ row }: OperationDeclaration, build: Build) =>
  (request?: ZwebOperationRequest): QueryKey => [
    row.method,
    ...segmentsOf(row.route).flatMap((segment) => {
      const name = pathNameOf(segment);
      if (name === undefined) return [segment];
      // Without its value the key ends up as the prefix of all calls of the operation.
      return request?.path?.[name] === undefined ? [] : [String(request.path[name])];
    }),
    ...build.keyEnding(request, { routeParams: routeParamsOf(row), hasBody: row.body === true }),
  ];

const capitalize = (id: string) => id.charAt(0).toUpperCase() + id.slice(1);

/** Binds a declared operation to the build of one package, under the operation's own names. */
export function bindOperation<Id extends string, Row extends OperationRow>(
  declaration: OperationDeclaration<Id, Row>,
  buildName: BuildName,
): BoundOperation<Id, Row> {
  const build: Build = BUILDS[buildName];
  return {
    [declaration.id]: Object.assign(createCall(declaration, build), { declaration }),
    [`${declaration.id}CacheKeys`]: createCacheKeys(declaration, build),
  } as unknown as BoundOperation<Id, Row>;
}

export function bindQuery<Id extends string, Row extends OperationRow>(
  declaration: OperationDeclaration<Id, Row>,
  buildName: BuildName,
): BoundQuery<Id, Row> {
  const build: Build = BUILDS[buildName];
  const call = createCall(declaration, build);
  const cacheKeys = createCacheKeys(declaration, build);
  const takesAccount = declaration.row.query?.includes('account_id') ?? false;
  type Args = { params?: ZwebOperationRequest; options?: Partial<UseQueryOptions> };

  const createQueryOptions = ({ params, options }: Args = {}) => ({
    ...build.queryDefaults,
    ...options,
    select: options?.select ?? declaration.row.select,
    queryFn: ({ client, queryKey }: QueryFunctionContext) =>
      call({
        ...params,
        options: {
          ...params?.options,
          retryAttempt: client.getQueryState(queryKey)?.fetchFailureCount ?? 0,
        },
      }),
    queryKey: cacheKeys(params),
  });
  // biome-ignore lint/correctness/noComponentHookFactories: bound once, as the module loads
  const useOperation = (args: Args = {}) => useQuery(createQueryOptions(args) as UseQueryOptions);
  // biome-ignore lint/correctness/noComponentHookFactories: bound once, as the module loads
  const useAccountOperation = (args: Args = {}) =>
    useOperation(useParamsMiddleware(GLOBAL_PARAMS).applyGlobalParams(args));

  return {
    ...bindOperation(declaration, buildName),
    [`create${capitalize(declaration.id)}QueryOptions`]: createQueryOptions,
    [`use${capitalize(declaration.id)}`]: takesAccount ? useAccountOperation : useOperation,
  } as unknown as BoundQuery<Id, Row>;
}

/** Declares an operation that is only called. */
export const operation = <const Id extends string, const Row extends OperationRow>(
  id: Id,
  row: Row,
  build: BuildName = 'stable',
) => bindOperation(declareOperation(id, row), build);

/** Declares an operation that is also read through the query cache. */
export const query = <const Id extends string, const Row extends OperationRow>(
  id: Id,
  row: Row,
  build: BuildName = 'stable',
) => bindQuery(declareOperation(id, row), build);
