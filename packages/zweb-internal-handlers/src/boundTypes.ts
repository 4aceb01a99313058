/*
 * Derives from the literal type of an operation's row what callers see of it: the call, its cache
 * key builder and, for queries, an options builder and a hook. The route's placeholders, `query`,
 * `body` and `required` decide what must be passed. The row's `select` gives both ends of the
 * answer: its parameter is the response, its return type what is selected. These are types alone,
 * so nothing here checks a value at run time.
 */
import type {
  QueryFunctionContext,
  QueryKey,
  UseQueryOptions,
  UseQueryResult,
} from '@tanstack/react-query';
import type { ZwebOperationRequest } from './middlewares';
import type { OperationDeclaration, OperationRow, PayloadOf } from './row';

/** The method, the route's segments with the path values in their places, the build's ending. */
export type OperationCacheKey = QueryKey;

/**
 * Takes one placeholder off at a time: `/a/{x}/b/{y}` gives `'x' | 'y'`, and a route without any
 * gives `never`.
 */
type PathNames<Route> = Route extends `${string}{${infer Name}}${infer Rest}`
  ? Name | PathNames<Rest>
  : never;

type QueryNames<Row> = Row extends { query: readonly (infer Name extends string)[] }
  ? Name
  : 'preferred_asset_name';

/**
 * `unknown extends PayloadOf<Row>` holds just for `unknown` and `any`, where the payload may be
 * left out; a row that types its payload makes it mandatory.
 */
export type RequestOf<Row extends OperationRow> = Omit<
  ZwebOperationRequest,
  'path' | 'query' | 'payload'
> & {
  query?: { [Name in QueryNames<Row>]?: unknown };
} & (unknown extends PayloadOf<Row> ? { payload?: unknown } : { payload: PayloadOf<Row> }) &
  ([PathNames<Row['route']>] extends [never]
    ? { path?: undefined }
    : { path: Record<PathNames<Row['route']>, string | number> });

type IsRequired<Row extends OperationRow> = Row extends { required: true } | { body: true }
  ? true
  : [PathNames<Row['route']>] extends [never]
    ? false
    : true;

/**
 * Spread as rest parameters, so that a call which needs nothing can be written without an
 * argument.
 */
type Argument<Row extends OperationRow, Value> =
  IsRequired<Row> extends true ? [value: Value] : [value?: Value];

type ResponseOf<Row extends OperationRow> = Parameters<Row['select']>[0];
type SelectedOf<Row extends OperationRow> = ReturnType<Row['select']>;

type QueryArgs<Row extends OperationRow, Selected> = {
  options?: Omit<UseQueryOptions<ResponseOf<Row>, Error, Selected>, 'queryKey' | 'queryFn'>;
} & (IsRequired<Row> extends true ? { params: RequestOf<Row> } : { params?: RequestOf<Row> });

/**
 * What `UseQueryOptions` leaves optional is mandatory here, so that the function and the key can
 * be used without a check.
 */
export type GeneratedQueryOptions<Response, Selected> = Omit<
  UseQueryOptions<Response, Error, Selected>,
  'select' | 'queryFn' | 'queryKey'
> & {
  select: (response: Response) => Selected;
  queryFn: (context: QueryFunctionContext) => Promise<Response>;
  queryKey: OperationCacheKey;
};

type Call<Id extends string, Row extends OperationRow> = ((
  ...request: Argument<Row, RequestOf<Row>>
) => Promise<ResponseOf<Row>>) & { declaration: OperationDeclaration<Id, Row> };

/** Without a path value that stands before the route's end, a key would begin no other key. */
type KeyArgument<Row extends OperationRow> = Row['route'] extends `${string}}/${string}`
  ? [request: RequestOf<Row>]
  : [request?: Partial<RequestOf<Row>>];

export type BoundOperation<Id extends string, Row extends OperationRow> = {
  [Name in Id]: Call<Id, Row>;
} & {
  [Name in `${Id}CacheKeys`]: (...request: KeyArgument<Row>) => OperationCacheKey;
};

/**
 * An id of `getThing` gives `getThing`, `getThingCacheKeys`, `createGetThingQueryOptions` and
 * `useGetThing`.
 */
export type BoundQuery<Id extends string, Row extends OperationRow> = BoundOperation<Id, Row> & {
  [Name in `create${Capitalize<Id>}QueryOptions`]: <Selected = SelectedOf<Row>>(
    ...args: Argument<Row, QueryArgs<Row, Selected>>
  ) => GeneratedQueryOptions<ResponseOf<Row>, Selected>;
} & {
  [Name in `use${Capitalize<Id>}`]: <Selected = SelectedOf<Row>>(
    ...args: Argument<Row, QueryArgs<Row, Selected>>
  ) => UseQueryResult<Selected, Error>;
};
