import { isRecord } from '@frontend/guards';

/** A field that starts without a value may hold any, but the app never stores null in its place. */
export function fits(stored: unknown, initial: unknown): boolean {
  if (stored === undefined) return false;
  if (initial === null) return true;
  if (stored === null) return false;
  if (initial === undefined) return true;
  if (Array.isArray(initial)) return Array.isArray(stored) && !stored.includes(null);
  return isRecord(initial) ? isRecord(stored) : typeof stored === typeof initial;
}

/** The stored fields that are of the same kind as their initial values; the rest is damaged. */
export function getSoundFields<State extends object>(
  stored: unknown,
  initial: State,
): Partial<State> {
  if (!isRecord(stored)) return {};
  const initialValues = new Map(Object.entries(initial));
  const sound = Object.entries(stored).filter(([name, value]) =>
    fits(value, initialValues.get(name)),
  );
  return Object.fromEntries(sound) as Partial<State>;
}

/** Reads a stored JSON record. Whatever is missing or damaged in it has its initial value. */
export function parseStoredRecord<State extends object>(
  text: string | undefined,
  initial: State,
): State {
  try {
    return { ...initial, ...getSoundFields(JSON.parse(text ?? '{}'), initial) };
  } catch {
    return initial;
  }
}
