export { resolveOrvaxRetryAction } from './retryAction';
export { normalizeOrvaxThrownError, useOrvaxChatOperations } from './useOrvaxChatOperations';
export { useOrvaxRuntimeLifecycle } from './useOrvaxRuntimeLifecycle';
export { useOrvaxToolInteractions } from './useOrvaxToolInteractions';
export { useOrvaxUiEnvironment } from './useOrvaxUiEnvironment';
