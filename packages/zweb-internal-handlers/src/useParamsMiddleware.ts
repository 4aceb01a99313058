import { addZwebRequestConfigListener, getZwebRequestConfig } from '@frontend/zweb-request';
import { useSyncExternalStore } from 'react';
import type { ZwebOperationRequest } from './middlewares';

type Meta = Record<string, unknown> | undefined;

const subscribe = (listener: () => void) => addZwebRequestConfigListener({ listener });
const getMeta = (): Meta => getZwebRequestConfig()?.meta;

function selectParamsFromMeta(meta: Meta, keys: readonly string[]): Meta {
  const entries = keys.flatMap((key) => (meta?.[key] ? [[key, meta[key]]] : []));
  return entries.length > 0 ? Object.fromEntries(entries) : undefined;
}

/**
 * Lays values of the request configuration under a query's own parameters before its key is
 * formed, so that each account has cache entries of its own.
 */
export function useParamsMiddleware(keys: readonly string[]) {
  const selection = selectParamsFromMeta(useSyncExternalStore(subscribe, getMeta), keys);

  const applyGlobalParams = <Args extends { params?: ZwebOperationRequest }>(args: Args): Args =>
    selection
      ? { ...args, params: { ...args.params, query: { ...selection, ...args.params?.query } } }
      : args;
  return { applyGlobalParams };
}
