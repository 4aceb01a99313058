import { isRecord } from '@frontend/guards';

/** Names as `null` what editors left unset: all that another entry of the same list has. */
export function withNulls(content: unknown): unknown {
  if (Array.isArray(content)) {
    const names = content.filter(isRecord).flatMap(Object.keys);
    const unset = Object.fromEntries(names.map((name) => [name, null]));
    return content.map((entry) => withNulls(isRecord(entry) ? { ...unset, ...entry } : entry));
  }
  if (!isRecord(content)) return content;
  return Object.fromEntries(
    Object.entries(content).map(([name, value]) => [name, withNulls(value)]),
  );
}
