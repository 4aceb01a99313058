import { createEventChannel, useVisibleEffect } from '@frontend/hooks';
import { useState, useSyncExternalStore } from 'react';
import type { ViewProps } from 'react-native';

/** The heights of what stands at the lower edge now, such as a screen's main button. */
const taken = new Set<{ height: number }>();
const changes = createEventChannel();

/**
 * For a view at the lower edge, which messages that float over the screens shall not cover. `Infinity`
 * keeps them at the upper edge: above a keypad too stands what is pressed, such as the way to pay.
 */
export function useTakesBottom(initialHeight = 0): NonNullable<ViewProps['onLayout']> {
  const [height, setHeight] = useState(initialHeight);
  useVisibleEffect(() => {
    const entry = { height };
    taken.add(entry);
    changes.emit();
    return () => {
      taken.delete(entry);
      changes.emit();
    };
  }, [height]);
  return ({ nativeEvent }) => setHeight(nativeEvent.layout.height);
}

const readTakenBottom = () => Math.max(0, ...[...taken].map(({ height }) => height));

/** How far up the lower edge is taken, with its safe area. */
export const useTakenBottom = (): number =>
  useSyncExternalStore(changes.on, readTakenBottom, readTakenBottom);
