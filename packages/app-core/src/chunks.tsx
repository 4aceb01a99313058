import { getLogger } from '@frontend/logger';
import { onlineManager } from '@tanstack/react-query';
import { type ComponentType, type FunctionComponent, useEffect, useSyncExternalStore } from 'react';
import { getRecoveryDelay } from './query/recovery';

const logger = getLogger('chunks');
const RETRY_DELAY_MS = 3000;

/** After a pause, or as soon as the line is back. Gives the function that calls it off. */
function retryLater(run: () => void, delayMs = RETRY_DELAY_MS): () => void {
  const cancel = () => {
    clearTimeout(timer);
    unsubscribe();
  };
  const retry = () => {
    cancel();
    run();
  };
  const timer = setTimeout(retry, delayMs);
  const unsubscribe = onlineManager.subscribe((isOnline) => isOnline && retry());
  return cancel;
}

/** For a message about code that could not be fetched: goes on by itself as long as it is shown. */
export function useRetries(retry: () => void, isRetrying: boolean): void {
  useEffect(() => (isRetrying ? undefined : retryLater(retry)), [retry, isRetrying]);
}

/**
 * For effects and services, which nobody can ask to try again: settles once the code is there. A file may
 * be gone for good, so the pauses grow; the first is short, since a figure may wait for it.
 */
export async function loadOnceOnline<Module>(importModule: () => Promise<Module>): Promise<Module> {
  for (let failures = 1; ; failures += 1) {
    try {
      return await importModule();
    } catch (error) {
      logger.warn('A part of the app could not be loaded', { error });
      const delayMs = getRecoveryDelay(failures) / 2;
      await new Promise<void>((resolve) => void retryLater(resolve, delayMs));
    }
  }
}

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

/** Loads the chunk, and keeps trying. One that is there already is given in the first render. */
export function useChunk<Module>(chunk: Chunk<Module>): ChunkState<Module> {
  // A failed load is tried again by each newcomer, not by each render.
  useEffect(() => void chunk.load(), [chunk]);
  const state = useSyncExternalStore(chunk.subscribe, () => {
    if (!chunk.getState().hasFailed) void chunk.load();
    return chunk.getState();
  });
  useEffect(() => {
    if (state.hasFailed && !state.isLoading) return retryLater(chunk.load);
  }, [chunk, state]);
  return state;
}

export type DeferredComponent<Props> = FunctionComponent<Props> & { chunk: Chunk<unknown> };

export interface ChunkWaitProps {
  hasFailed: boolean;
  isRetrying: boolean;
  retry: () => void;
}

/**
 * Draws `Wait` until the code is there. Without one it draws nothing, which is only for what nobody is
 * waiting to see.
 */
export function deferComponent<Module, Props extends object>(
  importModule: () => Promise<Module>,
  select: (module: Module) => ComponentType<Props>,
  Wait?: ComponentType<ChunkWaitProps>,
): DeferredComponent<Props> {
  const chunk = createChunk(importModule);
  function Deferred(props: Props) {
    const { module, hasFailed = false, isLoading = false } = useChunk(chunk);
    if (!module)
      return Wait ? <Wait {...{ hasFailed, isRetrying: isLoading, retry: chunk.load }} /> : null;
    const Component = select(module);
    return <Component {...props} />;
  }
  return Object.assign(Deferred, { chunk });
}
