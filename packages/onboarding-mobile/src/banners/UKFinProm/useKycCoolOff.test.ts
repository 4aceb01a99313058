/*
 * Checks how the cool-off time is written, how the countdown ends, and what happens without a
 * start. The store is a plain object that the tests change before they render.
 */
import { act, renderHook } from '@testing-library/react';
import { coolOffPeriodEnded } from '../../store/actions';
import {
  getFormattedTimeFromSeconds,
  useKycCoolOff,
  useRemainingCoolOffTime,
} from './useKycCoolOff';

/**
 * Jest lifts the mock factory above the imports, and lets it use outer variables whose names begin
 * with mock.
 */
const mockDispatch = jest.fn();
const mockState = {
  appShared: { locale: 'en-GB' },
  userAccount: { accountProfile: { created_time: 0 } },
};

jest.mock('react-redux', () => ({
  useDispatch: () => mockDispatch,
  useSelector: (select: (state: unknown) => unknown) => select(mockState),
}));

// 90,061 seconds are a day and 3,661 seconds, and the whole day is dropped.
test.each([
  [3661, '01:01:01'],
  [90_061, '01:01:01'],
  [0.5, '00:00:00'],
  [-0.5, '0'],
])('%d seconds read %s', (seconds, text) => {
  expect(getFormattedTimeFromSeconds(seconds, 'en-GB')).toBe(text);
});

test('the count stops at 0, and tells of its end once', () => {
  jest.useFakeTimers();
  // Of the day's 86,400 seconds 86,398 are gone, so 2 are left: the count reads 1 after a second,
  // then 0, where the timer stops.
  mockState.userAccount.accountProfile.created_time = Math.floor(Date.now() / 1000) - 86_398;
  const { result } = renderHook(useKycCoolOff);
  act(() => jest.advanceTimersByTime(1000));
  expect([result.current, mockDispatch.mock.calls]).toEqual([1, []]);
  act(() => jest.advanceTimersByTime(5000));
  expect([result.current, mockDispatch.mock.calls]).toEqual([0, [[coolOffPeriodEnded()]]]);
  jest.useRealTimers();
});

test('no time is promised where nobody tells when the day began', () => {
  mockState.userAccount.accountProfile.created_time = 0;
  expect(renderHook(useRemainingCoolOffTime).result.current).toBeUndefined();
});
