/** @jest-environment node */
import { countSharedStart, noteSharedStart } from './sharedStart';

// `second` and `third` each carry the id of their predecessor, so those pairs return the noted 2
// and 1. `third` against `first` skips a generation and is compared until 'y' differs from 'b'.
test('what two lists share is noted for neighbours, and compared for any others', () => {
  const first = noteSharedStart(['a', 'b', 'c'], [], 0);
  const second = noteSharedStart(['a', 'b', 'x'], first, 2);
  const third = noteSharedStart(['a', 'y'], second, 1);
  const unrelated = ['a', 'b'];
  expect(countSharedStart(second, first)).toBe(2);
  expect(countSharedStart(third, second)).toBe(1);
  expect(countSharedStart(third, first)).toBe(1);
  expect(countSharedStart(unrelated, first)).toBe(2);
  expect(countSharedStart(first, unrelated)).toBe(2);
});
