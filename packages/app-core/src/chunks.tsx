import { getLogger } from '@frontend/logger';
import { type ComponentType, type FunctionComponent, useEffect, useSyncExternalStore } from 'react';

const logger = getLogger('chunks');
const RETRY_DELAY_MS = 5000;

/** A failure is remembered during the next try, so that its message stays until there is news. */
export interface ChunkState<Module> {
  module?: Module;
  isLoading?: boolean;
  hasFailed?: boolean;
}

/** Code that is fetched when it is first needed. */
export interface Chunk<Module> {
  /** Never rejects. After a failure it tries again. */
  load(): Promise<void>;
  getState(): ChunkState<Module>;
  subscribe(listener: () => void): () => void;
}

/** The bundler hands over at once what it has already, as it has everything on a phone. */
function peek<Module>(importing: Promise<Module>): Module | undefined {
  const { _result } = importing as { _result?: Module & { then?: unknown } };
  return _result?.then ? undefined : _result;
}

/** In place of `React.lazy`, which holds loaded content back for 300 ms and never tries again. */
export function createChunk<Module>(
  importModule: () => Promise<Module>,
  onLoad?: (module: Module) => void,
): Chunk<Module> {
  const listeners = new Set<() => void>();
  let state: ChunkState<Module> = {};
  let loading = Promise.resolve();

  function setState(next: ChunkState<Module>): void {
    state = next;
    // A load may begin during a render, in which no other component may be updated.
    void Promise.resolve().then(() => {
      for (const listener of listeners) listener();
    });
  }

  async function fetchModule(): Promise<void> {
    setState({ ...state, isLoading: true });
    try {
      const importing = importModule();
      const module = peek(importing) ?? (await importing);
      onLoad?.(module);
      setState({ module });
    } catch (error) {
      logger.warn('A part of the app could not be loaded', { error });
      setState({ hasFailed: true });
    }
  }

  return {
    load() {
      if (!state.module && !state.isLoading) loading = fetchModule();
      return loading;
    },
    getState: () => state,
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

/** Loads the chunk. One that is there already is given in the first render. */
export function useChunk<Module>(chunk: Chunk<Module>): ChunkState<Module> {
  // A failed load is tried again by each newcomer, not by each render.
  useEffect(() => void chunk.load(), [chunk]);
  return useSyncExternalStore(chunk.subscribe, () => {
    if (!chunk.getState().hasFailed) void chunk.load();
    return chunk.getState();
  });
}

export type DeferredComponent<Props> = FunctionComponent<Props> & { chunk: Chunk<unknown> };

/** For what nobody is waiting to see: it draws nothing until it is there, and keeps trying. */
export function deferComponent<Module, Props extends object>(
  importModule: () => Promise<Module>,
  select: (module: Module) => ComponentType<Props>,
): DeferredComponent<Props> {
  const chunk = createChunk(importModule);
  // biome-ignore lint/correctness/noComponentHookFactories: called once, as a file loads
  function Deferred(props: Props) {
    const state = useChunk(chunk);
    useEffect(() => {
      if (!state.hasFailed || state.isLoading) return;
      const timer = setTimeout(chunk.load, RETRY_DELAY_MS);
      return () => clearTimeout(timer);
    }, [state]);
    if (!state.module) return null;
    const Component = select(state.module);
    return <Component {...props} />;
  }
  return Object.assign(Deferred, { chunk });
}
