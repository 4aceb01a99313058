import { type Ref, use, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import { ScreenScrollableContext } from './screenContexts';

/** What scroll views and lists, the platform's and others', have in common. */
interface ScrollContainer {
  getNativeScrollRef: () => unknown;
}

/**
 * Links a scrolling container to the views that move with its screen's scroll position: give it
 * the returned ref. The caller's own ref reaches the container too.
 */
export function useScrollAnimationSetup<Container extends ScrollContainer>(
  callerRef: Ref<Container> | undefined,
) {
  const scrollOffset = use(ScreenScrollableContext)?.scrollOffset;
  const container = useRef<Container>(null);
  const scroller = useAnimatedRef<ScrollView>();
  useImperativeHandle(callerRef, () => container.current as Container);
  useLayoutEffect(() => {
    const current = container.current?.getNativeScrollRef() as ScrollView | null | undefined;
    if (current && current !== scroller.current) scroller(current);
  });
  useScrollOffset(scrollOffset ? scroller : null, scrollOffset);
  return container;
}
