/*
 * Joins a screen's header, footer and keyboard handling to `ScreenFrame`, which sets them out.
 * Header and footer are measured as they are laid out; the heights go into the nav bar context and
 * local state, and from there back into the frame as room for the body. The scrolling members hang
 * on `Screen` itself and find that room through the frame's contexts.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { NavBar, NavBarHeightProvider, useNavBarHeightContext } from '../NavBar';
import { Header } from './Header';
import { AboveKeyboard, KeyboardSpace, type ScreenKeyboard } from './keyboardRoom';
import { LazyScrollViewRender } from './LazyScrollViewRender';
import { ScreenFooter } from './ScreenFooter';
import { type PlainScreenProps, ScreenFrame } from './ScreenFrame';
import { ScrollViewRender } from './ScrollViewRender';
import { AnimatedFlatListRender, FlashListRender, FlatListRender } from './screenLists';
import { useScreenBackgroundColor } from './useScreenBackgroundColor';

export interface ScreenProps extends PlainScreenProps, ScreenKeyboard {
  /** Usually `Screen.NavBar`. */
  header?: ReactNode;
  showHeaderDivider?: boolean;
  /** The height of what stands below the nav bar's row, to spare the screen a jump. */
  estimatedNavBarChildrenSize?: number;
}

/**
 * The two animated keyboard values are taken out here because only the keyboard parts use them;
 * `keyboardHeight` stays in `props`, since the frame also works out a list's room from it.
 */
function ScreenWithHeader({
  header,
  showHeaderDivider,
  footer,
  animatedKeyboardHeight,
  animatedKeyboardProgress,
  ...props
}: Omit<ScreenProps, 'estimatedNavBarChildrenSize'>) {
  const { keyboardAware, keyboardHeight, scrollable, tone } = props;
  // Reads the height that the header's `onLayout` writes: once a header measures 90, the frame
  // gets 90 as `navBarHeight`.
  const { navBarHeight, setNavBarHeight } = useNavBarHeightContext();
  const backgroundColor = useScreenBackgroundColor({ tone });
  // One value for the screen's whole life; the frame hands it on to the content only when the
  // screen is scrollable.
  const scrollOffset = useSharedValue(0);
  // Stays 0 until the footer's first layout, and keeps the last height after a footer is gone,
  // which is why the frame is given 0 whenever there is no footer.
  const [footerHeight, setFooterHeight] = useState(0);
  const keyboard = { animatedKeyboardHeight, animatedKeyboardProgress, keyboardHeight };
  // `KeyboardSpace` is only for a body that does not scroll; a scrolling one gets its keyboard
  // room through the frame's list context, and would otherwise give way twice.
  return (
    <ScreenFrame
      {...props}
      belowBody={keyboardAware && !scrollable && <KeyboardSpace keyboard={keyboard} />}
      footer={
        footer && (
          <AboveKeyboard
            keyboard={keyboard}
            onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
          >
            <ScreenFooter>{footer}</ScreenFooter>
          </AboveKeyboard>
        )
      }
      footerHeight={footer ? footerHeight : 0}
      header={
        header && (
          <Header
            showHeaderDivider={showHeaderDivider}
            onHeaderLayout={({ nativeEvent }) => setNavBarHeight(nativeEvent.layout.height)}
          >
            <View style={{ backgroundColor }}>{header}</View>
          </Header>
        )
      }
      navBarHeight={navBarHeight}
      scrollOffset={scrollOffset}
    />
  );
}

/**
 * The provider has to stand above `ScreenWithHeader`, which reads and sets the height in its own
 * body.
 */
const FullScreen = ({ estimatedNavBarChildrenSize, ...props }: ScreenProps) => (
  <NavBarHeightProvider estimatedNavBarChildrenSize={estimatedNavBarChildrenSize}>
    <ScreenWithHeader {...props} />
  </NavBarHeightProvider>
);

/** A full screen: header, body and footer, clear of the device's edges and of the keyboard. */
export const Screen = Object.assign(FullScreen, {
  NavBar,
  ScrollView: ScrollViewRender,
  FlatList: FlatListRender,
  FlashList: FlashListRender,
  AnimatedFlatList: AnimatedFlatListRender,
  LazyScrollView: LazyScrollViewRender,
  Footer: ScreenFooter,
});
