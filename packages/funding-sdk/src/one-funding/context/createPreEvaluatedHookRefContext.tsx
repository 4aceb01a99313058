// biome-ignore-all lint/correctness/noComponentHookFactories: the factory runs once, as a module loads
import { useRequiredContext } from '@frontend/hooks';
import { createContext, type ReactNode, useLayoutEffect, useState } from 'react';
import { createListenerRef, type ListenerRef, useSyncRefWithListenerState } from './listenerRef';

/** Runs a hook once, above all screens, each of which follows only the part that it selects. */
export function createPreEvaluatedHookRefContext<Input extends object, Result>(
  name: string,
  useEvaluation: (input: Input) => Result,
) {
  const Context = createContext<ListenerRef<Result> | null>(null);

  function Provider({ children, ...input }: Input & { children?: ReactNode }) {
    const result = useEvaluation(input as Input);
    const [ref] = useState(() => createListenerRef(result));
    useLayoutEffect(() => {
      ref.current = result;
    }, [ref, result]);
    return <Context value={ref}>{children}</Context>;
  }

  function useContextRef() {
    return useRequiredContext(Context, `${name} needs its provider above it`);
  }

  function useValue<Selected>(select: (result: Result) => Selected) {
    return useSyncRefWithListenerState(useContextRef(), select);
  }

  return { Provider, useValue, useContextRef };
}
