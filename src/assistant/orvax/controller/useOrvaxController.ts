import { useState } from 'react';
import type { OrvaxChatRuntime, OrvaxError } from '../runtime/types';
import { useOrvaxChatOperations } from './useOrvaxChatOperations';
import { useOrvaxRuntimeLifecycle } from './useOrvaxRuntimeLifecycle';
import { useOrvaxToolInteractions } from './useOrvaxToolInteractions';
import { useOrvaxUiEnvironment } from './useOrvaxUiEnvironment';

/** All that a chat screen needs: the conversation as it is now, and what the customer can do. */
export function useOrvaxController(createRuntime: () => OrvaxChatRuntime) {
  const [controllerError, applyControllerError] = useState<OrvaxError>();
  const uiEnvironment = useOrvaxUiEnvironment();
  const lifecycle = useOrvaxRuntimeLifecycle({ createRuntime, uiEnvironment });
  const operations = useOrvaxChatOperations({ ...lifecycle, applyControllerError });
  const interactions = useOrvaxToolInteractions({ ...lifecycle, ...operations });
  return { ...lifecycle, ...operations, ...interactions, controllerError, applyControllerError };
}
