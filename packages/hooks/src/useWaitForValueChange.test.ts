import { renderHook } from '@testing-library/react';
import { useWaitForValueChange } from './useWaitForValueChange';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('it asks again until the value is there, and no more once the screen has gone', async () => {
  const fn = jest.fn();
  const { result, rerender, unmount } = renderHook(
    (value: number) =>
      useWaitForValueChange({
        value,
        compareFn: (count) => count > 0,
        intervalCall: { fn, every: 500 },
      }),
    { initialProps: 0 },
  );
  const wait = result.current;
  const done = jest.fn();
  void wait().then(done);
  await jest.advanceTimersByTimeAsync(1000);
  expect(fn).toHaveBeenCalledTimes(2);
  expect(done).not.toHaveBeenCalled();
  rerender(1);
  await jest.advanceTimersByTimeAsync(500);
  expect(done).toHaveBeenCalledTimes(1);

  rerender(0);
  void wait();
  unmount();
  await jest.advanceTimersByTimeAsync(5000);
  expect(fn).toHaveBeenCalledTimes(2);
});
