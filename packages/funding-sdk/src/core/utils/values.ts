import { parseDecimal, toPlainText } from '@frontend/formatting-core/core';
import { isRecord } from '@frontend/guards';
import type Decimal from 'decimal.js';

export { isDefined } from '@frontend/guards';

export const isString = (value: unknown): value is string => typeof value === 'string';

export const isNumber = (value: unknown): value is number =>
  typeof value === 'number' && !Number.isNaN(value);

export const isPositiveFiniteNumber = (value: unknown): value is number =>
  isNumber(value) && Number.isFinite(value) && value > 0;

/** Nothing for what is neither a number nor decimal text. */
export const getBig = (value: unknown): Decimal | undefined =>
  isNumber(value) || isString(value) ? parseDecimal(value) : undefined;

export const parseNumber = (value: unknown): number | undefined => getBig(value)?.toNumber();

/** "0.0000001", never "1e-7". */
export const stringifyNumber = (value: number): string => toPlainText(value) ?? '';

export function getMin(values: readonly (number | undefined)[]): number | undefined {
  const present = values.filter(isNumber);
  return present.length > 0 ? Math.min(...present) : undefined;
}

const wordsOf = (text: string): string[] =>
  text
    .replace(/([a-z\d])([A-Z])/g, '$1 $2')
    .toLowerCase()
    .match(/[a-z\d]+/g) ?? [];

export const snakeCase = (text: string): string => wordsOf(text).join('_');

export const pascalCase = (text: string): string =>
  wordsOf(text)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join('');

/** For a field that the backend names in two ways. The first name holds even when its value is empty. */
export const getFieldOfPossiblyWrongName = <Fields extends object, Name extends keyof Fields>(
  record: Fields,
  name: Name,
  otherName: Name,
): Fields[Name] => (name in record ? record[name] : record[otherName]);

/** The first item that passes the first test that any item passes. */
export function pickByPreference<Item>(
  items: readonly Item[],
  tests: readonly ((item: Item) => boolean)[],
): Item | undefined {
  for (const test of tests) {
    const item = items.find(test);
    if (item !== undefined) return item;
  }
  return undefined;
}

/** A text's placeholders take no booleans. */
export const toTextValues = (variables: object): Record<string, string | undefined> =>
  Object.fromEntries(Object.entries(variables).map(([name, value]) => [name, value?.toString()]));

export const getFieldIfExists = (value: unknown, key: string): unknown =>
  isRecord(value) && key in value ? value[key] : undefined;
