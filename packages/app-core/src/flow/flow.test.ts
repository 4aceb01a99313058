/*
 * Sets out the rules of the flow graph: what a derivation follows, when listeners are told, how
 * members behave, and when outside sources are opened and closed. Most tests collect what a
 * listener hears through `listenTo` and compare the whole list, so a surplus or missing
 * notification fails as well as a wrong value. Sources are small hand-made stores, except for the
 * last test, which runs a real `QueryClient`.
 */
import { QueryClient } from '@tanstack/react-query';
import { bottled$, droplet$, type Flow, flow$, fromObject$, query$, source$ } from '.';

/**
 * A subscription doesn't report the value that is there already, so `heard` holds later changes
 * only.
 */
const listenTo = <Value>(flow: Flow<Value>) => {
  const heard: Value[] = [];
  const end = flow.subscribe((value) => heard.push(value));
  return { heard, end };
};

describe('derived flows', () => {
  it('follow what they read with get, not what they peek at', () => {
    const followed = droplet$(1);
    const peeked = droplet$(10);
    const sum = flow$(() => followed.get() + peeked.peek());
    expect(sum.get()).toBe(11);
    peeked.set(20);
    // Still 1 + 10, as a peeked flow triggers nothing. The change of `followed` then derives anew
    // and picks up both: 2 + 20.
    expect(sum.peek()).toBe(11);
    followed.set((old) => old + 1);
    expect(sum.peek()).toBe(22);
  });

  it('tell listeners once per change, with everything up to date, and only of real changes', () => {
    const price = droplet$(2);
    const doubled = flow$(() => price.get() * 2);
    const isHigh = flow$(() => price.get() > 10);
    const text = flow$(() => `${doubled.get()} ${isHigh.get()}`);
    const texts = listenTo(text);
    const highs = listenTo(isHigh);
    price.set(3);
    price.set(20);
    texts.end();
    price.set(30);
    // The start, '4 false', is not heard. At 20 both inputs of `text` change, yet it is told once,
    // without a mixed '40 false' in between. `isHigh` is silent at 3, since it stays false, and at
    // 30, since it stays true.
    expect(texts.heard).toEqual(['6 false', '40 true']);
    expect(highs.heard).toEqual([true]);
  });

  it('leave a flow that they no longer read', () => {
    const isOn = droplet$(true);
    const end = jest.fn();
    const outside = source$({ initial: 'on', subscribe: () => end });
    const { heard } = listenTo(flow$(() => (isOn.get() ? outside.get() : 'off')));
    isOn.set(false);
    expect(heard).toEqual(['off']);
    // The source loses its last reader when the derivation turns to 'off', and has to be closed
    // although the derivation itself is still observed.
    expect(end).toHaveBeenCalledTimes(1);
  });

  it('recover from a failed derivation, which harms no other listener', () => {
    const amount = droplet$(1);
    const risky = flow$(() => {
      if (amount.get() === 2) throw new Error('two');
      return amount.get();
    });
    // Subscribed before `plain`, so an error that escaped while listeners are being told could
    // keep `plain` from hearing 2.
    const failing = listenTo(risky);
    const plain = listenTo(amount);
    amount.set(2);
    expect(() => risky.get()).toThrow('two');
    amount.set(3);
    expect(failing.heard).toEqual([3]);
    expect(plain.heard).toEqual([2, 3]);
  });

  it('read a record of flows and functions as one', () => {
    const count = droplet$(1);
    const record = fromObject$({ count, fixed: () => 'x' });
    expect(record.get()).toEqual({ count: 1, fixed: 'x' });
    // The same object, not just an equal one: the derivation builds a new record on each run, so
    // this shows that a read without changes doesn't run it.
    expect(record.get()).toBe(record.get());
    count.set(2);
    expect(record.get()).toEqual({ count: 2, fixed: 'x' });
  });
});

describe('members', () => {
  it('of writable state are read and set on their own', () => {
    const gate = droplet$({ isLoading: true, value: false });
    const loading = listenTo(gate.isLoading);
    gate.value.set(true);
    expect(gate.peek()).toEqual({ isLoading: true, value: true });
    // The write replaced the whole record, but `isLoading` is still true, so its listener stays
    // quiet.
    expect(loading.heard).toEqual([]);
    gate.set({ isLoading: false, value: true });
    expect(loading.heard).toEqual([false]);
  });

  it('of a bottled flow are flows at any depth, empty where there is nothing', () => {
    const account = droplet$<{ profile?: { country: string } } | undefined>(undefined);
    const bottle = bottled$(account);
    // Taken while the account is undefined: a member flow can be made before there is anything to
    // read, and fills in later.
    const { country } = bottle.profile;
    expect(country.get()).toBeUndefined();
    const { heard } = listenTo(country);
    account.set({ profile: { country: 'DE' } });
    expect(heard).toEqual(['DE']);
    expect(bottle.get).toBe(account.get);
    expect(bottled$(account)).toBe(bottle);
    // A member keeps its identity between accesses, so it can serve as a dependency or a key.
    expect(bottle.profile.country).toBe(country);
  });
});

it('puts the initial value back when the last observer has left', () => {
  const draft = droplet$(() => 'empty', { resetOnNoObservers: true });
  const first = listenTo(draft);
  // Observes the draft through a derived flow, which counts as an observer too. The draft is
  // therefore kept after `first` ends and put back after `second` does.
  const second = listenTo(flow$(() => draft.get()));
  draft.set('text');
  first.end();
  expect(draft.peek()).toBe('text');
  second.end();
  expect(draft.peek()).toBe('empty');
});

describe('a flow fed from outside', () => {
  const createStore = () => {
    const listeners = new Set<(value: number) => void>();
    const store = {
      value: 1,
      listeners,
      set(value: number) {
        // Stored before the listeners run, so that one which reads `store.value` meanwhile finds
        // the new number.
        store.value = value;
        for (const listener of listeners) listener(value);
      },
    };
    return store;
  };
  const follow = (store: ReturnType<typeof createStore>, activation = {}) =>
    source$({
      getCurrentValue: () => store.value,
      subscribe: (emit) => {
        store.listeners.add(emit);
        return () => store.listeners.delete(emit);
      },
      ...activation,
    });

  it('is subscribed while somebody observes it, and current without that', () => {
    const store = createStore();
    const flow = follow(store);
    store.set(2);
    // Nobody is subscribed, so the 2 can't have been emitted to the flow: it comes from
    // `getCurrentValue` at the time of the read.
    expect(flow.get()).toBe(2);
    expect(store.listeners.size).toBe(0);
    const { heard, end } = listenTo(flow$(() => flow.get() * 10));
    store.set(3);
    expect(heard).toEqual([30]);
    end();
    expect(store.listeners.size).toBe(0);
  });

  // The numbers count the store's listeners at creation, after one read, and after an observer has
  // come and gone. A subscription opened by a read closes with the last observer; one opened at
  // creation stays.
  it.each([
    ['activateOnGet', 0, 1, 0],
    ['activateImmediately', 1, 1, 1],
  ])('is subscribed earlier with %s', (activation, atFirst, afterRead, afterObservers) => {
    const store = createStore();
    const flow = follow(store, { [activation]: true });
    expect(store.listeners.size).toBe(atFirst);
    flow.get();
    expect(store.listeners.size).toBe(afterRead);
    listenTo(flow).end();
    expect(store.listeners.size).toBe(afterObservers);
  });

  it('tells of a record that the outside store changed in place', () => {
    const record = { count: 1 };
    // A placeholder until `subscribe` hands over the real function, which happens once `listenTo`
    // observes the flow.
    let emit = (_value: typeof record) => {};
    const flow = source$({
      initial: record,
      subscribe: (next) => {
        emit = next;
        return () => {};
      },
    });
    const { heard } = listenTo(flow$(() => flow.get().count));
    record.count = 2;
    // The same object as before, so a comparison by identity would see no change; the emission has
    // to reach the derived count all the same.
    emit(record);
    expect(heard).toEqual([2]);
  });
});

it('follows a query, and another one when its options change', async () => {
  const asset = droplet$('BTC');
  const queryFn = jest.fn(async (name: string) => `${name} info`);
  const state = query$({
    queryClient: new QueryClient(),
    query: flow$(() => {
      const name = asset.get();
      return { queryKey: ['asset', name], queryFn: () => queryFn(name) };
    }),
  });
  expect(state.get().data).toBeUndefined();
  // Reading the state without observing it starts no fetch.
  expect(queryFn).not.toHaveBeenCalled();

  const next = (data: string) =>
    new Promise<void>((resolve) => {
      // The listener can use `end` because it isn't called during `subscribe` itself.
      const end = state.subscribe((result) => {
        if (result.data !== data) return;
        end();
        resolve();
      });
    });
  // Keeps the query observed between the two waits, as `next` ends its own subscription when its
  // data arrives.
  const keepOpen = listenTo(state);
  await next('BTC info');
  asset.set('ETH');
  await next('ETH info');
  expect(queryFn).toHaveBeenCalledTimes(2);
  keepOpen.end();
  asset.set('SOL');
  // With no observer left, new options start no further fetch.
  expect(queryFn).toHaveBeenCalledTimes(2);
});
