/*
 * Wraps the shared moving highlight so that it takes its font, line height and colours from the
 * design system. The caller gives the width.
 */
import {
  type TextType,
  type Tone,
  useTextColor,
  useTheme,
  useTypeStyle,
  vdsVariables,
} from '@frontend/design-system-core';
import { ShimmerText as MovingHighlight } from '../../../components/ShimmerText';

interface ShimmerTextProps {
  type: TextType;
  tone: Tone;
  width: number;
  children: string;
}

/** One line of the design system's text, crossed by a dimmed highlight. */
export function ShimmerText({ type, tone, width, children }: ShimmerTextProps) {
  const style = useTypeStyle(type);
  const text = useTextColor({ tone });
  const middle = vdsVariables['TYPE&ICONS'][useTheme()].color.dimmed;
  // The band starts and ends in the text's own colour, so it has no hard edge. The hooks have
  // already resolved the theme, hence the same colours for light and dark.
  const colors = { text, shimmer: { start: text, middle, end: text } };
  return (
    <MovingHighlight
      colors={{ light: colors, dark: colors }}
      direction="ltr"
      duration={2}
      height={style.lineHeight}
      highlightWidth={24}
      style={style}
      width={width}
    >
      {children}
    </MovingHighlight>
  );
}
