declare const HermesInternal:
  | {
      enablePromiseRejectionTracker(options: {
        allRejections: boolean;
        onUnhandled(id: number, error: unknown): void;
      }): void;
    }
  | undefined;

/** Gives the function that ends the listening. The platform still gets each error afterwards. */
export function onUncaughtError(listener: (error: unknown, isFatal: boolean) => void): () => void {
  const platformHandler = ErrorUtils.getGlobalHandler();
  let isListening = true;
  // A service's library may have put its own handler on top by then, so this one stays in place.
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    if (isListening) listener(error, isFatal === true);
    platformHandler(error, isFatal);
  });
  // A development build has a tracker that shows rejections on the screen, and there is only one.
  if (!__DEV__ && typeof HermesInternal !== 'undefined') {
    HermesInternal.enablePromiseRejectionTracker({
      allRejections: true,
      onUnhandled: (_id, error) => isListening && listener(error, false),
    });
  }
  return () => {
    isListening = false;
  };
}
