import { addZwebRequestConfigListener, getZwebRequestConfig } from '@frontend/zweb-request';
import { useSyncExternalStore } from 'react';
import type { ZwebOperationRequest } from './middlewares';

const subscribe = (listener: () => void) => addZwebRequestConfigListener({ listener });
const getMeta = (): Record<string, unknown> | undefined => getZwebRequestConfig()?.meta;

/**
 * Lays values of the request configuration under a query's own parameters before its key is
 * formed, so that each account has cache entries of its own.
 */
export function useParamsMiddleware(keys: readonly string[]) {
  const meta = useSyncExternalStore(subscribe, getMeta);
  const selection = keys.flatMap((key) => (meta?.[key] ? [[key, meta[key]]] : []));

  const applyGlobalParams = <Args extends { params?: ZwebOperationRequest }>(args: Args): Args =>
    selection.length > 0
      ? {
          ...args,
          params: {
            ...args.params,
            query: { ...Object.fromEntries(selection), ...args.params?.query },
          },
        }
      : args;
  return { applyGlobalParams };
}
