interface Retry<Result> {
  action: () => Promise<Result>;
  shouldRetry: (result: Result) => boolean;
  maxAttempts?: number;
  delayMs?: number;
}

/** Waits only after a failure: a result that asks for another try gets it at once. */
export async function retryWithDelay<Result>({
  action,
  shouldRetry,
  maxAttempts = 3,
  delayMs = 1000,
}: Retry<Result>): Promise<Result> {
  let lastResult: Result | undefined;
  let lastError: unknown;
  for (let attempt = 1; attempt <= maxAttempts; attempt += 1) {
    try {
      lastResult = await action();
      if (!shouldRetry(lastResult)) return lastResult;
    } catch (error) {
      lastError = error;
      if (attempt >= maxAttempts) throw error;
      await new Promise((resolve) => setTimeout(resolve, delayMs));
    }
  }
  if (lastResult === undefined || lastResult === null) throw lastError;
  return lastResult;
}
