/*
 * Gives a component its entrypoint's descriptor and a way to leave a result on that entrypoint.
 * Both work through a ref held in the machine's context, so neither reading nor writing it causes
 * a render.
 */
import { useLatestCallback } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import { useRef } from 'react';
import type { EntrypointDescriptor, EntrypointResultPayload } from '../../core/types';
import { useOneFundingInternal } from './internalContext';

export function useOneFundingEntrypointDescriptor() {
  'use no memo';
  const { machineActorRef } = useOneFundingInternal();
  const getEntrypointRef = () => machineActorRef.getSnapshot().context.oneFundingEntrypointRef;
  const kept = useRef<EntrypointDescriptor>(undefined);
  // Filled by the first render that finds a descriptor, and not replaced by a later one.
  kept.current ??= getEntrypointRef().current?.descriptor;

  const setResultPayloadForEntrypointType = useLatestCallback(
    (resultPayload: EntrypointResultPayload) => {
      const ref = getEntrypointRef();
      // The live ref may hold another entrypoint than `kept`; a result of another type is dropped.
      if (ref.current?.descriptor.type !== resultPayload.type) return;
      getLogger('useOneFundingEntrypointDescriptor').info('setting entrypoint result payload', {
        extra: { resultPayload },
      });
      ref.current = { ...ref.current, resultPayload };
    },
  );

  return { entrypointDescriptor: kept.current, setResultPayloadForEntrypointType };
}
