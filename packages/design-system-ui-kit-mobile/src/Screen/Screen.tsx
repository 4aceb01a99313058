import { LazyScrollViewRender } from './LazyScrollViewRender';
import { PlainScreen, type ScreenProps } from './PlainScreen';
import { AnimatedFlatListRender, FlashListRender, FlatListRender } from './screenLists';

export type { ScreenProps };

const ScreenWithLists = (props: ScreenProps) => <PlainScreen {...props} />;

/** A full screen: header, body and footer, clear of the device's edges and of the keyboard. */
export const Screen = Object.assign(ScreenWithLists, {
  NavBar: PlainScreen.NavBar,
  ScrollView: PlainScreen.ScrollView,
  FlatList: FlatListRender,
  FlashList: FlashListRender,
  AnimatedFlatList: AnimatedFlatListRender,
  LazyScrollView: LazyScrollViewRender,
  Footer: PlainScreen.Footer,
});
