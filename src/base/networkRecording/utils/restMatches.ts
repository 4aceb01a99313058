/**
 * Decides whether a request fits a pattern, and lets callers wait until one that does has been
 * noted. Noted requests stay in a module-wide list and open waits in a module-wide set. A new
 * request joins the list first and then settles the waits it fits, so it makes no difference
 * whether a wait began before or after it. Ending the waits empties the list too, so a later wait
 * starts from nothing.
 */
const PLACEHOLDER_BASE = 'http://relative.invalid';

/**
 * The added slash keeps siblings out: "/api/internal" takes "/api/internal/orders" but not
 * "/api/internalx".
 */
const isAtOrBelow = (path: string, parent: string) =>
  path === parent || path.startsWith(`${parent}/`);

/**
 * A pattern is a whole address or a path, each with all below it, or any other part of the address.
 */
export function restMatchesPattern(
  url: string,
  pattern: string,
  wantedMethod: string | undefined,
  method: string,
): boolean {
  if (wantedMethod !== undefined && wantedMethod !== method) return false;
  const wanted = pattern.trim();
  if (!wanted) return false;
  try {
    // The base only lets a relative address parse; an absolute one ignores it.
    const { origin, pathname } = new URL(url, PLACEHOLDER_BASE);
    if (/^https?:\/\//.test(wanted)) {
      const whole = new URL(wanted);
      return origin === whole.origin && isAtOrBelow(pathname, whole.pathname);
    }
    return wanted.startsWith('/') ? isAtOrBelow(pathname, wanted) : url.includes(wanted);
  } catch {
    return url.includes(wanted);
  }
}

interface Request {
  url: string;
  method: string;
}

interface Wait {
  pattern: string;
  method: string | undefined;
  resolve: () => void;
  reject: (error: Error) => void;
}

const seen: Request[] = [];
const waiting = new Set<Wait>();

const matches = ({ url, method }: Request, wait: Pick<Wait, 'pattern' | 'method'>) =>
  restMatchesPattern(url, wait.pattern, wait.method, method);

/** Resolves once the replay has handled such a request, at once if it has already. */
export function waitForRestMatch(
  pattern: string,
  method?: string,
  signal?: AbortSignal,
): Promise<void> {
  // An earlier match wins even over a signal that is already aborted.
  if (seen.some((request) => matches(request, { pattern, method }))) return Promise.resolve();
  return new Promise((resolve, reject) => {
    const abort = () => wait.reject(new Error('aborted'));
    const end = () => {
      waiting.delete(wait);
      signal?.removeEventListener('abort', abort);
    };
    const wait: Wait = {
      pattern,
      method,
      resolve() {
        end();
        resolve();
      },
      reject(error) {
        end();
        reject(error);
      },
    };
    waiting.add(wait);
    // A signal that is already aborted fires no further event, so it has to be checked by hand.
    if (signal?.aborted) abort();
    else signal?.addEventListener('abort', abort, { once: true });
  });
}

export function noteRestRequest(request: Request): void {
  seen.push(request);
  for (const wait of [...waiting]) if (matches(request, wait)) wait.resolve();
}

export function endRestWaits(): void {
  seen.length = 0;
  for (const wait of [...waiting]) wait.reject(new Error('replay_stopped'));
}
