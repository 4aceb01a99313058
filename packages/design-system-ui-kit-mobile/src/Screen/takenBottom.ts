import { useVisibleEffect } from '@frontend/hooks';
import { useState, useSyncExternalStore } from 'react';
import type { ViewProps } from 'react-native';

/** The heights of what stands at the lower edge now, such as a screen's main button. */
const taken = new Set<{ height: number }>();
const listeners = new Set<() => void>();

function announce(): void {
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** For a view at the lower edge, which messages that float over the screens shall not cover. */
export function useTakesBottom(): NonNullable<ViewProps['onLayout']> {
  const [height, setHeight] = useState(0);
  useVisibleEffect(() => {
    const entry = { height };
    taken.add(entry);
    announce();
    return () => {
      taken.delete(entry);
      announce();
    };
  }, [height]);
  return ({ nativeEvent }) => setHeight(nativeEvent.layout.height);
}

const readTakenBottom = () => Math.max(0, ...[...taken].map(({ height }) => height));

/** How far up the lower edge is taken, with its safe area. */
export const useTakenBottom = (): number =>
  useSyncExternalStore(subscribe, readTakenBottom, readTakenBottom);
