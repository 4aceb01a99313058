import { type DependencyList, useMemo, useSyncExternalStore } from 'react';
import { type Flow, flow$ } from './graph';

/** A flow that lives as long as the screen, and is made again when a dependency changes. */
export const useFlow = <Value>(
  source: Flow<Value> | (() => Value),
  dependencies: DependencyList = [],
): Flow<Value> =>
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what it depends on
  useMemo(() => (typeof source === 'function' ? flow$(source) : source), dependencies);

/** The flow's current value; the screen renders again when it changes. */
export const useTap = <Value>(flow: Flow<Value>): Value =>
  useSyncExternalStore(flow.subscribe, flow.peek, flow.peek);
