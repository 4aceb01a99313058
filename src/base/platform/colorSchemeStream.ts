/*
 * Streams the colour scheme, beginning with the one read as the module loads, and passes on
 * undefined for whatever is neither light nor dark.
 */
import type { ColorScheme } from '@frontend/app-core';
import { Appearance } from 'react-native';
import { map, Observable, startWith } from 'rxjs';

export const colorScheme$: Observable<ColorScheme | undefined> = new Observable<
  ReturnType<typeof Appearance.getColorScheme>
>((subscriber) => {
  const subscription = Appearance.addChangeListener(({ colorScheme }) =>
    subscriber.next(colorScheme),
  );
  return () => subscription.remove();
}).pipe(
  startWith(Appearance.getColorScheme()),
  map((scheme) => (scheme === 'light' || scheme === 'dark' ? scheme : undefined)),
);
