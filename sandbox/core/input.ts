import { Refusal } from './refusal';

/** Lists come in bracket form, or as one text with commas. */
export function asList(value: unknown): unknown[] {
  if (value === undefined || value === '') return [];
  if (Array.isArray(value)) return value;
  return typeof value === 'string' ? value.split(',') : [value];
}

export const asTexts = (value: unknown): string[] => asList(value).map(String);

export const asRecord = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null ? { ...value } : {};

/** Looks a caller's text up in a table, where inherited names such as "constructor" don't count. */
export const findIn = <Value>(table: Record<string, Value>, name: unknown): Value | undefined =>
  Object.hasOwn(table, String(name)) ? table[String(name)] : undefined;

/** One of a fixed set, or nothing where none is given. Real backends take no other value. */
export function readOneOf<const Known extends string>(
  value: unknown,
  known: readonly Known[],
  field: string,
): Known | undefined {
  const found = known.find((one) => one === value);
  if (found === undefined && value !== undefined && value !== null) {
    throw new Refusal('Invalid arguments', { field });
  }
  return found;
}

export const isTrue = (value: unknown) => value === true || value === 'true';
