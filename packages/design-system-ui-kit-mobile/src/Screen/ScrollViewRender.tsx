import { type Ref, use } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from './keyboard';
import { useInsets } from './safeArea';
import { ScreenListContext } from './screenList';
import { useLinkedContainer } from './useScrollAnimationSetup';
import { useScrollViewLayout } from './useScrollViewLayout';

export interface ScreenScrollViewProps extends ScrollViewProps {
  /** More room between the focused field and the keyboard, in points. */
  keyboardAwareAddBottomOffset?: number;
  ref?: Ref<ScrollView>;
}

/** The scrolling body of a screen; in a keyboard-aware screen it keeps the focused field in view. */
export function ScrollViewRender({
  ref,
  keyboardAwareAddBottomOffset = 0,
  ...props
}: ScreenScrollViewProps) {
  const link = useLinkedContainer<ScrollView>(ref, props.onLayout);
  const shared = { ...useScrollViewLayout(props), ...link };
  const { bottom } = useInsets();
  const screen = use(ScreenListContext);
  return screen?.keyboardAware ? (
    <KeyboardAwareScrollView
      {...shared}
      bottomOffset={bottom + screen.footerRoom + keyboardAwareAddBottomOffset}
    />
  ) : (
    <ScrollView {...shared} />
  );
}
