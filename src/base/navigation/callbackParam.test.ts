/*
 * Checks that a callback is found by the identity of its param: a JSON copy and undefined call
 * nothing, so only 3 arrives.
 */
import { callbackOf, toCallbackParam } from './callbackParam';

test('a callback runs, and does nothing once its state has been stored and read again', () => {
  const callback = jest.fn();
  const param = toCallbackParam((value: number) => callback(value));
  callbackOf(JSON.parse(JSON.stringify(param)) as typeof param)(1);
  callbackOf<[number]>(undefined)(2);
  callbackOf(param)(3);
  expect(callback.mock.calls).toEqual([[3]]);
});
