/*
 * Wraps query options in observables that carry a result only while the futures store reports a
 * session. Both functions lead through one shared gate, and the second narrows the first to its
 * data.
 */
import { type Flow, flow$ } from '@frontend/app-core';
import { createGatedQueryFactory } from '@frontend/trade-foundation';
import type { QueryObserverOptions } from '@tanstack/react-query';
import { futuresStore$ } from '../../../markets/futures';

type Options<Response, Selected> = QueryObserverOptions<Response, Error, Selected>;

const isSignedIn$ = futuresStore$.isSignedIn;
const whileSignedIn = createGatedQueryFactory(isSignedIn$);

/** The state of a query, for as long as there is a futures session. */
export function createAuthenticatedQueryObservableWithData<Response, Selected = Response>(
  query: Options<Response, Selected> | (() => Options<Response, Selected>),
) {
  const result$ = whileSignedIn(
    flow$(() => {
      // The value is dropped: the read makes the flow depend on the flag, so a `query` function is
      // called afresh when the session changes.
      isSignedIn$.get();
      return typeof query === 'function' ? query() : query;
    }),
  );
  // Signed out, this gives undefined whatever `result$` still holds.
  return flow$(() => (isSignedIn$.get() ? result$.get() : undefined));
}

/** Only the query's data. */
export function createAuthenticatedFuturesQueryObservable<Response, Selected = Response>(
  query: Options<Response, Selected> | (() => Options<Response, Selected>),
): Flow<Selected | undefined> {
  const result$ = createAuthenticatedQueryObservableWithData(query);
  return flow$(() => result$.get()?.data);
}
