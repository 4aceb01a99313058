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
  const last = useRef({ offset: 0, content: 0, view: 0 });
  const [isAway, setIsAway] = useState(false);

  function follow(isOn: boolean) {
    isFollowing.current = isOn;
    setIsAway(!isOn);
  }

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const [offset, content, view] = [contentOffset.y, contentSize.height, layoutMeasurement.height];
    // A shorter conversation moves up by itself, and so it may where a question takes room below it.
    const isByItself = content < last.current.content || view !== last.current.view;
    // Text that has just come in also makes the rest longer, but moves nothing up.
    if (content - offset - view <= NEAR_END) follow(true);
    else if (offset < last.current.offset && !isByItself) follow(false);
    last.current = { offset, content, view };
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
