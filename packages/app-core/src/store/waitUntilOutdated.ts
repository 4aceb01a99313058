import {
  distinctUntilChanged,
  EMPTY,
  filter,
  map,
  type Observable,
  switchMap,
  take,
  timer,
} from 'rxjs';

const CHECK_MS = 60_000;

/**
 * Nothing that is loaded once stands for ever. Emits when it has done so for this long, and the app is
 * in use: a phone's timers rest with the app, so the date decides.
 */
export function waitUntilOutdated(
  appState$: Observable<string>,
  lifetimeMs: number,
): Observable<unknown> {
  const loadedAt = Date.now();
  return appState$.pipe(
    map((state) => state !== 'background'),
    distinctUntilChanged(),
    switchMap((isInUse) => (isInUse ? timer(0, CHECK_MS) : EMPTY)),
    filter(() => Date.now() - loadedAt >= lifetimeMs),
    take(1),
  );
}
