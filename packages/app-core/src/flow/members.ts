import type { Flow } from './graph';

/** The names of a record's members; lists and plain values have none. */
export type MemberName<Value> =
  NonNullable<Value> extends readonly unknown[] | ((...args: never[]) => unknown)
    ? never
    : NonNullable<Value> extends object
      ? keyof NonNullable<Value> & string
      : never;

export type MemberValue<Value, Name> = Name extends keyof NonNullable<Value>
  ? NonNullable<Value>[Name] | (Value extends null | undefined ? undefined : never)
  : never;

export const readMember = (value: unknown, name: string): unknown =>
  value === null || value === undefined ? undefined : (value as Record<string, unknown>)[name];

/**
 * Gives a flow one child for each further member name. A child that nobody holds any longer is
 * made again on the next read.
 */
export function withMembers<Own extends Flow<unknown>>(
  own: Own,
  ownNames: readonly string[],
  createMember: (name: string) => object,
): Own {
  const members = new Map<string, WeakRef<object>>();
  return new Proxy(own, {
    get(_target, name) {
      if (typeof name === 'symbol' || ownNames.includes(name)) return Reflect.get(own, name);
      const held = members.get(name)?.deref();
      if (held) return held;
      const member = createMember(name);
      members.set(name, new WeakRef(member));
      return member;
    },
  });
}
