import { type ReactNode, useLayoutEffect, useState, useSyncExternalStore } from 'react';

function createStableComponent<Props>(first: (props: Props) => ReactNode) {
  let render = first;
  const listeners = new Set<() => void>();
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };
  return {
    // biome-ignore lint/correctness/noComponentHookFactories: made once for each screen
    Component: (props: Props) => useSyncExternalStore(subscribe, () => render)(props),
    update(next: typeof first) {
      render = next;
      for (const listener of listeners) listener();
    },
  };
}

/** A component that is never remounted, and draws with the latest `render`, which has no hooks. */
export function useStableComponent<Props>(render: (props: Props) => ReactNode) {
  const [{ Component, update }] = useState(() => createStableComponent(render));
  useLayoutEffect(() => update(render), [update, render]);
  return Component;
}
