import type { Headers } from '@frontend/zweb-request';
import {
  twoStepMiddleware,
  type ZwebMiddleware,
  type ZwebOperationRequest,
  zwebHandlersMiddleware,
} from './middlewares';
import type { OperationRow } from './row';
import { QUERY_DEFAULTS } from './selectors';

const ENVIRONMENT_HEADER = 'x-handler-environment';

/**
 * The packages' operations differ in few ways, which decide what goes over the wire and which
 * cache entries are shared. A build names one set of these ways.
 */
export interface Build {
  /** What the build adds to the caller's option headers. */
  headers(callerHeaders: Headers | undefined): Headers;
  middleware: ZwebMiddleware | undefined;
  /** The elements of a cache key after the method and the route. */
  keyEnding(request: ZwebOperationRequest | undefined, row: OperationRow): unknown[];
  queryDefaults: object;
}

const whatIsGiven: Build['keyEnding'] = (request, { body }) =>
  [request?.query, body ? request?.payload : undefined].filter((part) => part !== undefined);

const defaultEnvironment = (environment: string) => (callerHeaders: Headers | undefined) => ({
  [ENVIRONMENT_HEADER]: callerHeaders?.[ENVIRONMENT_HEADER] ?? environment,
});

const current = (environment: string): Build => ({
  headers: defaultEnvironment(environment),
  middleware: zwebHandlersMiddleware,
  keyEnding: whatIsGiven,
  queryDefaults: {},
});

export const BUILDS = {
  preview: current('preview'),
  stable: current('stable'),
  fixed: { ...current('stable'), headers: () => ({ [ENVIRONMENT_HEADER]: 'stable' }) },
  early: {
    headers: () => ({}),
    middleware: twoStepMiddleware,
    // The query stands in the key even when there is none: these entries stay apart from the
    // ones of newer builds.
    keyEnding: (request, { body }) =>
      body ? [request?.query, request?.payload] : [request?.query],
    queryDefaults: QUERY_DEFAULTS,
  },
  legacy: {
    headers: () => ({}),
    middleware: undefined,
    keyEnding: (request, { body, query }) => {
      if (body) return [request?.payload];
      return query?.length === 0 ? [] : [request?.query];
    },
    queryDefaults: {},
  },
} satisfies Record<string, Build>;

export type OperationBuildFlavour = keyof typeof BUILDS;
