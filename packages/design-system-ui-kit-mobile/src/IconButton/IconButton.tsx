/*
 * Draws a round, pressable icon whose touch area can be larger than what is seen.
 * `iconButtonStyle` turns size, emphasis and tone into lengths and colours for the current theme.
 * `IconButton` takes the spacing props off first, then places a circle with the background inside
 * a touchable frame. While loading, a spinner takes the icon's place with the same size and
 * colour, so the button keeps its dimensions.
 */
import {
  type ColorThemeName,
  type Emphasis,
  ICON_SIZE,
  isPro,
  readColor,
  readPoints,
  type SpacingProps,
  type Tone,
  toneColorKey,
  useSpacingStyle,
  useTheme,
} from '@frontend/design-system-core';
import { StyleSheet, View } from 'react-native';
import { ALIGN_SELF_MAP, type AlignSelf } from '../Layout';
import { LoadingSpinner } from '../LoadingSpinner';
import { IconSlot, type IconSource, MIN_TOUCH_TARGET, touchTargetStyle } from '../primitives';
import { Touchable, type TouchableProps } from '../Touchable';

export type IconButtonSize = 'xxs' | 'xs' | 'sm' | 'md' | 'lg' | 'xl' | 'xxl';

export interface IconButtonProps
  extends SpacingProps,
    Pick<
      TouchableProps,
      'accessibilityHint' | 'accessibilityLabel' | 'hitSlop' | 'onPress' | 'testID'
    > {
  icon: IconSource;
  size?: IconButtonSize;
  emphasis?: Emphasis;
  tone?: Tone;
  disabled?: boolean;
  loading?: boolean;
  alignSelf?: AlignSelf;
  /** For controls of the Pro app that float over content. */
  proHasBlurBackground?: boolean;
}

/** Without emphasis the button is as large as its icon; otherwise the icon stands in a circle. */
function iconButtonStyle(
  theme: ColorThemeName,
  { size, emphasis, tone }: { size: IconButtonSize; emphasis: Emphasis; tone: Tone },
) {
  const key = toneColorKey(tone);
  if (emphasis === 'none') {
    const iconSize = ICON_SIZE[size];
    return {
      iconSize,
      length: iconSize,
      contentColor: readColor('TYPE&ICONS', theme, key),
      backgroundColor: 'transparent',
    };
  }
  const iconSize = readPoints('icon-circle', 'spacing', `${size}/icon-size`);
  // The `vertical` padding counts twice, above and below the icon: an icon of 20 with a padding of
  // 10 gives a circle of 40.
  return {
    iconSize,
    length: iconSize + 2 * readPoints('icon-circle', 'spacing', `${size}/vertical`),
    contentColor: readColor('icon-circle', theme, `content-${emphasis}-${key}`),
    backgroundColor: readColor('icon-circle', theme, `${emphasis}-${key}`),
  };
}

/** A button that shows only an icon: say with `accessibilityLabel` what it does. */
export function IconButton(props: IconButtonProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const {
    icon,
    size = 'md',
    emphasis = 'none',
    tone = 'primary',
    disabled = false,
    loading = false,
    alignSelf,
    proHasBlurBackground = false,
    ...touchableProps
  } = restProps;
  const theme = useTheme();
  const look = iconButtonStyle(theme, { size, emphasis, tone });
  const { length, contentColor } = look;
  // The frame grows to the minimum touch target while the circle keeps `length`. If the minimum
  // were 44, a bare icon of 24 would be drawn at 24 inside a frame of 44; a circle of 56 would get
  // a frame of 56.
  const frameLength = Math.max(length, MIN_TOUCH_TARGET);
  // Glass replaces the background of any emphasis, even the transparent one of "none", but the
  // icon keeps the colour of its emphasis. Outside the Pro app the prop changes nothing.
  const backgroundColor =
    isPro && proHasBlurBackground ? readColor('container', theme, 'glass') : look.backgroundColor;

  // The caller's props are spread first so that those set here win. Loading blocks presses just as
  // `disabled` does, yet only `disabled` dims the button.
  return (
    <Touchable
      {...touchableProps}
      aria-busy={loading || undefined}
      activeScale={0.94}
      activeOpacity={0.7}
      disabled={disabled || loading}
      style={[
        touchTargetStyle(spacingStyle, { width: length, height: length }),
        { width: frameLength, height: frameLength, borderRadius: frameLength / 2 },
        alignSelf && { alignSelf: ALIGN_SELF_MAP[alignSelf] },
        disabled && styles.disabled,
      ]}
    >
      <View
        style={[
          styles.circle,
          { width: length, height: length, borderRadius: length / 2, backgroundColor },
        ]}
      >
        <IconSlot
          icon={loading ? LoadingSpinner : icon}
          color={contentColor}
          size={look.iconSize}
        />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.4 },
});
