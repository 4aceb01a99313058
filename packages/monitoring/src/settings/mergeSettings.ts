import { isRecord } from '@frontend/guards';

function merge(base: unknown, given: unknown): unknown {
  if (Array.isArray(base) && Array.isArray(given)) return [...base, ...given];
  if (!isRecord(base) || !isRecord(given)) return given;
  const merged = { ...base };
  for (const [key, value] of Object.entries(given)) merged[key] = merge(base[key], value);
  return merged;
}

/** The given values win; records merge key by key, and lists are joined. */
export const mergeSettings = <Settings extends object>(
  base: Settings,
  given: Partial<Settings>,
): Settings => merge(base, given) as Settings;
