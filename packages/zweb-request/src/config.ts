import type { Headers } from './types';

export interface ZwebRequestConfig {
  /** Origin of the internal API host. */
  domain: string;
  /** Values that middlewares and hooks apply to requests. */
  meta?: { account_id?: string };
  requestDefaults?: { headers?: Headers };
  getCsrfAuthToken?: () => string | null | undefined;
  timeoutMs?: number;
}

type ConfigListener = (event: { config: { next: ZwebRequestConfig } }) => void;

let current: ZwebRequestConfig | undefined;
const listeners = new Set<ConfigListener>();

export const getZwebRequestConfig = (): ZwebRequestConfig | undefined => current;

export function setZwebRequestConfig(next: ZwebRequestConfig): void {
  current = next;
  for (const listener of [...listeners]) listener({ config: { next } });
}

export function addZwebRequestConfigListener({
  listener,
}: {
  listener: ConfigListener;
}): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
