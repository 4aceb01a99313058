import { isRecord } from '@frontend/guards';
import type { JsonObject } from './tools/types';

/** The first of the fields that is a text. The agent writes some names in either case. */
export const readText = (record: JsonObject, ...names: string[]): string | undefined =>
  names.map((name) => record[name]).find((value) => typeof value === 'string');

const toSnakeCase = (name: string) =>
  name.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);
const toCamelCase = (name: string) =>
  name.replace(/_([a-z])/g, (_, letter: string) => letter.toUpperCase());

/** The field under its name in either case. */
export const readField = (record: JsonObject, name: string): unknown =>
  record[toSnakeCase(name)] ?? record[toCamelCase(name)];

const TOKENIZED_STOCK = /^[A-Z\d.]+x$/;

/** Agents write codes and pairs in small letters too, but the x of a tokenized stock is one. */
export const toCode = (text: string): string =>
  text.trim().replace(/[^/]+/g, (code) => (TOKENIZED_STOCK.test(code) ? code : code.toUpperCase()));

/** The entries that can be read; none where the value is no list. */
export const readList = <Entry>(
  value: unknown,
  readEntry: (entry: unknown) => Entry | undefined,
): Entry[] => (Array.isArray(value) ? value.flatMap((entry) => readEntry(entry) ?? []) : []);

/** None where any entry can't be read, for what is only true as a whole. */
export function readWholeList<Entry>(
  value: unknown,
  readEntry: (entry: unknown) => Entry | undefined,
): Entry[] {
  const entries = readList(value, readEntry);
  return Array.isArray(value) && value.length === entries.length ? entries : [];
}

export const readRecord = (value: unknown): JsonObject | undefined =>
  isRecord(value) ? value : undefined;

export function parseJsonObject(text: string): JsonObject | undefined {
  try {
    return readRecord(JSON.parse(text));
  } catch {
    return undefined;
  }
}
