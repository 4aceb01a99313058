/*
 * Writes a nested query as text and reads such text back. Encoding treats lists as records whose
 * keys are the indexes; decoding grows a tree of maps and then turns it into lists and records.
 * Values come back as strings, so a number 2 returns as `'2'`.
 */
import type { Query } from './types';

/**
 * Lists and records travel in bracket form: `quote[asset]=USD`, `base[0][name]=BTC`. The
 * development backend reads queries with `decodeQuery`, so both ends share one codec.
 */
export function encodeQuery(query: Query): string {
  const pairs: string[] = [];
  const append = (name: string, value: unknown) => {
    if (value === undefined || value === null) return;
    if (typeof value === 'object') {
      for (const [key, member] of Object.entries(value)) append(`${name}[${key}]`, member);
    } else {
      pairs.push(`${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`);
    }
  };
  for (const [name, value] of Object.entries(query)) append(name, value);
  return pairs.join('&');
}

/**
 * In a map, a name such as `__proto__` is a key like the others and can't reach a prototype.
 */
type Node = Map<string, Node | string>;

const toValue = (node: Node | string): unknown => {
  if (typeof node === 'string') return node;
  const keys = [...node.keys()];
  // The keys must be 0, 1, 2 and so on in order: `a[1]=x` alone gives a record.
  const isList = keys.every((key, index) => key === String(index));
  const members = [...node.values()].map(toValue);
  return isList ? members : Object.fromEntries(keys.map((key, index) => [key, members[index]]));
};

export function decodeQuery(text: string): Record<string, unknown> {
  const root: Node = new Map();
  for (const [name, value] of new URLSearchParams(text)) {
    const path = name.split(/\[|\]\[|\]/).filter((part) => part !== '');
    const last = path.pop() ?? '';
    let node = root;
    for (const part of path) {
      const child = node.get(part);
      const next: Node = child instanceof Map ? child : new Map();
      node.set(part, next);
      node = next;
    }
    node.set(last, value);
  }
  return Object.fromEntries([...root].map(([key, node]) => [key, toValue(node)]));
}
