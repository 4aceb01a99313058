/*
 * Lays out the top bar of a screen: an optional strip above, a row with two sides and a centre,
 * and any children below. The sides are positioned absolutely and take no room in the row, so a
 * hook measures them through refs and returns the padding that keeps the centre clear. The safe
 * inset, the default top content and the screen's tone come from surrounding contexts rather than
 * from props. Which side the close button takes depends on what already fills the left.
 */
import { Foundation, isConsumer } from '@frontend/design-system-core';
import { ChevronBackward, Close } from '@frontend/design-system-icons';
import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '../IconButton';
import { useInsets } from '../Screen/safeArea';
import { ScreenToneContext } from '../Screen/screenContexts';
import { useScreenBackgroundColor } from '../Screen/useScreenBackgroundColor';
import { Text } from '../Text';
import { useTranslation } from '../texts';
import { NavBarContext } from './NavBarContext';
import { NavBarTitle, type NavBarTitleProps } from './NavBarTitle';
import { NAV_BAR_MIN_HEIGHT } from './navBarHeight';
import { useIsTradeTheme } from './useIsTradeTheme';
import { useNavBarCenterComponentPadding } from './useNavBarCenterComponentPadding';

export interface NavBarProps extends Partial<Omit<NavBarTitleProps, 'isConsumer'>> {
  subtitle?: string;
  /**
   * Shows the back button, unless `headerLeft` is given and takes its place.
   */
  onBack?: () => void;
  onClose?: () => void;
  /** These three take the place of the actions and of the title. */
  headerLeft?: ReactNode;
  headerCenter?: ReactNode;
  /**
   * Stands before the close button when that one is on the right, and does not replace it.
   */
  headerRight?: ReactNode;
  /** Above the bar's row. */
  headerTop?: ReactNode;
  /** Keeps clear of the device's status bar. */
  hasSafeArea?: boolean;
  /** Paints the screen's colour, for a bar that lies over content by itself. */
  useClassicBackground?: boolean;
  /** A regulatory notice stands in `headerTop` and needs some room. */
  isGBDisclaimerShown?: boolean;
  /** Below the bar's row, such as a search field. */
  children?: ReactNode;
  testID?: string;
}

/**
 * The remaining props go on to `NavBarTitle`. A `sideRoom` among them has no effect, since the
 * measured padding is set after the spread.
 */
export function NavBar({
  title,
  subtitle,
  onBack,
  onClose,
  headerLeft,
  headerCenter,
  headerRight,
  headerTop,
  hasSafeArea = true,
  useClassicBackground: hasBackground = false,
  isGBDisclaimerShown = false,
  children,
  testID,
  ...titleProps
}: NavBarProps) {
  const { t } = useTranslation();
  const { top } = useInsets();
  // Comes from the nearest provider and is drawn above this bar's own `headerTop`; without a
  // provider it is undefined.
  const { defaultTop } = use(NavBarContext);
  const backgroundColor = useScreenBackgroundColor({ tone: use(ScreenToneContext) });
  // Both refs must stay on the side views, which are rendered even when empty, because the hook
  // measures them again after every render.
  const { centerComponentHorizontalPadding, leftComponentRef, rightComponentRef } =
    useNavBarCenterComponentPadding();
  const actionTone = useIsTradeTheme() ? 'primary' : 'neutral';
  const back = t('designSystem.back');
  const close = t('designSystem.close');

  // Stays undefined without a handler, so neither side shows a close button that does nothing.
  const closeButton = onClose && (
    <IconButton accessibilityLabel={close} icon={Close} tone={actionTone} onPress={onClose} />
  );
  const backButton = onBack && (
    <IconButton
      accessibilityLabel={back}
      icon={ChevronBackward}
      tone={actionTone}
      onPress={onBack}
    />
  );
  // The close action stands where the thumb expects the way back, unless that place is taken.
  const isLeftTaken = Boolean(headerLeft || backButton);
  // With `onClose` alone the close button stands on the left. Once `onBack` is given too, the back
  // button takes the left and the close button moves to the right.
  const left = headerLeft ?? backButton ?? closeButton;

  // `headerCenter` replaces the title only, so a subtitle still shows below it. The title is
  // compared with undefined, so an empty one still renders its heading.
  return (
    <View
      style={[{ paddingTop: hasSafeArea ? top : 0 }, hasBackground && { backgroundColor }]}
      testID={testID}
    >
      {(headerTop || defaultTop) && (
        <View style={isGBDisclaimerShown && styles.notice}>
          {defaultTop}
          {headerTop}
        </View>
      )}
      <View style={styles.row}>
        <View ref={leftComponentRef} style={[styles.side, styles.left]}>
          {left}
        </View>
        <View
          style={[
            { paddingHorizontal: centerComponentHorizontalPadding },
            Boolean(subtitle) && styles.twoLines,
          ]}
        >
          {headerCenter ??
            (title !== undefined && (
              <NavBarTitle
                {...titleProps}
                title={title}
                isConsumer={isConsumer}
                sideRoom={centerComponentHorizontalPadding}
              />
            ))}
          {subtitle && (
            <Text numberOfLines={1} textAlign="center" tone="neutral" type="body3">
              {subtitle}
            </Text>
          )}
        </View>
        <View ref={rightComponentRef} style={[styles.side, styles.right]}>
          {headerRight}
          {isLeftTaken && closeButton}
        </View>
      </View>
      {children}
    </View>
  );
}

/**
 * The sides span the row from top to bottom and so stay centred when two lines make it taller.
 * `start` and `end` swap the sides in right-to-left layouts.
 */
const styles = StyleSheet.create({
  notice: { marginBottom: Foundation.spacing[3] },
  row: { minHeight: NAV_BAR_MIN_HEIGHT, justifyContent: 'center' },
  twoLines: { paddingVertical: Foundation.spacing[2] },
  side: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    // The touch targets of two icons must not overlap.
    gap: Foundation.spacing[6],
    zIndex: 1,
  },
  left: { start: Foundation.spacing[5] },
  right: { end: Foundation.spacing[5] },
});
