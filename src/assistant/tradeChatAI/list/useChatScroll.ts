import { useLatestCallback, useObserved } from '@frontend/hooks';
import { useEffect, useRef, useState } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
} from 'react-native';
import { chatStatus$, lastQuestionTop$ } from '../store/chatStore';

/** This near to the end, in points, there is nothing more to go to. */
const NEAR_END = 48;

/**
 * Brings a new question into view and follows its answer, but only until the question is at the
 * top: a long answer is read from its beginning, at the customer's own pace.
 */
export function useChatScroll() {
  const scroller = useRef<ScrollView>(null);
  const height = useRef({ view: 0, content: 0 });
  const last = useRef({ offset: 0, content: 0 });
  const isFollowing = useRef(true);
  const [isAway, setIsAway] = useState(false);
  const questionTop = useObserved(lastQuestionTop$);
  const isAsked = useObserved(() => chatStatus$.get() === 'loading');

  function lookForEnd() {
    const { view, content } = height.current;
    setIsAway(view > 0 && content - last.current.offset - view > NEAR_END);
  }

  const follow = useLatestCallback(() => {
    const { view, content } = height.current;
    if (!isFollowing.current || view === 0) return;
    const y = Math.max(0, Math.min(questionTop, content - view));
    last.current.offset = y;
    scroller.current?.scrollTo({ y, animated: false });
  });

  useEffect(() => {
    if (isAsked) isFollowing.current = true;
  }, [isAsked]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the messages above are measured late
  useEffect(follow, [follow, questionTop, isAsked]);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // Where the conversation has become shorter, it moves up by itself, but no further than to its end.
    const isAtEnd = contentSize.height - contentOffset.y - layoutMeasurement.height < 1;
    const isMovedUp =
      contentOffset.y < last.current.offset &&
      contentSize.height >= last.current.content &&
      !isAtEnd;
    if (isMovedUp) isFollowing.current = false;
    last.current = { offset: contentOffset.y, content: contentSize.height };
    lookForEnd();
  }

  return {
    isAway,
    goToEnd() {
      isFollowing.current = false;
      scroller.current?.scrollToEnd({ animated: true });
    },
    scrollProps: {
      ref: scroller,
      onContentSizeChange(_width: number, content: number) {
        height.current.content = content;
        follow();
        lookForEnd();
      },
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        height.current.view = nativeEvent.layout.height;
        follow();
        lookForEnd();
      },
      onScroll,
    },
  };
}
