export interface StreamAttachSignal {
  promise: Promise<void>;
  resolve: () => void;
  reject: (error: unknown) => void;
  settled: () => boolean;
}

/** Tells once whether a stream was attached. A rejection that nobody waits for is no failure. */
export function createStreamAttachSignal(): StreamAttachSignal {
  let isSettled = false;
  let resolvePromise: () => void;
  let rejectPromise: (error: unknown) => void;
  const promise = new Promise<void>((resolve, reject) => {
    resolvePromise = resolve;
    rejectPromise = reject;
  });
  promise.catch(() => {});
  return {
    promise,
    resolve() {
      isSettled = true;
      resolvePromise();
    },
    reject(error) {
      isSettled = true;
      rejectPromise(error);
    },
    settled: () => isSettled,
  };
}
