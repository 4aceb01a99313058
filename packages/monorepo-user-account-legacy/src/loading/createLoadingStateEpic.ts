import {
  type ActionMatcher,
  appStateSelector,
  type Effect,
  type StateWithAppShared,
  waitUntilOutdated,
} from '@frontend/app-core';
import { getLogger } from '@frontend/logger';
import type { UnknownAction } from '@reduxjs/toolkit';
import {
  catchError,
  concat,
  concatMap,
  defer,
  EMPTY,
  filter,
  map,
  merge,
  type Observable,
  type ObservableInput,
  of,
  Subject,
  switchMap,
  takeUntil,
  tap,
} from 'rxjs';
import { addLoadingAction, neededLoadFailed, removeLoadingAction } from './loadingSlice';

const logger = getLogger('loading');

interface LoadingEpicSettings<Action, State> {
  /** Asked as the request would start; without it every action is answered. */
  filter?: (action: Action, state: State) => boolean;
  /** An action of this stream abandons the request under way. */
  cancelStream?: (action$: Observable<UnknownAction>) => Observable<UnknownAction>;
  onFailure?: (error: unknown) => UnknownAction[];
  /** For a list that screens rely on all day, and that nobody else would ask for again. */
  isNeeded?: boolean;
  /** For how long the answer stands. Then it is loaded anew, as soon as the app is in use. */
  lifetimeMs?: number;
}

/**
 * Answers each action of one type with a request, and marks the type as loading meanwhile.
 * Requests of one type run one after the other, so that the newest answer is the one that stays.
 */
export const createLoadingStateEpic =
  <Action extends UnknownAction, Response, State>(
    creator: ActionMatcher<Action>,
    request: (action: Action, state: State) => ObservableInput<Response>,
    onSuccess: (response: Response) => UnknownAction[],
    {
      filter: isWanted = () => true,
      cancelStream = () => EMPTY,
      onFailure = () => [],
      isNeeded = false,
      lifetimeMs,
    }: LoadingEpicSettings<Action, State> = {},
  ): Effect<State> =>
  (action$, state$) => {
    const loaded$ = new Subject<Action>();
    const answer = (action: Action) =>
      defer(() => request(action, state$.value)).pipe(
        tap(() => loaded$.next(action)),
        concatMap(onSuccess),
        catchError((error) => {
          logger.warn(`Failed: ${creator.type}`, { error });
          return [...onFailure(error), ...(isNeeded ? [neededLoadFailed(action, error)] : [])];
        }),
        takeUntil(cancelStream(action$)),
      );
    const loads$ = action$.pipe(
      filter(creator.match),
      concatMap((action) =>
        defer(() =>
          isWanted(action, state$.value)
            ? concat(
                of(addLoadingAction(creator.type)),
                answer(action),
                of(removeLoadingAction(creator.type)),
              )
            : EMPTY,
        ),
      ),
    );
    if (lifetimeMs === undefined) return loads$;
    const appState$ = state$.pipe(
      map((state) => appStateSelector(state as unknown as StateWithAppShared)),
    );
    const reloads$ = loaded$.pipe(
      switchMap((action) =>
        waitUntilOutdated(appState$, lifetimeMs).pipe(
          map(() => action),
          takeUntil(cancelStream(action$)),
        ),
      ),
    );
    return merge(reloads$, loads$);
  };
