import { type SpacingProps, useSpacingStyle } from '@frontend/design-system-core';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { PressShield, useArrival } from '../Arrival';
import { NavBar, NavBarHeightProvider, useNavBarHeightContext } from '../NavBar';
import { contentInsets, keepsClearOfBottom } from './contentInsets';
import { Header } from './Header';
import { AboveKeyboard, KeyboardSpace, type ScreenKeyboard } from './keyboardRoom';
import { ScreenBackground } from './ScreenBackground';
import { ScreenFooter } from './ScreenFooter';
import { ScrollViewRender } from './ScrollViewRender';
import { ClearOfEdges, useInsets } from './safeArea';
import {
  ScreenModalOrNeutralContext,
  ScreenScrollableContext,
  ScreenToneContext,
} from './screenContexts';
import { ScreenListContext } from './screenList';
import { type ScreenTone, useScreenBackgroundColor } from './useScreenBackgroundColor';
import { useScreenFocus } from './useScreenFocus';

export interface ScreenProps extends SpacingProps, ScreenKeyboard {
  /** Usually `Screen.NavBar`. */
  header?: ReactNode;
  /** The main actions, which stay in place while the content scrolls. */
  footer?: ReactNode;
  /** The body is one of the scrolling members, such as `Screen.ScrollView`. */
  scrollable?: boolean;
  tone?: ScreenTone;
  /**
   * True keeps the body clear of the status bar even without a header, false leaves both of the
   * device's edges to the body.
   */
  hasSafeArea?: boolean;
  isModal?: boolean;
  /** Room below the content; without it, the content also reaches into the lower safe area. */
  bottomPadding?: boolean;
  showHeaderDivider?: boolean;
  /** The height of what stands below the nav bar's row, to spare the screen a jump. */
  estimatedNavBarChildrenSize?: number;
  testID?: string;
  children?: ReactNode;
}

function ScreenFrame(props: Omit<ScreenProps, 'estimatedNavBarChildrenSize'>) {
  const { spacingStyle, restProps } = useSpacingStyle(props, 0, 'padding');
  const {
    header,
    footer,
    scrollable = false,
    tone = 'primary',
    hasSafeArea,
    isModal = false,
    bottomPadding = true,
    showHeaderDivider,
    keyboardAware = false,
    keyboardHeight = 0,
    testID,
    children,
  } = restProps;
  const safeArea = useInsets();
  const { navBarHeight, setNavBarHeight } = useNavBarHeightContext();
  const backgroundColor = useScreenBackgroundColor({ tone });
  const scrollOffset = useSharedValue(0);
  const frame = useRef<View>(null);
  useArrival();
  useScreenFocus(frame);

  const edges = { bottomPadding, hasFooter: Boolean(footer), hasSafeArea };
  const hasHeader = Boolean(header);
  const insets = contentInsets({
    ...edges,
    hasHeader,
    navBarHeight,
    safeArea,
    scrollable,
    spacing: spacingStyle,
  });
  const isClearOfBottom = keepsClearOfBottom(edges);

  const bodyPadding = {
    paddingTop: insets.top,
    paddingBottom: insets.bottom,
    paddingLeft: insets.left,
    paddingRight: insets.right,
  };
  const scroll = {
    scrollOffset,
    bottomInset: isClearOfBottom || footer ? safeArea.bottom : undefined,
  };
  const list = {
    insets,
    keyboardAware,
    keyboardRoom: Math.max(0, keyboardHeight - safeArea.bottom),
  };

  return (
    <ScreenModalOrNeutralContext value={isModal || tone === 'neutral'}>
      <ScreenToneContext value={tone}>
        <ScreenScrollableContext value={scrollable ? scroll : undefined}>
          <ScreenBackground ref={frame} tone={tone} style={styles.screen} testID={testID}>
            {header && (
              <Header
                showHeaderDivider={showHeaderDivider}
                onHeaderLayout={({ nativeEvent }) => setNavBarHeight(nativeEvent.layout.height)}
              >
                <View style={{ backgroundColor }}>{header}</View>
              </Header>
            )}
            <View style={[styles.body, !scrollable && bodyPadding]}>
              <ScreenListContext value={scrollable ? list : undefined}>
                <ClearOfEdges
                  bottom={isClearOfBottom && !scrollable}
                  top={hasSafeArea === true && !hasHeader}
                >
                  {children}
                </ClearOfEdges>
              </ScreenListContext>
              {keyboardAware && !scrollable && <KeyboardSpace keyboard={restProps} />}
            </View>
            {footer && (
              <AboveKeyboard keyboard={restProps}>
                <ScreenFooter>{footer}</ScreenFooter>
              </AboveKeyboard>
            )}
            <PressShield />
          </ScreenBackground>
        </ScreenScrollableContext>
      </ScreenToneContext>
    </ScreenModalOrNeutralContext>
  );
}

const ScreenWithNavBarHeight = ({ estimatedNavBarChildrenSize, ...props }: ScreenProps) => (
  <NavBarHeightProvider estimatedNavBarChildrenSize={estimatedNavBarChildrenSize}>
    <ScreenFrame {...props} />
  </NavBarHeightProvider>
);

const styles = StyleSheet.create({ screen: { flex: 1 }, body: { flex: 1 } });

/** `Screen` without its lists, for the few screens that are part of the app's start. */
export const PlainScreen = Object.assign(ScreenWithNavBarHeight, {
  NavBar,
  ScrollView: ScrollViewRender,
  Footer: ScreenFooter,
});
