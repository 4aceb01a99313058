export class OrvaxHttpError extends Error {
  override readonly name = 'OrvaxHttpError';

  constructor(
    message: string,
    readonly status: number,
    readonly payload: string,
  ) {
    super(message);
  }
}

/** Nothing was heard for so long that nothing more is to be expected. */
export class OrvaxSilenceError extends Error {
  override readonly name = 'OrvaxSilenceError';
}

/** A part of the stream that can't be used. */
export class OrvaxStreamEnvelopeError extends Error {
  override readonly name = 'OrvaxStreamEnvelopeError';
  readonly payload!: unknown;

  constructor(message: string, payload: unknown) {
    super(message);
    // Hidden, since it can hold what the customer wrote, and errors are logged.
    Object.defineProperty(this, 'payload', {
      value: payload,
      enumerable: false,
      writable: false,
      configurable: true,
    });
  }
}
