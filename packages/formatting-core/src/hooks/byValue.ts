const known = new Map<string, unknown>();

/**
 * Gives plain data with the same contents one identity, for all who ask. For the few settings and
 * assets that formatters are made of, not for figures: nothing is forgotten.
 */
export function byValue<Value>(value: Value): Value {
  const json = JSON.stringify(value);
  if (json === undefined) return value;
  if (!known.has(json)) known.set(json, JSON.parse(json));
  return known.get(json) as Value;
}
