/*
 * Writable state on top of the flow graph. `DropletNode` holds the value, and
 * `withWritableMembers` wraps it so that a record's members can be read and set as flows. A member
 * stores nothing of its own: its reads derive from the owner, and its writes go up through the
 * owner's `set` to the node at the root.
 */
import { type Flow, FlowNode, flow$ } from './graph';
import { type MemberName, type MemberValue, readMember, withMembers } from './members';

type Next<Value> = Value | ((old: Value) => Value);

export type Droplet<Value> = Flow<Value> & {
  set: (next: Next<Value>) => void;
  /** Ends every subscription. */
  dispose: () => void;
} & { readonly [Name in MemberName<Value>]: Droplet<MemberValue<Value, Name>> };

interface DropletOptions {
  /** Puts the initial value back when the last observer leaves. */
  resetOnNoObservers?: boolean;
}

/**
 * A function is always taken as an updater, so a function meant as the value has to be wrapped:
 * `() => fn`.
 */
const resolve = <Value>(next: Next<Value>, old: Value): Value =>
  typeof next === 'function' ? (next as (old: Value) => Value)(old) : next;

class DropletNode<Value> extends FlowNode<Value> {
  constructor(
    private readonly initial: Value | (() => Value),
    private readonly options: DropletOptions,
  ) {
    super();
    this.reset();
  }

  set = (next: Next<Value>): void => this.publish(resolve(next, this.value));

  /**
   * Nothing to derive again: the value changes through `set` and `reset` alone.
   */
  override refresh(): void {}

  protected override stop(): void {
    if (this.options.resetOnNoObservers) this.reset();
  }

  /**
   * An initial function runs anew on every reset, so a record that it builds is fresh each time.
   */
  private reset(): void {
    const { initial } = this;
    this.adopt(typeof initial === 'function' ? (initial as () => Value)() : initial);
  }
}

type Writable = Flow<unknown> & Pick<Droplet<unknown>, 'set' | 'dispose'>;

const withWritableMembers = (own: Writable): Writable =>
  withMembers(own, ['get', 'peek', 'subscribe', 'set', 'dispose'], (name) => {
    const member = flow$(() => readMember(own.get(), name));
    return withWritableMembers({
      get: member.get,
      peek: member.peek,
      subscribe: member.subscribe,
      set(next) {
        const value = resolve(next, member.peek());
        // Without this check an equal value would still copy the owner's record, and the owner's
        // listeners would hear of a change that isn't one.
        if (Object.is(value, member.peek())) return;
        // Copies the record instead of changing it: setting `value` on `{ isLoading: true, value:
        // false }` gives a new record with the same `isLoading`. Spreading undefined adds nothing,
        // so a missing owner becomes a record with this one member.
        own.set((old: unknown) => ({ ...(old as object), [name]: value }));
      },
      dispose: own.dispose,
    });
  });

/** Writable state. Each member of a record can be read and set as a flow of its own. */
export const droplet$ = <Value>(
  initial: Value | (() => Value),
  options: DropletOptions = {},
): Droplet<Value> =>
  withWritableMembers(
    new DropletNode<Value>(initial, options) as unknown as Writable,
  ) as Droplet<Value>;
