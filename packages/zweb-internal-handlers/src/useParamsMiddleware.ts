import {
  addZwebRequestConfigListener,
  getZwebRequestConfig,
  type Query,
  type ZwebRequestConfig,
} from '@frontend/zweb-request';
import { useCallback, useEffect, useState } from 'react';
import type { ZwebOperationRequest } from './middlewares';

type Meta = ZwebRequestConfig['meta'];

function selectParamsFromMeta(meta: Meta, keys: readonly string[]): Query | undefined {
  const values: Query = { ...meta };
  const picked = keys.flatMap((key) => (values[key] ? [[key, values[key]]] : []));
  return picked.length > 0 ? Object.fromEntries(picked) : undefined;
}

/**
 * Lays values of the request configuration under a query's own parameters before its key is
 * formed, so that each account has cache entries of its own.
 */
export function useParamsMiddleware(keys: readonly string[]) {
  const [selection, setSelection] = useState(() =>
    selectParamsFromMeta(getZwebRequestConfig()?.meta, keys),
  );
  const names = keys.join();

  useEffect(
    () =>
      addZwebRequestConfigListener({
        listener: ({ config }) =>
          setSelection(selectParamsFromMeta(config.next.meta, names.split(','))),
      }),
    [names],
  );

  const applyGlobalParams = useCallback(
    <Args extends { params?: ZwebOperationRequest }>(args: Args): Args =>
      selection
        ? { ...args, params: { ...args.params, query: { ...selection, ...args.params?.query } } }
        : args,
    [selection],
  );
  return { applyGlobalParams };
}
