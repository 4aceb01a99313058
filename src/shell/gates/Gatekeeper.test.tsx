/*
 * Checks that a forced update waits for a running order and for the time to read its result.
 */
import { whileMoneyMoves } from '@frontend/money-action';
import { ForceUpdateScreen, otaUpdates } from '@frontend/ota-updates-manager';
import { act } from '@testing-library/react';
import { renderApp } from '../../../testing/renderApp';
import { Gatekeeper } from './Gatekeeper';

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('an update that can’t wait lets an order come to its end, and the customer read of it', async () => {
  jest.spyOn(otaUpdates, 'getState').mockReturnValue({ status: 'pending', type: 'forced' });
  const onChange = jest.fn();
  const onMayInterrupt = jest.fn();
  let finish = () => {};
  // Keeps money moving until finish is called.
  void whileMoneyMoves(() => new Promise<void>((resolve) => (finish = resolve)));
  await renderApp(() => <Gatekeeper onChange={onChange} onMayInterrupt={onMayInterrupt} />);
  // Must come before the order ends, as the reading timer of 5000 ms starts then.
  jest.useFakeTimers();
  await act(async () => finish());
  act(() => jest.advanceTimersByTime(3000));
  expect(onChange).not.toHaveBeenCalledWith(ForceUpdateScreen);
  expect(onMayInterrupt).toHaveBeenLastCalledWith(false);
  // Brings the total to 6000 ms, past the 5000 that 3000 had not reached.
  act(() => jest.advanceTimersByTime(3000));
  expect(onChange).toHaveBeenLastCalledWith(ForceUpdateScreen);
  expect(onMayInterrupt).toHaveBeenLastCalledWith(true);
});
