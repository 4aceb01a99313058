import { AsyncLocalStorage } from 'node:async_hooks';
import { AS_IT_IS } from '../sandbox/core/asItIs';

const fetchWithoutCookies = globalThis.fetch;

let serve: (origin: string) => void = () => {};
const pageOrigin = new Promise<string>((resolve) => {
  serve = resolve;
});

/** Names the server behind the page's own address; until then, requests to it wait. */
export const servePageFrom = (origin: string) => serve(origin);

const askedByTest = new AsyncLocalStorage<true>();

/** What a test asks for itself is answered as it is, however unkind the backend is to the app. */
export const askAsTest = <Answer>(ask: () => Answer): Answer => askedByTest.run(true, ask);

/** Sends the page's requests with its cookies, of which Node's `fetch` knows nothing. */
export const browserFetch: typeof fetch = async (input, init) => {
  const url = String(input);
  const page = window.location.origin;
  const target = url.startsWith(`${page}/`) ? url.replace(page, await pageOrigin) : url;
  const headers = new Headers(init?.headers);
  if (askedByTest.getStore()) headers.set(AS_IT_IS, '1');
  const withCookies = init?.credentials === 'include';
  if (withCookies && document.cookie) headers.set('cookie', document.cookie);
  const response = await fetchWithoutCookies(target, { ...init, headers });
  if (withCookies) {
    // biome-ignore lint/suspicious/noDocumentCookie: stands in for the browser's own cookie jar
    for (const cookie of response.headers.getSetCookie()) document.cookie = cookie;
  }
  return response;
};
