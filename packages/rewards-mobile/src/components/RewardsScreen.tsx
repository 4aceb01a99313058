import {
  Layout,
  Screen,
  type ScreenProps,
  ScreenScrollableContext,
} from '@frontend/design-system-ui-kit-mobile';
import { type ComponentProps, use } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface RewardsScrollViewProps extends ComponentProps<typeof Screen.ScrollView> {
  /** For content that keeps clear of the lower safe area by itself. */
  skipBottomInset?: boolean;
}

/** Adds the lower safe area to the room below the content, unless the screen already does. */
function RewardsScrollView({
  skipBottomInset = false,
  contentContainerStyle,
  ...props
}: RewardsScrollViewProps) {
  const { bottom } = useSafeAreaInsets();
  const isInsetByScreen = use(ScreenScrollableContext)?.bottomInset !== undefined;
  if (skipBottomInset || isInsetByScreen) {
    return <Screen.ScrollView {...props} contentContainerStyle={contentContainerStyle} />;
  }
  const isOneStyle = !Array.isArray(contentContainerStyle);
  const own = isOneStyle && StyleSheet.flatten(contentContainerStyle)?.paddingBottom;
  const paddingBottom = (typeof own === 'number' ? own : 0) + bottom;
  return (
    <Screen.ScrollView
      {...props}
      contentContainerStyle={[contentContainerStyle, { paddingBottom }]}
    />
  );
}

/** The footer keeps clear of the screen's sides; its height is its own. */
export const RewardsScreenBase = ({ footer, ...props }: ScreenProps) => (
  <Screen footer={footer && <Layout spacingHorizontal={5}>{footer}</Layout>} {...props} />
);

/** The frame of every rewards screen. */
export const RewardsScreen = Object.assign(RewardsScreenBase, {
  NavBar: Screen.NavBar,
  FlatList: Screen.FlatList,
  FlashList: Screen.FlashList,
  AnimatedFlatList: Screen.AnimatedFlatList,
  LazyScrollView: Screen.LazyScrollView,
  Footer: Screen.Footer,
  ScrollView: RewardsScrollView,
});
