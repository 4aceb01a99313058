import { isRecord } from '@frontend/guards';
import type { StateValue } from 'xstate';

export const ONE_FUNDING_MACHINE_ID = 'oneFunding';

const getLeafPaths = (value: Record<string, unknown>): string[] =>
  Object.entries(value).flatMap(([key, inner]) => {
    if (isRecord(inner)) return getLeafPaths(inner).map((path) => `${key}.${path}`);
    return typeof inner === 'string' ? `${key}.${inner}` : [];
  });

/** `{ a: { b: 'c' } }` reads ".a.b.c". Of several active leaves, the last stands for all. */
export const toDotNotation = (value: StateValue, prefix = ''): string =>
  `${prefix}.${typeof value === 'string' ? value : getLeafPaths(value).at(-1)}`;

/** "a.b.c" as the machine reports it. */
export function toStateValue(path: string): StateValue {
  const [first = '', ...rest] = path.split('.');
  return rest.length === 0 ? first : { [first]: toStateValue(rest.join('.')) };
}

export const toStateId = (value: StateValue) => toDotNotation(value, `#${ONE_FUNDING_MACHINE_ID}`);

export const getAutoProceedingStateValueStr = (value: StateValue): string =>
  toDotNotation(value).replace(/\.[^.]*$/, '');

export const isOpenStateValue = (value: StateValue) => value !== 'notStarted' && value !== 'closed';

/** A state inside `wanted` matches too. */
export const matchesStateValue = (value: StateValue, wanted: StateValue): boolean =>
  `${toDotNotation(value)}.`.startsWith(`${toDotNotation(wanted)}.`);
