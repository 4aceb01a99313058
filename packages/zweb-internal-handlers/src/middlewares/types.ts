import type {
  Headers,
  Query,
  ResponseParser,
  ZwebCallConfig,
  ZwebFetchOptions,
  ZwebOperation,
} from '@frontend/zweb-request';

/** The one argument of an operation; middlewares pass it along and never write into it. */
export interface ZwebOperationRequest {
  path?: Record<string, string | number>;
  query?: Query;
  payload?: unknown;
  /** Headers of the request itself, for the few operations that take any. */
  headers?: Headers;
  options?: ZwebFetchOptions;
  config?: ZwebCallConfig;
  /** Reads the answer of an operation that gives a file. */
  custom?: { parser: ResponseParser<unknown> };
}

export interface ZwebMiddlewareInput {
  request?: ZwebOperationRequest;
  operation: ZwebOperation;
}

export type ZwebMiddleware = (input: ZwebMiddlewareInput) => Promise<ZwebMiddlewareInput>;

/** A value of the query counts only when it is truthy; one of the payload counts as it stands. */
export function getPropertyFromRequestQueryOrPayload(
  request: ZwebOperationRequest | undefined,
  key: string,
): unknown {
  const fromQuery = request?.query?.[key];
  if (fromQuery) return fromQuery;
  const payload = request?.payload;
  if (typeof payload === 'object' && payload !== null && key in payload) {
    return (payload as Record<string, unknown>)[key];
  }
  return undefined;
}
