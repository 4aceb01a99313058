import { getLogger } from '@frontend/logger';
import type { UnknownAction } from '@reduxjs/toolkit';
import { filter, mergeMap, Observable } from 'rxjs';
import type { Effect } from './moduleManager';

const logger = getLogger('store-effects');

/** The creator of the actions that an effect answers. */
export interface ActionMatcher<Action extends UnknownAction> {
  type: string;
  match(action: unknown): action is Action;
}

/** Answers each action of one type with an asynchronous function; the runs go side by side. */
export const createAsyncEpic =
  <Action extends UnknownAction, State>(
    creator: ActionMatcher<Action>,
    handler: (
      action: Action,
      dispatch: (action: UnknownAction) => void,
      getState: () => State,
    ) => Promise<void>,
  ): Effect<State> =>
  (action$, state$) =>
    action$.pipe(
      filter(creator.match),
      mergeMap(
        (action) =>
          new Observable<UnknownAction>((subscriber) => {
            handler(
              action,
              (next) => subscriber.next(next),
              () => state$.value,
            )
              .catch((error) => logger.error(`Failed: ${creator.type}`, { error }))
              .finally(() => subscriber.complete());
          }),
      ),
    );
