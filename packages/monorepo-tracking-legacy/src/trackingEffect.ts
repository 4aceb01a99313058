import type { Effect } from '@frontend/app-core';
import { distinctUntilChanged, ignoreElements, map, pairwise, startWith, tap } from 'rxjs';
import { analytics } from './analytics/analytics';
import { updateGeneralProps } from './plan/trackingPlan';

interface TrackedFacts<State> {
  theme(state: State): string;
  isAuthenticated(state: State): boolean;
}

/** Keeps the general properties in step with the store, and parts customers at the sign-out. */
export const createTrackingEffect =
  <State>({ theme, isAuthenticated }: TrackedFacts<State>): Effect<State> =>
  (_action$, state$) =>
    state$.pipe(
      map((state) => ({ appTheme: theme(state), authenticated: isAuthenticated(state) })),
      distinctUntilChanged(
        (previous, next) =>
          previous.appTheme === next.appTheme && previous.authenticated === next.authenticated,
      ),
      tap(updateGeneralProps),
      map(({ authenticated }) => authenticated),
      startWith(false),
      pairwise(),
      tap(([before, now]) => {
        if (before && !now) void analytics.reset();
      }),
      ignoreElements(),
    );
