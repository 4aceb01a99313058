import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from './keyboard';
import { useInsets } from './safeArea';
import { useScreenListProps } from './screenList';

import { useLinkedContainer } from './useScrollAnimationSetup';

export interface ScreenScrollViewProps extends ScrollViewProps {
  /** More room between the focused field and the keyboard, in points. */
  keyboardAwareAddBottomOffset?: number;
  ref?: Ref<ScrollView>;
}

/** The scrolling body of a screen; in a keyboard-aware screen it keeps the focused field in view. */
export function ScrollViewRender({
  ref,
  keyboardAwareAddBottomOffset = 0,
  contentContainerStyle,
  children,
  ...props
}: ScreenScrollViewProps) {
  const screen = useScreenListProps(contentContainerStyle, false);
  const linkProps = useLinkedContainer<ScrollView>(ref, props.onLayout);
  const { bottom } = useInsets();
  const contentStyle = StyleSheet.flatten(screen.contentContainerStyle);
  const { flexGrow } = contentStyle ?? {};
  const shared = {
    ...props,
    ...linkProps,
    scrollIndicatorInsets: screen.scrollIndicatorInsets,
    // Paddings and gaps belong to the inner view, which the keyboard never resizes.
    contentContainerStyle: flexGrow ? { flexGrow } : undefined,
    children: <View style={contentStyle}>{children}</View>,
  };
  return screen.keyboardAware ? (
    <KeyboardAwareScrollView {...shared} bottomOffset={bottom + keyboardAwareAddBottomOffset} />
  ) : (
    <ScrollView {...shared} />
  );
}
