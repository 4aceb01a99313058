/*
 * Runs a `fetch` as an observable that gives one headers event and then the body in chunks. A
 * subscription starts its own request, and unsubscribing aborts it. An abort from the caller's
 * signal is linked to the same controller, so `fetch` has a single signal to watch. How the
 * request ended is decided in one place, after `read` fails.
 */
import { Observable } from 'rxjs';
import {
  abortWith,
  createOrvaxAbortError,
  forwardAbortSignal,
  getAbortSignalError,
  wasOrvaxAbortSignaled,
} from './abort';
import { OrvaxHttpError } from './errors';

export interface HttpHeadersEvent {
  type: 'headers';
  status: number;
  headers: Headers;
}

export interface HttpDataEvent {
  type: 'data';
  data: Uint8Array;
}

export type HttpStreamEvent = HttpHeadersEvent | HttpDataEvent;

export const createHttpHeadersEvent = (status: number, headers: Headers): HttpHeadersEvent => ({
  type: 'headers',
  status,
  headers,
});

export const createHttpDataEvent = (data: Uint8Array): HttpDataEvent => ({ type: 'data', data });

/** Gives the headers, then the body as it arrives. On phones, Expo's `fetch` can do that too. */
export function runStreamingHttpRequest(
  url: string,
  options: RequestInit,
): Observable<HttpStreamEvent> {
  return new Observable((observer) => {
    const controller = new AbortController();
    const { signal } = controller;
    // Returns the function that undoes the link. It runs when reading ends and again on teardown,
    // so the caller's signal doesn't hold on to a finished request.
    const removeLink = forwardAbortSignal(options.signal ?? undefined, controller);
    let reader: ReadableStreamDefaultReader<Uint8Array> | undefined;

    async function read() {
      const response = await fetch(url, { ...options, signal });
      // A refusal fails before any headers event. Its body is read whole, since it is put into the
      // error as message and payload.
      if (!response.ok) {
        const body = await response.text();
        throw new OrvaxHttpError(`HTTP ${response.status}: ${body}`, response.status, body);
      }
      observer.next(createHttpHeadersEvent(response.status, response.headers));
      reader = response.body?.getReader();
      if (!reader) throw new Error('Failed to read streaming response body.');
      // Stops asking for chunks once the subscriber has gone, also when it leaves while handling
      // one.
      while (!observer.closed) {
        const { done, value } = await reader.read();
        if (done) break;
        if (value) observer.next(createHttpDataEvent(value));
      }
      observer.complete();
    }

    // After an unsubscribe the pending read rejects too, but the observer is closed by then, so
    // what is reported here has no effect. For a live subscriber, an abort that Orvax signaled
    // ends as completion and another one as an error.
    read()
      .catch((failure: unknown) => {
        // Each platform's fetch tells of an abort in its own way, so the signal decides.
        if (!signal.aborted) observer.error(failure);
        else if (wasOrvaxAbortSignaled(signal)) observer.complete();
        else observer.error(getAbortSignalError(signal, failure));
      })
      .finally(removeLink);

    // RxJS also runs this after completion or an error. The reader is missing if the body was
    // never opened, and cancelling one whose stream has failed rejects, so that rejection is
    // swallowed.
    return () => {
      abortWith(controller, createOrvaxAbortError('Orvax request aborted.'));
      removeLink();
      reader?.cancel().catch(() => {});
    };
  });
}
