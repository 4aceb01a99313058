import type { Store } from '@reduxjs/toolkit';
import { filter, firstValueFrom, from, timeout } from 'rxjs';

const PATIENCE_MS = 20_000;

/** For the outcome of an effect, which reports no failure: this fails when it stays away. */
export const waitForState = <State>(store: Store<State>, holds: (state: State) => unknown) =>
  firstValueFrom(
    from(store).pipe(
      filter((state) => Boolean(holds(state))),
      timeout(PATIENCE_MS),
    ),
  );
