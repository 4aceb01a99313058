import {
  notifyManager,
  type QueryClient,
  QueryObserver,
  type QueryObserverOptions,
  type QueryObserverResult,
} from '@tanstack/react-query';
import type { Flow } from './graph';
import { type Activation, source$ } from './source';

export interface QueryFlowSettings<Response, Selected> extends Activation {
  queryClient: QueryClient;
  /** The options of the query to follow; it moves on to another query when they change. */
  query: Flow<QueryObserverOptions<Response, Error, Selected>>;
}

/** The state of one query of the query cache. */
export function query$<Response, Selected = Response>({
  queryClient,
  query,
  ...activation
}: QueryFlowSettings<Response, Selected>): Flow<QueryObserverResult<Selected, Error>> {
  let observer: QueryObserver<Response, Error, Selected> | undefined;

  const getObserver = () => {
    if (observer) observer.setOptions(query.peek());
    else observer = new QueryObserver(queryClient, query.peek());
    return observer;
  };

  return source$({
    ...activation,
    getCurrentValue: () => getObserver().getCurrentResult(),
    subscribe(emit) {
      const active = getObserver();
      // A fetch that starts while a screen renders may tell other screens only afterwards.
      const endResults = active.subscribe(notifyManager.batchCalls(emit));
      const endOptions = query.subscribe((options) => active.setOptions(options));
      return () => {
        endOptions();
        endResults();
      };
    },
  });
}
