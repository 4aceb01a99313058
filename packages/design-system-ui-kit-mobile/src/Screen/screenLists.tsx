import { FlashList } from '@shopify/flash-list';
import type { ComponentType, Ref } from 'react';
import { FlatList, type ScrollViewProps, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useScreenListProps } from './screenList';
import { useScrollAnimationSetup } from './useScrollAnimationSetup';

/** About one scroll event a frame. */
export const SCROLL_EVENT_THROTTLE = 16;

interface ListProps extends Omit<ScrollViewProps, 'contentContainerStyle'> {
  contentContainerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<{ getNativeScrollRef: () => unknown }>;
}

function ScreenList({
  List,
  ref,
  contentContainerStyle,
  ...props
}: ListProps & { List: ComponentType<ListProps> }) {
  const screen = useScreenListProps(contentContainerStyle);
  const container = useScrollAnimationSetup(ref);
  return (
    <List
      {...props}
      ref={container}
      contentContainerStyle={screen.contentContainerStyle}
      scrollEventThrottle={SCROLL_EVENT_THROTTLE}
      scrollIndicatorInsets={screen.scrollIndicatorInsets}
    />
  );
}

/** A platform's list as a screen needs it: clear of the header, and followed by what moves with it. */
function createScreenList<List>(list: List): List {
  const List = list as ComponentType<ListProps>;
  return ((props: ListProps) => <ScreenList {...props} List={List} />) as List;
}

export const FlashListRender = createScreenList(FlashList);
export const FlatListRender = createScreenList(FlatList);
export const AnimatedFlatListRender = createScreenList(Animated.FlatList);
