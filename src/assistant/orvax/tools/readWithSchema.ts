import { toPlainText } from '@frontend/formatting-core';
import { type ZodType, z } from 'zod';
import { readField, readRecord } from '../payload';

const completeLists = new WeakSet<object>();

/** Marks a list that says something else without one of its entries, such as the trades to confirm. */
export function completeList<List extends ZodType>(list: List): List {
  completeLists.add(list);
  return list;
}

const fits = (schema: ZodType, value: unknown) => schema.safeParse(value).success;

function tidyList(list: z.ZodArray<ZodType>, value: readonly unknown[]): unknown {
  const entries = value.map((entry) => tidy(list.element, entry));
  if (completeLists.has(list)) return entries;
  const fitting = entries.filter((entry) => fits(list.element, entry));
  // Where nothing can be read there is no telling that there is nothing.
  return fitting.length > 0 || value.length === 0 ? fitting : undefined;
}

function tidyRecord({ shape }: z.ZodObject, record: Record<string, unknown>) {
  const fields = Object.entries(shape as Record<string, ZodType>).flatMap(([name, field]) => {
    const value = tidy(field, readField(record, name));
    return value === undefined ? [] : [[name, value]];
  });
  return Object.fromEntries(fields);
}

/** The value in the form that the schema asks for, in so far as it has another one. */
function tidy(schema: ZodType, value: unknown): unknown {
  if (value === undefined || value === null) return undefined;
  if (
    schema instanceof z.ZodOptional ||
    schema instanceof z.ZodDefault ||
    schema instanceof z.ZodCatch
  ) {
    if (value === '') return undefined;
    const inner = schema.def.innerType as ZodType;
    const tidied = tidy(inner, value);
    return fits(inner, tidied) ? tidied : undefined;
  }
  if (schema instanceof z.ZodObject) {
    const record = readRecord(value);
    return record && tidyRecord(schema, record);
  }
  if (schema instanceof z.ZodUnion) {
    const options = (schema.options as ZodType[]).map((option) => tidy(option, value));
    return options.find((option) => fits(schema, option));
  }
  if (schema instanceof z.ZodArray && Array.isArray(value)) {
    return tidyList(schema as z.ZodArray<ZodType>, value);
  }
  if (schema instanceof z.ZodString && typeof value === 'number') return toPlainText(value);
  if (schema instanceof z.ZodNumber && typeof value === 'string') {
    const plain = toPlainText(value.trim());
    return plain === undefined ? value : Number(plain);
  }
  if (schema instanceof z.ZodBoolean && typeof value === 'string') {
    return { true: true, false: false }[value.trim().toLowerCase()] ?? value;
  }
  return value;
}

/**
 * What a language model has written, in the schema's form; nothing where that can't be told.
 *
 * Models write `null` for nothing, figures as numbers or as text, and names in either case. What
 * the schema can do without, and what doesn't fit, counts as absent.
 */
export const readWithSchema = <Schema extends ZodType>(
  schema: Schema,
  value: unknown,
): z.output<Schema> | undefined => schema.safeParse(tidy(schema, value)).data;
