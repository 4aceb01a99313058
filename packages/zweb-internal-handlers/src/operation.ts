/*
 * Turns a declared operation and the name of a build into functions whose names are made from the
 * operation's id. An operation gets its call and its cache keys; a query also gets a factory of
 * query options and a hook that feeds those options to `useQuery`. The options fetch through the
 * call and take their key from the key function, both with the same `params`, so an answer is
 * stored under the request that produced it.
 */
import { type QueryFunctionContext, type UseQueryOptions, useQuery } from '@tanstack/react-query';
import type { BoundOperation, BoundQuery } from './boundTypes';
import { BUILDS, type Build, type OperationBuildFlavour } from './builds';
import { createCacheKeys, createCall } from './call';
import type { ZwebOperationRequest } from './middlewares';
import { declareOperation, type OperationDeclaration, type OperationRow } from './row';
import { useParamsMiddleware } from './useParamsMiddleware';

const GLOBAL_PARAMS = ['account_id'];

const capitalize = (id: string) => id.charAt(0).toUpperCase() + id.slice(1);

/** Binds a declared operation to the build of one package, under the operation's own names. */
export function bindOperation<Id extends string, Row extends OperationRow>(
  declaration: OperationDeclaration<Id, Row>,
  buildName: OperationBuildFlavour,
): BoundOperation<Id, Row> {
  const build: Build = BUILDS[buildName];
  // The declaration travels on the call itself, so that another package can bind the same
  // operation to another build. The names are computed, which is why the type has to be asserted.
  return {
    [declaration.id]: Object.assign(createCall(declaration, build), { declaration }),
    [`${declaration.id}CacheKeys`]: createCacheKeys(declaration, build),
  } as unknown as BoundOperation<Id, Row>;
}

export function bindQuery<Id extends string, Row extends OperationRow>(
  declaration: OperationDeclaration<Id, Row>,
  buildName: OperationBuildFlavour,
): BoundQuery<Id, Row> {
  const build: Build = BUILDS[buildName];
  const call = createCall(declaration, build);
  const cacheKeys = createCacheKeys(declaration, build);
  const { query: queryNames, staleTime, select } = declaration.row;
  // Settled once at binding, so the choice between the two hooks below never changes between
  // renders.
  const takesAccount = queryNames?.includes('account_id') ?? false;
  type Args = { params?: ZwebOperationRequest; options?: Partial<UseQueryOptions> };

  // Later spreads win: the row's `staleTime` over the build's defaults, and the caller's options
  // over both. `queryFn` and `queryKey` come last, so a caller can't separate the request from its
  // key.
  const createQueryOptions = ({ params, options }: Args = {}) => ({
    ...build.queryDefaults,
    ...(staleTime !== undefined && { staleTime }),
    ...options,
    select: options?.select ?? select,
    // Runs anew for each attempt, so the failure count is current: 0 at first, 1 on the first
    // retry. It replaces a `retryAttempt` given in `params`.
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
  build: OperationBuildFlavour = 'stable',
) => bindOperation(declareOperation(id, row), build);

/** Declares an operation that is also read through the query cache. */
export const query = <const Id extends string, const Row extends OperationRow>(
  id: Id,
  row: Row,
  build: OperationBuildFlavour = 'stable',
) => bindQuery(declareOperation(id, row), build);
