export { isNonNullable } from '@frontend/guards';

export const isDefined = <Value>(value: Value | undefined): value is Value => value !== undefined;

export const isNotNull = <Value>(value: Value | null): value is Value => value !== null;
