/**
 * Passes uncaught errors and unhandled rejections to the listener, neither as fatal, until the
 * returned function removes both handlers. An error event without an error gives its message
 * instead.
 */
export function onUncaughtError(listener: (error: unknown, isFatal: boolean) => void): () => void {
  const onError = ({ error, message }: ErrorEvent) => listener(error ?? message, false);
  const onRejection = ({ reason }: PromiseRejectionEvent) => listener(reason, false);
  globalThis.addEventListener?.('error', onError);
  globalThis.addEventListener?.('unhandledrejection', onRejection);
  return () => {
    globalThis.removeEventListener?.('error', onError);
    globalThis.removeEventListener?.('unhandledrejection', onRejection);
  };
}
