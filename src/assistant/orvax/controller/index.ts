export { resolveOrvaxRetryAction } from './retryAction';
export { useCreateOrvaxRuntime } from './useCreateOrvaxRuntime';
export { normalizeOrvaxThrownError, useOrvaxChatOperations } from './useOrvaxChatOperations';
export { useOrvaxController } from './useOrvaxController';
export { useOrvaxRuntimeLifecycle } from './useOrvaxRuntimeLifecycle';
export { useOrvaxToolInteractions } from './useOrvaxToolInteractions';
export { useOrvaxUiEnvironment } from './useOrvaxUiEnvironment';
