/*
 * Takes one lazy handle through a lookup that first gives nothing and then a counter.
 */
import { lazyService } from './lazyService';

class Counter {
  /**
   * Being private, it makes `next` throw unless `this` is the real instance rather than the proxy.
   */
  #count = 0;
  next() {
    return ++this.#count;
  }
}

test('a handle asks until the service is there, keeps it and binds its functions', () => {
  const lookup = jest.fn<Counter | undefined, []>(() => new Counter());
  lookup.mockReturnValueOnce(undefined);
  const handle = lazyService(lookup, 'marker');
  expect(Reflect.get(handle, '$$typeof')).toBe('marker');
  expect(lookup).not.toHaveBeenCalled();
  expect(handle.next).toBeUndefined();
  const { next } = handle;
  // A new Counter for each read would give 1 twice.
  expect([next(), handle.next()]).toEqual([1, 2]);
});
