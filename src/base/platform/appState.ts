/*
 * Streams the app's states; the first value is the one read when this module loads, not at
 * subscription.
 */
import { AppState } from 'react-native';
import { Observable, startWith } from 'rxjs';

export const appState$ = new Observable<string>((subscriber) => {
  const subscription = AppState.addEventListener('change', (state) => subscriber.next(state));
  return () => subscription.remove();
}).pipe(startWith(AppState.currentState));
