import { isObject } from '@frontend/guards';

/** A field of a dataset record, as it arrives from the content service. */
export interface Wrapped<Value> {
  value: Value;
}

/**
 * Replaces every wrapped field by its value, at any depth, and drops the empty entries of lists. A field
 * that editors left unset may come as `null`, and is left out.
 * Only a record whose single field is `value` counts as a wrapper: some datasets have a field of
 * their own with that name.
 */
export function deepUnwrapCms(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter((entry) => entry != null).map(deepUnwrapCms);
  if (!isObject(value)) return value;
  const names = Object.keys(value);
  if (names.length === 1 && names[0] === 'value') return deepUnwrapCms(value.value);
  const fields = names.map((name) => [name, deepUnwrapCms(value[name])]);
  return Object.fromEntries(fields.filter(([, field]) => field != null));
}

/** The rule by which the content service keeps the records whose fields have these values. */
export const makeFilteringRule = (fields: Readonly<Record<string, string>>): string =>
  `{{${Object.entries(fields)
    .map(([name, value]) => `${name}.value==${JSON.stringify(value)}`)
    .join(' and ')}}}`;
