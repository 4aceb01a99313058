/*
 * Draws a text button in three forms: a pressable one, a placeholder, and a face that takes no
 * presses itself. All three get colours and measures from `useButtonStyle` and pass them as one
 * `look` to the shared content, so text, icons and surface agree. The pressable form swaps
 * emphasis and tone before that lookup when it is disabled, and lays a spinner over the hidden
 * content while loading. The background is drawn first and fills the frame behind the content.
 */
import {
  type ButtonSize,
  type Emphasis,
  getFoundationalComponent,
  isPro,
  readColor,
  type SpacingProps,
  type Tone,
  useSpacingStyle,
  useTheme,
  useTypeStyle,
} from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ALIGN_SELF_MAP, type AlignSelf } from '../Layout';
import { LoadingSpinner } from '../LoadingSpinner';
import { IconSlot, type IconSource, touchTargetStyle } from '../primitives';
import { Skeleton } from '../Skeleton';
import { Text } from '../Text';
import { Touchable, type TouchableProps } from '../Touchable';
import { ButtonBackground, type ButtonBackgroundProps } from './ButtonBackground';
import { useButtonStyle } from './useButtonStyle';

export interface ButtonProps
  extends SpacingProps,
    Pick<TouchableProps, 'accessibilityHint' | 'accessibilityLabel' | 'onPress' | 'testID'> {
  text: string;
  size?: ButtonSize;
  emphasis?: Emphasis;
  tone?: Tone;
  iconStart?: IconSource;
  iconEnd?: IconSource;
  /** Busy: a spinner covers the label, and presses do nothing. */
  loading?: boolean;
  disabled?: boolean;
  fullWidth?: boolean;
  /**
   * Wins over `fullWidth`, which only supplies `stretch` as the default.
   */
  alignSelf?: AlignSelf;
  /** Without a surface: its text, not its touchable frame, lines up with what stands above or below. */
  flush?: 'start' | 'end';
  skeleton?: boolean;
  /**
   * Called as a plain function during render and not mounted as a component, so a hook used
   * directly in it would count among the button's own hooks. It gets the colour and radius already
   * resolved, and isn't called for a skeleton.
   */
  renderBackground?: (props: ButtonBackgroundProps) => ReactNode;
  /** For controls of the Pro app that float over content. */
  proHasBlurBackground?: boolean;
}

const FoundationText = getFoundationalComponent(Text);
const FoundationSpinner = getFoundationalComponent(LoadingSpinner);

interface ContentProps extends Pick<ButtonProps, 'text' | 'iconStart' | 'iconEnd'> {
  /**
   * Resolved by the parent and passed down, so that the content shows the same disabled colours as
   * the background and the styles are looked up once.
   */
  look: ReturnType<typeof useButtonStyle>;
  /**
   * Makes the content transparent but leaves it in the layout, so the button keeps its size.
   */
  isHidden?: boolean;
}

const Content = ({ look, text, iconStart, iconEnd, isHidden }: ContentProps) => (
  <View
    style={[
      styles.content,
      {
        gap: look.gap,
        paddingHorizontal: look.paddingHorizontal,
        paddingVertical: look.paddingVertical,
      },
      isHidden && styles.hidden,
    ]}
  >
    {iconStart && <IconSlot icon={iconStart} color={look.contentColor} size={look.iconSize} />}
    <FoundationText
      type={look.textType}
      color={look.contentColor}
      textAlign="center"
      flexShrink={1}
    >
      {text}
    </FoundationText>
    {iconEnd && <IconSlot icon={iconEnd} color={look.contentColor} size={look.iconSize} />}
  </View>
);

type FaceProps = Pick<
  ButtonProps,
  'text' | 'size' | 'emphasis' | 'tone' | 'iconStart' | 'iconEnd' | 'renderBackground'
>;

/** Looks like a button, on a card that is pressed as a whole. */
function ButtonFace({
  size = 'lg',
  emphasis = 'high',
  tone = 'primary',
  renderBackground = ButtonBackground,
  ...content
}: FaceProps) {
  // There is no disabled or loading state here: emphasis and tone go into the lookup as given.
  const look = useButtonStyle({ size, emphasis, tone });
  const { backgroundColor, borderRadius } = look;
  return (
    <View style={styles.face}>
      {renderBackground({ backgroundColor, borderRadius })}
      <Content {...content} look={look} />
    </View>
  );
}

function ThemedButton(props: ButtonProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const {
    text,
    size = 'lg',
    emphasis = 'high',
    tone = 'primary',
    iconStart,
    iconEnd,
    loading = false,
    disabled = false,
    fullWidth = false,
    alignSelf = fullWidth ? 'stretch' : undefined,
    flush,
    skeleton = false,
    renderBackground = ButtonBackground,
    proHasBlurBackground = false,
    ...touchableProps
  } = restProps;
  // Read on each render, even where it goes unused, because `useTheme` is a hook and can't depend
  // on a condition.
  const glassColor = readColor('container', useTheme(), 'glass');
  // A disabled button keeps the emphasis `none`, and any other becomes `medium`. So `high` with
  // `primary` is looked up as `medium` with `dimmed`. Loading alone changes neither, and the
  // button keeps its colours while it is busy.
  const disabledEmphasis = emphasis === 'none' ? 'none' : 'medium';
  const look = useButtonStyle({
    size,
    emphasis: disabled ? disabledEmphasis : emphasis,
    tone: disabled ? 'dimmed' : tone,
  });
  const { borderRadius, contentColor, iconSize, paddingHorizontal, paddingVertical, textType } =
    look;
  // Computed from the text style and not measured, so it is known on the first render. A line
  // height of 24 with a vertical padding of 12, for instance, gives 24 + 2 × 12 = 48.
  const height = useTypeStyle(textType).lineHeight + 2 * paddingVertical;
  // The negative margin cancels the content's own padding on that side: with a horizontal padding
  // of 16, `flush="start"` sets `marginStart` to -16 and the text starts at the parent's edge.
  const alignment = [
    alignSelf && { alignSelf: ALIGN_SELF_MAP[alignSelf] },
    flush && { [flush === 'start' ? 'marginStart' : 'marginEnd']: -paddingHorizontal },
  ];
  const content = (
    <Content {...{ look, text, iconStart, iconEnd }} isHidden={loading || skeleton} />
  );

  // This return must stay below the hooks above. If it came before them, switching `skeleton`
  // would change the number of hooks between renders, which React doesn't allow.
  if (skeleton) {
    return <Skeleton style={[{ borderRadius }, alignment, spacingStyle]}>{content}</Skeleton>;
  }
  // The label stands before the spread, so a caller's `accessibilityLabel` replaces the text.
  // `disabled` and `aria-busy` stand after it, so the spread props can't undo them.
  return (
    <Touchable
      accessibilityLabel={text}
      {...touchableProps}
      aria-busy={loading || undefined}
      activeOpacity={0.85}
      activeScale={0.98}
      disabled={disabled || loading}
      // The keyboard's focus ring follows the corners.
      style={[touchTargetStyle(spacingStyle, { height }), { borderRadius }, alignment]}
    >
      <View>
        {renderBackground({
          backgroundColor: isPro && proHasBlurBackground ? glassColor : look.backgroundColor,
          borderRadius,
        })}
        {content}
        {loading && (
          <View style={[StyleSheet.absoluteFill, styles.spinner]}>
            <FoundationSpinner color={contentColor} size={iconSize} />
          </View>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  face: { alignSelf: 'flex-start' },
  hidden: { opacity: 0 },
  spinner: { alignItems: 'center', justifyContent: 'center' },
});

/** The themed text button. */
export const Button = Object.assign(ThemedButton, {
  Background: ButtonBackground,
  Face: ButtonFace,
});
