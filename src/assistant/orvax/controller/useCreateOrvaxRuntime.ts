import { useCallback } from 'react';
import { createBackendRuntime } from '../runtime/createBackendRuntime';
import { useOrvaxActions } from './useOrvaxActions';

/** Makes the conversation with the real agent, which goes on where this customer left it. */
export function useCreateOrvaxRuntime() {
  const actionExecutor = useOrvaxActions();
  return useCallback(() => createBackendRuntime(actionExecutor), [actionExecutor]);
}
