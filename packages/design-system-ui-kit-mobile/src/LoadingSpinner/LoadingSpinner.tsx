/*
 * Draws a quarter arc that turns over a faint full ring. The themed layer resolves a tone and a
 * size name to a colour and points, and the foundation layer draws from those plain values. The
 * exported component joins the two.
 */
import {
  Circle,
  createComponentWithFoundation,
  ICON_SIZE,
  Path,
  readColor,
  type SizeName,
  type SpacingProps,
  Svg,
  type Tone,
  toneColorKey,
  useSpacingStyle,
  useTheme,
} from '@frontend/design-system-core';
import type { ViewProps } from 'react-native';
import { KeyframesView, keyframes } from '../primitives';
import { useTranslation } from '../texts';

export interface FoundationLoadingSpinnerProps extends SpacingProps, Omit<ViewProps, 'style'> {
  color: string;
  /** In layout points. */
  size: number;
}

export interface LoadingSpinnerProps
  extends Omit<FoundationLoadingSpinnerProps, 'color' | 'size'>,
    Partial<Pick<FoundationLoadingSpinnerProps, 'color'>> {
  tone?: Tone;
  /** A size of the icon scale, or points. */
  size?: SizeName | number;
}

/**
 * A full turn at a steady pace ends at the angle where it began, so the endless repeat shows no
 * jump.
 */
const rotation = keyframes({
  animationName: {
    from: { transform: [{ rotate: '0deg' }] },
    to: { transform: [{ rotate: '360deg' }] },
  },
  animationDuration: 800,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
});

/**
 * Shared by ring and arc. At a radius of 9 the stroke reaches 9 + 1.25 = 10.25 from the centre,
 * inside the 12 that the view box allows.
 */
const stroke = { fill: 'none', strokeWidth: 2.5, strokeLinecap: 'round' } as const;

function FoundationSpinner(props: FoundationLoadingSpinnerProps) {
  const { t } = useTranslation();
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const { color, size, ...viewProps } = restProps;
  // `viewProps` come after the label and role, so a caller may replace both. The arc runs
  // clockwise from the top of the ring (12, 3) to its right side (21, 12).
  return (
    <KeyframesView
      aria-label={t('designSystem.loading')}
      role="progressbar"
      {...viewProps}
      style={[{ width: size, height: size }, rotation, spacingStyle]}
    >
      <Svg width={size} height={size} viewBox="0 0 24 24">
        <Circle {...stroke} cx={12} cy={12} r={9} stroke={color} strokeOpacity={0.2} />
        <Path {...stroke} d="M12 3a9 9 0 0 1 9 9" stroke={color} />
      </Svg>
    </KeyframesView>
  );
}

function ThemedSpinner({ tone = 'brand', size = 'md', ...props }: LoadingSpinnerProps) {
  const color = readColor('TYPE&ICONS', useTheme(), toneColorKey(tone));
  const points = typeof size === 'number' ? size : ICON_SIZE[size];
  // `props` comes last, so a given `color` wins over the tone.
  return <FoundationSpinner color={color} size={points} {...props} />;
}

/** Says that something is being worked on. It fits wherever an icon does. */
export const LoadingSpinner = createComponentWithFoundation(ThemedSpinner, FoundationSpinner);
