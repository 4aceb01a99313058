/** Keeps the results of the last `limit` different keys; making one of them is slow. */
export function boundedCache<Value>(limit: number) {
  const entries = new Map<string, Value>();

  return (key: string, create: () => Value): Value => {
    const known = entries.get(key);
    if (known !== undefined) return known;
    const oldest = entries.keys().next();
    if (entries.size >= limit && !oldest.done) entries.delete(oldest.value);
    const value = create();
    entries.set(key, value);
    return value;
  };
}
