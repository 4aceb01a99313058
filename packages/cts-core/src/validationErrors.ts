/** Screens tell the kinds apart by `name`. */
export class RequiredValidationError extends Error {
  override readonly name = 'RequiredValidationError';
}

/**
 * Holds the limit that was passed and its asset for the two classes below, which differ only in
 * the literal `name` they add. `super()` gets no text here, so `message` stays empty and wording
 * has to come from the fields.
 */
class BoundValidationError extends Error {
  constructor(
    readonly amount: string,
    readonly asset: string,
  ) {
    super();
  }
}

export class MinimumValidationError extends BoundValidationError {
  override readonly name = 'MinimumValidationError';
}

export class MaximumValidationError extends BoundValidationError {
  override readonly name = 'MaximumValidationError';
}

export class PrecisionValidationError extends Error {
  override readonly name = 'PrecisionValidationError';

  /**
   * Carries the number of decimals, not the amount in question.
   */
  constructor(readonly decimals: number) {
    super();
  }
}

export class InvalidAssetValidationError extends Error {
  override readonly name = 'InvalidAssetValidationError';

  constructor(
    readonly asset: string,
    readonly status: string,
  ) {
    super();
  }
}

export class InvalidAssetPairValidationError extends Error {
  override readonly name = 'InvalidAssetPairValidationError';

  constructor(
    readonly asset: string,
    readonly otherAsset: string,
  ) {
    super();
  }
}

/**
 * As each `name` is a readonly literal, a check on it narrows this union to one class and its
 * fields. A new kind has to join the union before a `ValidationResult` accepts it.
 */
export type ValidationError =
  | RequiredValidationError
  | MinimumValidationError
  | MaximumValidationError
  | PrecisionValidationError
  | InvalidAssetValidationError
  | InvalidAssetPairValidationError;

/** The fields in error; nothing when all is valid. */
export type ValidationResult<Values> = { [Field in keyof Values]?: ValidationError[] } | undefined;
