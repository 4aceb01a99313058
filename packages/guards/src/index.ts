/** Anything whose fields can be read, a list too. */
export const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  isObject(value) && !Array.isArray(value);

export const isDefined = <Value>(value: Value | undefined): value is Value => value !== undefined;

export const isNotNull = <Value>(value: Value | null): value is Value => value !== null;

export const isNonNullable = <Value>(value: Value): value is NonNullable<Value> =>
  value !== null && value !== undefined;

export const isTruthy = <Value>(
  value: Value,
): value is Exclude<Value, false | 0 | '' | null | undefined> => Boolean(value);
