/*
 * Turns an operation's declaration and a build into the function that sends its request and the
 * one that makes its cache keys. A call lets the build's middleware adjust the request, puts
 * together path, headers and body, and hands them to the sender that the row names. The answer is
 * then held against the row's shape and its `isTrue`, where it has them, and a misfit is thrown
 * instead of returned.
 */
import {
  type Headers,
  HttpHeaderContentType,
  type ZwebOperation,
  ZwebRequestError,
  type ZwebRequestParams,
  type ZwebResponse,
  zwebRequest,
  zwebRequest2025,
  zwebRequestSse,
  zwebRequestXhr,
} from '@frontend/zweb-request';
import type { OperationCacheKey } from './boundTypes';
import type { Build } from './builds';
import { checkAnswer } from './checkAnswer';
import type { ZwebOperationRequest } from './middlewares';
import { type OperationDeclaration, pathNameOf, routeParamsOf, segmentsOf } from './row';
import { readsWholeData } from './selectors';
import { sendCustom } from './sendCustom';

const BASE_PATH = '/api/internal';
const SENDERS = {
  legacy: zwebRequest,
  multipart: zwebRequestXhr,
  '2025': zwebRequest2025,
  sse: zwebRequestSse,
  custom: sendCustom,
} as const;

/** Path values can come from a link, so none may lead to another route. */
export function fillRoute(route: string, path: ZwebOperationRequest['path']): string {
  return route.replace(/\{(.+?)\}/g, (_placeholder, name: string) => {
    const value = String(path?.[name] ?? '');
    // `encodeURIComponent` leaves dots alone, so `..` in `/a/{x}/b` would give `/a/../b`, which a
    // URL parser reads as `/b`. A missing value has become `''` by now and is refused too.
    if (value === '' || value === '.' || value === '..') {
      throw new Error(`"${value}" cannot stand for ${name} in ${route}`);
    }
    return encodeURIComponent(value);
  });
}

export function createCall({ id, row }: OperationDeclaration, build: Build) {
  const send = SENDERS[row.send ?? 'legacy'] as (
    params: ZwebRequestParams & Pick<ZwebOperationRequest, 'custom'>,
  ) => Promise<ZwebResponse<unknown>>;
  // Only an empty list turns the query off. A row that doesn't mention `query` takes one, and
  // sends `{}` when the caller gives none.
  const takesQuery = row.query?.length !== 0;
  const contentType = HttpHeaderContentType[row.send === 'multipart' ? 'FormData' : 'Json'];

  return async (callerRequest?: ZwebOperationRequest): Promise<ZwebResponse<unknown>> => {
    const operation: ZwebOperation = {
      id,
      module: row.module,
      route: row.route,
      security: row.security ?? true,
      ...(build.middleware && { routeParams: routeParamsOf(row) }),
    };
    const adjusted = await build.middleware?.({ request: callerRequest, operation });
    // What the middleware returns replaces the caller's request as a whole; it isn't merged with
    // it.
    const { path, query, payload, headers, options, config, custom }: ZwebOperationRequest =
      (adjusted ?? { request: callerRequest }).request ?? {};

    // Later entries win: the row's content type over the caller's, and the build's headers over
    // everything. The build is therefore shown the caller's option headers, so that it can keep a
    // value from them.
    const allHeaders: Headers = {
      ...options?.headers,
      ...(row.headerParams && headers),
      ...(row.body && { 'Content-Type': contentType }),
      ...build.headers(options?.headers),
    };
    const received = await send({
      path: fillRoute(row.route, path),
      ...(takesQuery && { query: query ?? {} }),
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
      ...(custom && { custom }),
    });
    // An answer without a body is one without a result.
    const answer =
      received.data === undefined && !readsWholeData(row) ? { ...received, data: {} } : received;
    // `isTrue` is asked only once the shape has raised no objection, and only a plain `false`
    // counts against the answer. It is given the query and payload as sent, after the middleware.
    const misfit =
      (row.select.shape && checkAnswer(id, row.select.shape, answer.data)) ??
      (row.isTrue?.(row.select(answer) as never, { query, payload } as never) === false
        ? ': not what was asked for'
        : undefined);
    if (misfit !== undefined) {
      const { request, response } = answer;
      // Without the body: errors are logged and reported, and it holds the customer's data.
      throw new ZwebRequestError({ reason: 'malformed', request, response, misfit: id + misfit });
    }
    return answer;
  };
}

/**
 * No middleware runs here: what it would change in a request is not in the key unless the request
 * passed in already has it.
 */
export const createCacheKeys =
  ({ row }: OperationDeclaration, build: Build) =>
  (request?: ZwebOperationRequest): OperationCacheKey => [
    row.method,
    ...segmentsOf(row.route).flatMap((segment) => {
      // Values become strings, so that 7 and '7' lead to the same cache entry.
      const name = pathNameOf(segment);
      if (name === undefined) return [segment];
      // Without the route's last value the key is the prefix of all calls of the operation.
      return request?.path?.[name] === undefined ? [] : [String(request.path[name])];
    }),
    ...build.keyEnding(request, row),
  ];
