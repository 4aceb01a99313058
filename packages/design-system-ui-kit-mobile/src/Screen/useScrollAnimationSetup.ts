import {
  type Ref,
  use,
  useEffect,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
} from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import { ScreenScrollableContext } from './screenContexts';

/** What scroll views and lists, the platform's and others', have in common. */
interface ScrollContainer {
  getNativeScrollRef: () => unknown;
}

/**
 * Links a scrolling container to the views that move with its screen's scroll position: give it
 * the returned `ref` and `nativeID`, and call `notifyMount` when it has been laid out. The caller's
 * own ref reaches the container too.
 */
export function useScrollAnimationSetup<Container extends ScrollContainer>(
  callerRef: Ref<Container> | undefined,
) {
  const scrollOffset = use(ScreenScrollableContext)?.scrollOffset;
  const container = useRef<Container>(null);
  const scroller = useAnimatedRef<ScrollView>();
  useImperativeHandle(callerRef, () => container.current as Container);
  const notifyMount = () => {
    const current = container.current?.getNativeScrollRef() as ScrollView | null | undefined;
    if (current && current !== scroller.current) scroller(current);
  };
  // Also before the first layout: the offset's listener warns of a ref that is still empty.
  useLayoutEffect(notifyMount);
  useScrollOffset(scrollOffset ? scroller : null, scrollOffset);
  // A screen's tabs take turns at its scroll position, and none scrolls as it is shown.
  const place = useRef(0);
  useEffect(() => {
    scrollOffset?.set(place.current);
    return () => {
      place.current = scrollOffset?.get() ?? 0;
    };
  }, [scrollOffset]);
  return { ref: container, nativeID: useId(), notifyMount };
}

/** About one scroll event a frame. */
const SCROLL_EVENT_THROTTLE = 16;

/** The properties by which each of a screen's scrolling members is linked. */
export function useLinkedContainer<Container extends ScrollContainer>(
  callerRef: Ref<Container> | undefined,
  onLayout: ((event: LayoutChangeEvent) => void) | undefined,
) {
  const { notifyMount, ...link } = useScrollAnimationSetup(callerRef);
  return {
    ...link,
    scrollEventThrottle: SCROLL_EVENT_THROTTLE,
    onLayout: (event: LayoutChangeEvent) => {
      notifyMount();
      onLayout?.(event);
    },
  };
}
