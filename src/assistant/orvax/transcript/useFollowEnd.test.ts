/*
 * Feeds useFollowEnd a row of scroll events and reads isAway after each; the order matters, as the
 * hook compares every event with the one before.
 */
import { act, renderHook } from '@testing-library/react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useFollowEnd } from './useFollowEnd';

test('only the customer’s own scrolling leaves the end of the conversation', () => {
  const { result } = renderHook(useFollowEnd);
  const scroll = (offset: number, content: number, view: number) => {
    const nativeEvent = {
      contentOffset: { y: offset },
      contentSize: { height: content },
      layoutMeasurement: { height: view },
    };
    act(() =>
      result.current.scrollProps.onScroll({
        nativeEvent,
      } as NativeSyntheticEvent<NativeScrollEvent>),
    );
    return result.current.isAway;
  };
  expect(scroll(1000, 1600, 600)).toBe(false);
  // A question takes the place of what was shown while the agent was thinking.
  expect(scroll(950, 1560, 450)).toBe(false);
  expect(scroll(1110, 1560, 450)).toBe(false);
  // Here 1600 - 900 - 450 = 250 points remain below, more than 48, and the offset fell without the
  // content shrinking or the view changing.
  expect(scroll(900, 1600, 450)).toBe(true);
});
