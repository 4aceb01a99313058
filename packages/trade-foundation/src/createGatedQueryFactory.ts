import {
  type Flow,
  flow$,
  isObservable,
  type QueryFlowSettings,
  query$,
  queryClient,
} from '@frontend/app-core';
import type {
  QueryFunction,
  QueryFunctionContext,
  QueryObserverOptions,
} from '@tanstack/react-query';

type ExtraSettings = Partial<Omit<QueryFlowSettings<unknown, unknown>, 'queryClient' | 'query'>>;

/** Gives flows of queries that run only while the gate is open. */
export const createGatedQueryFactory =
  (gate: Pick<Flow<boolean>, 'get'>) =>
  <Response, Selected>(
    options:
      | QueryObserverOptions<Response, Error, Selected>
      | Flow<QueryObserverOptions<Response, Error, Selected>>,
    extra: ExtraSettings = {},
  ) => {
    const options$ = isObservable(options) ? options : flow$(() => options);
    const enabled$ = flow$(() => gate.get() && (options$.get().enabled ?? true));

    // A refetch by hand asks even a disabled query, which then gives nothing.
    const fetchIfEnabled = (context: QueryFunctionContext) => {
      const { queryFn } = options$.peek();
      return enabled$.peek() && typeof queryFn === 'function' ? queryFn(context) : undefined;
    };
    return query$<Response, Selected>({
      queryClient,
      query: flow$(() => ({
        ...options$.get(),
        queryFn: fetchIfEnabled as QueryFunction<Response>,
        enabled: enabled$.get(),
      })),
      activateOnGet: true,
      ...extra,
    });
  };
