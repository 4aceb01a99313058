/*
 * Runs the session effects against a hand-made state stream, to show that a sign-in which arrives
 * just after a damaged start isn't undone by the clean-up for lost customers.
 */
import { sessionService, setAuthenticated } from '@frontend/monorepo-auth-native-legacy';
import type { UnknownAction } from '@reduxjs/toolkit';
import { StateObservable } from 'redux-observable';
import { merge, Subject } from 'rxjs';
import { runStore } from '../../../testing/runStore';
import { sessionEffects } from './sessionEffects';

const app = runStore();

test('who signs in before the effects of a damaged start have begun stays signed in', async () => {
  await app.signIn();
  const now = app.getState();
  // Only the mark of being signed in is missing; the account data stays, which is what makes the
  // clean-up consider this state.
  const damaged = { ...now, auth: { ...now.auth, authenticated: false } };
  const changes$ = new Subject<unknown>();
  const state$ = new StateObservable(changes$, damaged);
  const actions: UnknownAction[] = [];
  const running = merge(
    ...sessionEffects.map((effect) => effect(new Subject<UnknownAction>(), state$)),
  ).subscribe((action) => actions.push(action));
  // Arrives in the same turn as the subscription, before the effect's `delay(0)` has run out. The
  // effect then reads the current state, finds a signed-in customer and does nothing.
  changes$.next(now);
  await new Promise((resolve) => setTimeout(resolve, 100));
  running.unsubscribe();
  expect(actions).not.toContainEqual(setAuthenticated(false));
  expect(await sessionService.hasSession()).toBe(true);
});
