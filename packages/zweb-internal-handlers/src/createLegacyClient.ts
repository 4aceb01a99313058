/*
 * Makes one object out of lists of routes below a prefix, with a bound operation for each route,
 * named after its method and the route's words. The names are worked out twice, by the types from
 * the literal routes and by `routeWords` at run time, so a change to one needs the same change to
 * the other. Which list a route stands in decides whether its operation takes a query, a payload
 * or neither.
 */
import type { LegacyBody, Query, ZwebResponse } from '@frontend/zweb-request';
import type { QueryKey } from '@tanstack/react-query';
import type { ZwebOperationRequest } from './middlewares';
import { bindOperation } from './operation';
import { declareOperation, type OperationDeclaration, type OperationRow } from './row';
import { selectResult } from './selectors';

/**
 * Cuts the text at each separator and capitalizes the pieces: `sms-otp` cut at `-` gives `SmsOtp`.
 * The slash at a route's start leaves an empty first word, which adds nothing to the name.
 */
type Words<
  Text extends string,
  Separator extends string,
> = Text extends `${infer Word}${Separator}${infer Rest}`
  ? `${Capitalize<Word>}${Words<Rest, Separator>}`
  : Capitalize<Text>;

/** "/v0/kyc/sms-otp" reads "V0KycSmsOtp" in the name of its operation. */
type RouteWords<Route extends string> = Words<Words<Route, '/'>, '-'>;

type Operations<Method extends string, Route extends string, Request extends unknown[]> = {
  [Path in Route as `${Method}${RouteWords<Path>}`]: ((
    ...request: Request
  ) => Promise<ZwebResponse<LegacyBody<unknown>>>) & { declaration: OperationDeclaration };
} & {
  [Path in Route as `${Method}${RouteWords<Path>}CacheKeys`]: (...request: Request) => QueryKey;
};

type LegacyRequest = Pick<ZwebOperationRequest, 'options' | 'config'>;

/** Routes below the client's prefix, by what their operations send. */
interface LegacyRoutes {
  get: readonly string[];
  getWithQuery: readonly string[];
  post: readonly string[];
}

type LegacyClient<Prefix extends string, Routes extends LegacyRoutes> = Operations<
  'get',
  `${Prefix}${Routes['get'][number]}`,
  [request?: LegacyRequest]
> &
  Operations<
    'get',
    `${Prefix}${Routes['getWithQuery'][number]}`,
    [request?: LegacyRequest & { query?: Query }]
  > &
  Operations<
    'post',
    `${Prefix}${Routes['post'][number]}`,
    [request: LegacyRequest & { payload: unknown }]
  >;

/**
 * Each separator goes together with the character after it, which is put back in upper case; a
 * digit, as in `/2fa`, stays as it is.
 */
const routeWords = (route: string) =>
  route.replace(/[/-](.)/g, (_separator, letter: string) => letter.toUpperCase());

/** The operations of an older backend, which are named after their routes and run no middleware. */
export function createLegacyClient<const Prefix extends string, const Routes extends LegacyRoutes>(
  prefix: Prefix,
  { get, getWithQuery, post }: Routes,
): LegacyClient<Prefix, Routes> {
  const declare = (row: Pick<OperationRow, 'method' | 'query' | 'body'>) => (path: string) => {
    const route = prefix + path;
    const id = row.method.toLowerCase() + routeWords(route);
    const module = 'apiFormatLegacy';
    return bindOperation(
      declareOperation(id, { ...row, module, route, select: selectResult<unknown> }),
      'legacy',
    );
  };
  // `query: []` means that no query is sent, while leaving `query` out allows one. Where a route
  // stands in both GET lists, the names are equal and the later entry, with a query, replaces the
  // first.
  return Object.assign(
    {},
    ...get.map(declare({ method: 'GET', query: [] })),
    ...getWithQuery.map(declare({ method: 'GET' })),
    ...post.map(declare({ method: 'POST', query: [], body: true })),
  );
}
