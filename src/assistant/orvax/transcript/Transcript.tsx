/*
 * Draws the conversation in a scroll view, oldest row first, and joins two hooks that both work on
 * its position. The first keeps the end in view for a customer who reads along, and the second
 * draws older rows as the customer nears the top. Both act through the same ref and both need the
 * scroll and size events, so the component takes these events itself and passes them on in a fixed
 * order.
 */
import { Foundation } from '@frontend/design-system-core';
import { ArrowDown } from '@frontend/design-system-icons';
import { IconButton } from '@frontend/design-system-ui-kit-mobile';
import { useLatestCallback } from '@frontend/hooks';
import { type ReactNode, useEffect, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import type { OrvaxChatItem } from '../projection/types';
import { useTranslation } from '../texts';
import { ThinkingRow } from './ThinkingRow';
import { TranscriptItem } from './TranscriptItem';
import { useFollowEnd } from './useFollowEnd';
import { useOlderRows } from './useOlderRows';

export interface TranscriptProps {
  /** Oldest first. */
  items: readonly OrvaxChatItem[];
  /** Which of them is still arriving. */
  streamingItemId: string | undefined;
  isThinking: boolean;
  /** Below the last message. */
  footer?: ReactNode;
}

const isOwnText = (item: OrvaxChatItem) => item.kind === 'text_message' && item.role === 'user';

/**
 * The conversation. A list that recycles its rows would mix up their order for screen readers, and
 * lose what the customer has set in a card, so instead it draws only the end of a long one.
 */
export function Transcript({ items, streamingItemId, isThinking, footer }: TranscriptProps) {
  const { t } = useTranslation();
  // Frozen at the first draw, so that rows already there don't count as new. With 100 items at
  // first, 60 are left out, and the next item to come has index 60 + 40 = 100, which is not below
  // 100 and so is new.
  const [knownCount] = useState(items.length);
  const { isAway, goToEnd, scrollProps } = useFollowEnd();
  const { from, showOlder, keepPlace } = useOlderRows(items.length, scrollProps.ref);

  const goToOwnMessage = useLatestCallback(goToEnd);
  const lastOwnId = items.findLast(isOwnText)?.id;

  // Sending a message brings its writer back to the end, even from far up. It depends on the id
  // and not on the items, which may change with each piece of an answer. The plain goToEnd is a
  // new function at each draw, and as a dependency it would pull the customer down every time.
  useEffect(() => {
    if (lastOwnId) goToOwnMessage(false);
  }, [lastOwnId, goToOwnMessage]);

  // Stands after the spread props and so replaces the hook's own handler, which it has to call
  // itself.
  function onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
    scrollProps.onScroll(event);
    showOlder(event.nativeEvent);
  }

  // The old place is restored first and the end is sought second, so that for a customer who reads
  // along the end wins.
  function onContentSizeChange(_: number, height: number) {
    keepPlace(height);
    scrollProps.onContentSizeChange();
  }

  return (
    <View style={styles.fill}>
      <ScrollView
        {...scrollProps}
        contentContainerStyle={styles.content}
        keyboardDismissMode="interactive"
        keyboardShouldPersistTaps="handled"
        maintainVisibleContentPosition={{ minIndexForVisible: 0 }}
        role="log"
        aria-live="off"
        scrollEventThrottle={16}
        style={styles.fill}
        onContentSizeChange={onContentSizeChange}
        onScroll={onScroll}
      >
        {items.slice(from).map((item, place) => (
          <TranscriptItem
            isNew={from + place >= knownCount}
            isStreaming={item.id === streamingItemId}
            item={item}
            key={item.id}
          />
        ))}
        {isThinking && <ThinkingRow />}
        {footer}
      </ScrollView>
      {isAway && (
        <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.latest}>
          <IconButton
            accessibilityLabel={t('ORVAX_CHAT.LATEST')}
            emphasis="high"
            icon={ArrowDown}
            size="sm"
            tone="neutral"
            onPress={() => goToEnd(true)}
          />
        </Animated.View>
      )}
    </View>
  );
}

const { spacing } = Foundation;

/**
 * The button lies over the list and takes no room from it. A change in the list's height would
 * look to useFollowEnd like movement that the customer didn't make.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingHorizontal: spacing[6], paddingVertical: spacing[5] },
  latest: { position: 'absolute', bottom: spacing[3], alignSelf: 'center' },
});
