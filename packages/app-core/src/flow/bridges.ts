import { type Flow, flow$ } from './graph';
import { type Activation, source$ } from './source';

/** What the observable store library offers on each of its observables. */
export interface StoreObservable<Value> {
  peek(): Value;
  onChange(listener: (change: { value: Value }) => void): () => void;
}

export const fromObservableStore$ = <Value>(
  observable: StoreObservable<Value>,
  { activateImmediately = false, activateOnGet = true }: Activation = {},
): Flow<Value> =>
  source$({
    activateImmediately,
    activateOnGet,
    getCurrentValue: () => observable.peek(),
    subscribe: (emit) => observable.onChange(({ value }) => emit(value)),
  });

type Readable = Pick<Flow<unknown>, 'get'> | (() => unknown);
type ReadableValue<Member> = Member extends { get: () => infer Value }
  ? Value
  : Member extends () => infer Value
    ? Value
    : never;

/** One flow of a record, whose members are flows or functions. */
export const fromObject$ = <Members extends Record<string, Readable>>(members: Members) =>
  flow$(
    () =>
      Object.fromEntries(
        Object.entries(members).map(([name, member]) => [
          name,
          typeof member === 'function' ? member() : member.get(),
        ]),
      ) as { [Name in keyof Members]: ReadableValue<Members[Name]> },
  );

/** A family of observables: the first request for a key makes its member, later ones get it. */
export function createParameterizedObservable$<Parameter, Observable>(
  factory: (parameter: Parameter) => Observable,
  toKey: (parameter: Parameter) => unknown,
): (parameter: Parameter) => Observable {
  const family = new Map<unknown, Observable>();
  return (parameter) => {
    const key = toKey(parameter);
    const known = family.get(key);
    if (known !== undefined) return known;
    const made = factory(parameter);
    family.set(key, made);
    return made;
  };
}
