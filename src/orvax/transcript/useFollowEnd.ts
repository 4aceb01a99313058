import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

/** This near to the end, in points, the customer reads along. */
const NEAR_END = 48;

/**
 * Keeps the end of a growing text in view for who reads along, and stays where it is for who has
 * scrolled up.
 */
export function useFollowEnd() {
  const scroller = useRef<ScrollView>(null);
  const isFollowing = useRef(true);
  const lastOffset = useRef(0);
  const [isAway, setIsAway] = useState(false);

  function follow(isOn: boolean) {
    isFollowing.current = isOn;
    setIsAway(!isOn);
  }

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const rest = contentSize.height - contentOffset.y - layoutMeasurement.height;
    // Text that has just come in also makes the rest longer, but moves nothing up.
    if (rest <= NEAR_END) follow(true);
    else if (contentOffset.y < lastOffset.current) follow(false);
    lastOffset.current = contentOffset.y;
  }

  const stay = () => {
    if (isFollowing.current) scroller.current?.scrollToEnd({ animated: false });
  };

  function goToEnd(animated: boolean) {
    follow(true);
    scroller.current?.scrollToEnd({ animated });
  }

  return {
    isAway,
    goToEnd,
    scrollProps: { ref: scroller, onScroll, onContentSizeChange: stay, onLayout: stay },
  };
}
