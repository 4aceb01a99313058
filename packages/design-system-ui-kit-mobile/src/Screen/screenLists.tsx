import { FlashList } from '@shopify/flash-list';
import type { ComponentType, Ref } from 'react';
import { FlatList, type ScrollViewProps, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { ListCell } from './ListCell';
import { useScreenListProps } from './screenList';
import { useLinkedContainer } from './useScrollAnimationSetup';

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
  const linkProps = useLinkedContainer(ref, props.onLayout);
  return (
    <List
      {...props}
      {...linkProps}
      contentContainerStyle={screen.contentContainerStyle}
      scrollIndicatorInsets={screen.scrollIndicatorInsets}
    />
  );
}

/** A platform's list as a screen needs it: clear of the header, and followed by what moves with it. */
function createScreenList<List>(list: List, defaults?: object): List {
  const List = list as ComponentType<ListProps>;
  return ((props: ListProps) => <ScreenList {...defaults} {...props} List={List} />) as List;
}

export const FlashListRender = createScreenList(FlashList, { CellRendererComponent: ListCell });
export const FlatListRender = createScreenList(FlatList);
export const AnimatedFlatListRender = createScreenList(Animated.FlatList);
