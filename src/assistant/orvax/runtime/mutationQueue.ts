/** Runs what changes the conversation on the customer's behalf, one task after the other. */
export class MutationQueue {
  #tail: Promise<void> = Promise.resolve();
  #isClosed = false;
  readonly #onFailure: (error: Error) => void;

  constructor(onFailure: (error: Error) => void) {
    this.#onFailure = onFailure;
  }

  /** Never fails: a failing task is reported, and the next one runs all the same. */
  enqueue(task: () => unknown): Promise<void> {
    if (this.#isClosed) return Promise.resolve();
    this.#tail = this.#tail.then(async () => {
      if (this.#isClosed) return;
      try {
        await task();
      } catch (failure) {
        this.#onFailure(toError(failure, 'Orvax mutation failed.'));
      }
    });
    return this.#tail;
  }

  /** Drops what has not begun. */
  close(): void {
    this.#isClosed = true;
  }
}

export function toError(failure: unknown, otherwise: string): Error {
  if (failure instanceof Error) return failure;
  return new Error(typeof failure === 'string' ? failure : otherwise);
}
