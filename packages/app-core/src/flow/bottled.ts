import { type Flow, flow$ } from './graph';
import { type MemberName, type MemberValue, readMember, withMembers } from './members';

export type Bottled<Value> = Flow<Value> & {
  readonly [Name in MemberName<Value>]: Bottled<MemberValue<Value, Name>>;
};

const bottles = new WeakMap<object, object>();

/** A view in which every member name is a flow of that member, at any depth. */
export function bottled$<Value>(observable: Flow<Value>): Bottled<Value> {
  const known = bottles.get(observable);
  if (known) return known as Bottled<Value>;
  const bottle = withMembers(observable, ['get', 'peek', 'subscribe'], (name) =>
    bottled$(flow$(() => readMember(observable.get(), name))),
  );
  bottles.set(observable, bottle);
  return bottle as Bottled<Value>;
}
