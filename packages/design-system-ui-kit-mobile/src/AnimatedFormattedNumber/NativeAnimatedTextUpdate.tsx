/*
 * Lays a row of single glyphs over the children, which give the view its size, and rolls those
 * that differ from the text before. A new text is noticed during render and stored with its
 * predecessor; the two are compared place by place, and each changed place gets a fresh key, so
 * its animations start by mounting. The row is hidden from screen readers, which leaves the
 * children to speak.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, type TextStyle, View, type ViewProps } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { LeftToRightView } from '../SvgChart/LeftToRightView';
import { changedGlyphs, type GlyphChange } from './splitGlyphs';

export interface NativeAnimatedTextUpdateProps
  extends Pick<ViewProps, 'accessible' | 'accessibilityLabel' | 'testID'> {
  text: string;
  style: TextStyle;
  maxFontSizeMultiplier: number;
  align?: 'left' | 'center' | 'right';
  /** Off, a new text is there at once. */
  animated?: boolean;
  /** The colour in which new digits arrive. */
  animateInColor?: string;
  /** Places are compared from the left. */
  textUpdateStrategy: 'ltr';
  animationVerticalDirection: 'down' | 'up';
  /** From which end the digits begin to move. */
  animationHorizontalDirection: 'ltr' | 'rtl';
  /** Gives the view its size. */
  children: ReactNode;
}

const JUSTIFY = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;
const ROLL_DURATION = 320;
const FLASH_DURATION = 900;
/**
 * Milliseconds between the starts of neighbouring places.
 */
const STAGGER = 24;

/** Draws one line of text whose digits roll from value to value. */
export function NativeAnimatedTextUpdate({
  text,
  style,
  maxFontSizeMultiplier,
  align = 'left',
  animated = true,
  animateInColor,
  animationVerticalDirection,
  animationHorizontalDirection,
  children,
  ...viewProps
}: NativeAnimatedTextUpdateProps) {
  const isMotionReduced = useReducedMotion();
  // The earlier text stays here after the roll, so a render with the same text yields the same
  // glyphs and keys and restarts nothing.
  const [shown, setShown] = useState({ text, previous: text, change: 0 });
  // Setting state during render makes React render again at once, before the children, so the new
  // text is never painted without its roll. The condition ends the loop.
  if (shown.text !== text) {
    const isRolling = animated && !isMotionReduced;
    // With motion off both texts are equal, so no glyph counts as replaced and all are drawn
    // still.
    setShown({ text, previous: isRolling ? shown.text : text, change: shown.change + 1 });
  }
  const glyphs = changedGlyphs(shown.previous, shown.text);
  // Unchanged places count too: from $19 to $240 with "rtl", the 0 starts at once, the 4 after 24
  // ms and the 2 after 48 ms.
  const order = (place: number) =>
    animationHorizontalDirection === 'ltr' ? place : glyphs.length - 1 - place;

  return (
    <LeftToRightView {...viewProps} style={styles.clip}>
      {children}
      <View
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        style={[StyleSheet.absoluteFill, styles.line, { justifyContent: JUSTIFY[align] }]}
      >
        {glyphs.map((glyph, place) => (
          <Glyph
            // A new key starts the movement anew.
            key={glyph.replaced === undefined ? place : `${place}-${shown.change}`}
            {...glyph}
            maxFontSizeMultiplier={maxFontSizeMultiplier}
            style={style}
            flashColor={animateInColor}
            distance={(animationVerticalDirection === 'down' ? -1 : 1) * (style.lineHeight ?? 24)}
            delay={order(place) * STAGGER}
          />
        ))}
      </View>
    </LeftToRightView>
  );
}

/**
 * Draws one place of the line: plain text if nothing changed there, otherwise the new text rolling
 * in while the old one rolls out. An empty replaced text still rolls; only undefined means
 * unchanged.
 */
function Glyph({
  text,
  replaced,
  style,
  maxFontSizeMultiplier,
  flashColor,
  distance,
  delay,
}: GlyphChange & {
  style: TextStyle;
  maxFontSizeMultiplier: number;
  flashColor: string | undefined;
  /** From where the new text comes, in points; the old one leaves on the other side. */
  distance: number;
  delay: number;
}) {
  const textProps = { numberOfLines: 1, maxFontSizeMultiplier };
  if (replaced === undefined) {
    return (
      <Animated.Text {...textProps} style={style}>
        {text}
      </Animated.Text>
    );
  }
  // Filling both ways keeps the new text hidden through its delay and the old one hidden after its
  // end; otherwise the two would show on top of each other.
  const roll = {
    animationDuration: ROLL_DURATION,
    animationDelay: delay,
    animationFillMode: 'both',
    animationTimingFunction: 'ease-out',
  } as const;
  // For "down" with a line height of 24 the distance is -24: the new text comes from above and the
  // old one leaves to 24 below.
  const arrive = { from: { opacity: 0, transform: [{ translateY: distance }] } };
  const leave = { to: { opacity: 0, transform: [{ translateY: -distance }] } };
  // Without a flash colour this runs from the text's own colour to itself and shows nothing.
  const flash = {
    animationName: { from: { color: flashColor ?? style.color }, to: { color: style.color } },
    animationDuration: FLASH_DURATION,
    animationDelay: delay,
    animationFillMode: 'both',
  } as const;
  return (
    <View>
      <Animated.View style={{ ...roll, animationName: arrive }}>
        <Animated.Text {...textProps} style={[style, flash]}>
          {text}
        </Animated.Text>
      </Animated.View>
      <Animated.View style={[styles.leaving, { ...roll, animationName: leave }]}>
        <Animated.Text {...textProps} style={style}>
          {replaced}
        </Animated.Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  line: { flexDirection: 'row' },
  leaving: { position: 'absolute', left: 0, top: 0 },
});
