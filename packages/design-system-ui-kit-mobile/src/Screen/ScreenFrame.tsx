import { type SpacingProps, useSpacingStyle } from '@frontend/design-system-core';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressShield, useArrival } from '../Arrival';
import { ContainerContext } from '../Container';
import { contentInsets, keepsClearOfBottom } from './contentInsets';
import { FADE_HEIGHT } from './GradientContainer';
import { ScreenBackground } from './ScreenBackground';
import { ClearOfEdges, useInsets } from './safeArea';
import {
  ScreenModalOrNeutralContext,
  type ScreenScrollable,
  ScreenScrollableContext,
  ScreenToneContext,
} from './screenContexts';
import { ScreenListContext } from './screenList';
import { clearOfEdgesOnFocus } from './scrollPadding';
import { usePageColour } from './usePageColour';
import type { ScreenTone } from './useScreenBackgroundColor';
import { useScreenFocus } from './useScreenFocus';
import { useOwnStatusBarStyle } from './useStatusBarStyle';

/** What a screen is told about itself, whatever it is made of. */
export interface PlainScreenProps extends SpacingProps {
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
  testID?: string;
  children?: ReactNode;
}

interface ScreenFrameProps extends PlainScreenProps, Pick<ScreenScrollable, 'scrollOffset'> {
  /** Lies over the upper end of the body. */
  header?: ReactNode;
  navBarHeight?: number;
  footerHeight?: number;
  keyboardAware?: boolean;
  keyboardHeight?: number;
  /** Takes room away from a body that does not scroll. */
  belowBody?: ReactNode;
}

/** Sets out the parts of a screen. */
export function ScreenFrame(props: ScreenFrameProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props, 0, 'padding');
  const {
    header,
    navBarHeight = 0,
    footer,
    footerHeight = 0,
    belowBody,
    scrollable = false,
    scrollOffset,
    tone = 'primary',
    hasSafeArea,
    isModal = false,
    bottomPadding = true,
    keyboardAware = false,
    keyboardHeight = 0,
    testID,
    children,
  } = restProps;
  const safeArea = useInsets();
  const frame = useRef<View>(null);
  useArrival();
  useOwnStatusBarStyle();
  usePageColour();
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
    footerRoom: footerHeight && footerHeight + FADE_HEIGHT - safeArea.bottom,
    keyboardRoom: Math.max(0, keyboardHeight - safeArea.bottom),
  };

  return (
    <ScreenModalOrNeutralContext value={isModal || tone === 'neutral'}>
      <ScreenToneContext value={tone}>
        <ContainerContext value={false}>
          <ScreenScrollableContext value={scrollable ? scroll : undefined}>
            <ScreenBackground ref={frame} tone={tone} style={styles.screen} testID={testID}>
              {header}
              <View style={[styles.body, scrollable ? clearOfEdgesOnFocus(list) : bodyPadding]}>
                <ScreenListContext value={scrollable ? list : undefined}>
                  <ClearOfEdges
                    bottom={isClearOfBottom && !scrollable}
                    top={hasSafeArea === true && !hasHeader}
                  >
                    {children}
                  </ClearOfEdges>
                </ScreenListContext>
                {belowBody}
              </View>
              {footer}
              <PressShield />
            </ScreenBackground>
          </ScreenScrollableContext>
        </ContainerContext>
      </ScreenToneContext>
    </ScreenModalOrNeutralContext>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, body: { flex: 1 } });
