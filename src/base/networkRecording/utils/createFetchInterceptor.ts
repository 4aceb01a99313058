import { isDomainExcluded } from './excludedDomains';

type Fetch = typeof fetch;
type FetchInput = Parameters<Fetch>[0];
type FetchOptions = Parameters<Fetch>[1];

type Handle = (
  url: string,
  method: string,
  /** The function that was in place before. */
  keptFetch: Fetch,
  input: FetchInput,
  options: FetchOptions,
) => Promise<Response>;

interface Handlers {
  isActive: () => boolean;
  handleExcludedDomain: Handle;
  handleRequest: Handle;
}

/** Files of the device are read by the same function, and are not the network's. */
const LOCAL_FILE = /^(blob|content|data|file):/;

interface FetchHolder {
  fetch: Fetch;
}

function describe(input: FetchInput, options: FetchOptions): { url: string; method: string } {
  const isAddress = typeof input === 'string' || input instanceof URL;
  const method = (isAddress ? options?.method : input.method) ?? 'GET';
  return { url: isAddress ? String(input) : input.url, method: method.toUpperCase() };
}

/** Stands before the app's one HTTP function for as long as it is set up. */
export function createFetchInterceptor({
  isActive,
  handleExcludedDomain,
  handleRequest,
}: Handlers) {
  let kept: Fetch | undefined;
  let interceptor: Fetch | undefined;

  return {
    setupFetchInterceptor(holder: FetchHolder = globalThis): void {
      // Set up twice, it would stand before itself and never reach the network.
      if (interceptor && holder.fetch === interceptor) return;
      const keptFetch = holder.fetch;
      kept = keptFetch;
      interceptor = (input, options) => {
        if (!isActive()) return keptFetch(input, options);
        const { url, method } = describe(input, options);
        if (LOCAL_FILE.test(url)) return keptFetch(input, options);
        const handle = isDomainExcluded(url, method) ? handleExcludedDomain : handleRequest;
        return handle(url, method, keptFetch, input, options);
      };
      holder.fetch = interceptor;
    },

    restoreFetch(holder: FetchHolder = globalThis): void {
      if (kept) holder.fetch = kept;
      kept = undefined;
      interceptor = undefined;
    },
  };
}
