import type { UnknownAction } from '@reduxjs/toolkit';
import { type Epic, StateObservable } from 'redux-observable';
import { Observable, observeOn, queueScheduler, Subject, take } from 'rxjs';

export type StoreEpic = Epic<UnknownAction, UnknownAction, unknown>;

/**
 * Starts an epic when `isDue` emits. It is then told of every action since now, each with the state
 * that it led to, and so ends up as if it had been there from the beginning.
 */
export const startLater =
  (epic: StoreEpic, isDue: (state$: StateObservable<unknown>) => Observable<unknown>): StoreEpic =>
  (action$, state$, dependencies) =>
    new Observable((subscriber) => {
      const laterAction$ = new Subject<UnknownAction>();
      const changes$ = new Subject<unknown>();
      const laterState$ = new StateObservable(changes$, state$.value);
      const missed: [unknown, UnknownAction][] = [];
      let hasCaughtUp = false;

      function tell(state: unknown, action: UnknownAction): void {
        changes$.next(state);
        laterAction$.next(action);
      }

      function start(): void {
        const answer$ = epic(laterAction$, laterState$, dependencies);
        subscriber.add(answer$.pipe(observeOn(queueScheduler)).subscribe(subscriber));
        for (const [state, action] of missed) tell(state, action);
        missed.length = 0;
        hasCaughtUp = true;
      }

      subscriber.add(
        action$.subscribe((action) => {
          if (hasCaughtUp) tell(state$.value, action);
          else missed.push([state$.value, action]);
        }),
      );
      // On the queue, so that its first answers wait until it has caught up.
      subscriber.add(isDue(state$).pipe(take(1), observeOn(queueScheduler)).subscribe(start));
    });
