import { batch, observable } from '@legendapp/state';
import { BehaviorSubject, map } from 'rxjs';
import { getFeatureFlagConfigs } from './flagConfigs';

export interface FlagStoreEntry {
  value?: unknown;
  /** The client that delivered the value; absent while none has. */
  source?: string;
  ts?: number;
}

/** The last delivered values under the keys of the flag service. */
export const flags$ = observable<Record<string, FlagStoreEntry>>({});

const published$ = new BehaviorSubject(undefined);

const isEqual = (left: unknown, right: unknown) =>
  left === right || JSON.stringify(left) === JSON.stringify(right);

/** Takes all values that one client holds, and gives the keys whose value has changed. */
export function storeFlags(values: Record<string, unknown>, source: string): string[] {
  const entries = flags$.peek();
  const gone = Object.keys(entries).filter(
    (key) => entries[key]?.source === source && !(key in values),
  );
  const changed = Object.keys(values).filter((key) => {
    const entry = entries[key];
    return entry?.source !== source || !isEqual(entry.value, values[key]);
  });
  batch(() => {
    for (const key of gone) flags$[key]?.set({});
    for (const key of changed) flags$[key]?.set({ value: values[key], source, ts: Date.now() });
  });
  published$.next(undefined);
  return [...gone, ...changed];
}

/** Live values by the service's keys, and every declared flag by its own key. */
function getFlagMap(): Record<string, unknown> {
  const entries = Object.entries(flags$.peek()).filter(([, { source }]) => source !== undefined);
  const live = Object.fromEntries(entries.map(([key, { value }]) => [key, value]));
  const declared = Object.entries(getFeatureFlagConfigs()).map(([key, { alias, defaultValue }]) => [
    key,
    live[alias ?? key] ?? defaultValue,
  ]);
  return { ...live, ...Object.fromEntries(declared) };
}

export const flagMaps$ = published$.pipe(map(getFlagMap));
