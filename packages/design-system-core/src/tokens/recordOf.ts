/** A record with one value for each key, whose type knows its keys. */
export function recordOf<Key extends string | number, Value>(
  keys: readonly Key[],
  toValue: (key: Key) => Value,
): Record<Key, Value> {
  return namedRecordOf(keys, (key) => key, toValue);
}

/** `recordOf` whose entries are named after their keys: `${tone}-hover` for each tone. */
export function namedRecordOf<Key extends string | number, Name extends string | number, Value>(
  keys: readonly Key[],
  toName: (key: Key) => Name,
  toValue: (key: Key) => Value,
): Record<Name, Value> {
  return Object.fromEntries(keys.map((key) => [toName(key), toValue(key)])) as Record<Name, Value>;
}
