import { useEffect, useRef, useState } from 'react';
import { createEmptyOrvaxRuntimeSnapshot } from '../runtime/snapshot';
import type { OrvaxChatRuntime } from '../runtime/types';
import type { useOrvaxUiEnvironment } from './useOrvaxUiEnvironment';

/**
 * The conversation of the screen that calls it: made with the screen and gone with it.
 *
 * `createRuntime` must stay the same function, since each new one gives a new conversation.
 */
export function useOrvaxRuntimeLifecycle({
  createRuntime,
  uiEnvironment: { isFocused, isForeground, isNetworkAvailable, uiEnvironmentRef },
}: {
  createRuntime: () => OrvaxChatRuntime;
  uiEnvironment: ReturnType<typeof useOrvaxUiEnvironment>;
}) {
  const [snapshot, setSnapshot] = useState(createEmptyOrvaxRuntimeSnapshot);
  const [isReady, setIsReady] = useState(false);
  const runtimeRef = useRef<OrvaxChatRuntime>(undefined);
  // Ahead of the state by a render, so that a second press sees what the first has begun.
  const runtimeSnapshotRef = useRef(snapshot);

  // Before the runtime is made, which is told by itself: told twice, it would attach twice.
  useEffect(() => {
    runtimeRef.current?.setUiEnvironment({ isFocused, isForeground, isNetworkAvailable });
  }, [isFocused, isForeground, isNetworkAvailable]);

  useEffect(() => {
    const runtime = createRuntime();
    const publish = () => {
      runtimeSnapshotRef.current = runtime.getSnapshot();
      setSnapshot(runtimeSnapshotRef.current);
    };
    runtimeRef.current = runtime;
    runtime.subscribe(publish);
    runtime.setUiEnvironment(uiEnvironmentRef.current);
    publish();
    runtime.bootstrap().finally(() => setIsReady(true));
    return () => {
      runtimeRef.current = undefined;
      runtime.destroy();
      setIsReady(false);
    };
  }, [createRuntime, uiEnvironmentRef]);

  return { runtimeRef, runtimeSnapshotRef, snapshot, isReady };
}
