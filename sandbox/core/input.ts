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

export const isTrue = (value: unknown) => value === true || value === 'true';
