import { type Flow, flow$ } from '@frontend/app-core';
import { isRecord } from '@frontend/guards';
import type { QueryObserverOptions } from '@tanstack/react-query';
import { createGatedQueryFactory } from './createGatedQueryFactory';
import { canMakeAuthenticatedRequests$ } from './tradeFoundationModule';

type Options<Response, Selected> = QueryObserverOptions<Response, Error, Selected>;
type OptionsSource<Response, Selected> =
  Options<Response, Selected> | (() => Options<Response, Selected>);

/** Whether a new result replaces the last one, or is laid over its fields. */
export type SyncMode = 'set' | 'merge';

function synchronize<Data>(read: () => Data | undefined, mode: SyncMode): Flow<Data | undefined> {
  const data$ = flow$(read);
  if (mode === 'set') return data$;
  let last: Data | undefined;
  return flow$(() => {
    const data = data$.get();
    last = isRecord(last) && isRecord(data) ? { ...last, ...data } : data;
    return last;
  });
}

const whenever = createGatedQueryFactory({ get: () => true });
const whileSignedIn = createGatedQueryFactory(canMakeAuthenticatedRequests$);

/** The selected data of a query, for code outside screens; nothing until it has loaded. */
export function createZwebQueryObservable<Response, Selected>(
  options: Options<Response, Selected>,
  mode: SyncMode = 'set',
): Flow<Selected | undefined> {
  const result$ = whenever(options);
  return synchronize(() => result$.get().data, mode);
}

/** The whole state of a query that is disabled while nobody is signed in. */
export const createAuthenticatedZwebQueryObservableWithData = <Response, Selected>(
  source: OptionsSource<Response, Selected>,
) =>
  whileSignedIn(
    flow$(() => {
      // Each customer gets options of their own, even from a function that follows nothing.
      canMakeAuthenticatedRequests$.get();
      return typeof source === 'function' ? source() : source;
    }),
  );

/** Like `createZwebQueryObservable`, but nothing, and no request, while nobody is signed in. */
export function createAuthenticatedZwebQueryObservable<Response, Selected>(
  source: OptionsSource<Response, Selected>,
  mode: SyncMode = 'set',
): Flow<Selected | undefined> {
  const result$ = createAuthenticatedZwebQueryObservableWithData(source);
  const data$ = flow$(() => {
    // Made anew at each sign-in, so that nothing is merged into the last customer's data.
    if (canMakeAuthenticatedRequests$.get()) return synchronize(() => result$.get().data, mode);
    return undefined;
  });
  return flow$(() => data$.get()?.get());
}
