/*
 * Turns typed text into the parts that `HeroAmount` draws, inside an animated view that moves the
 * figure as a whole. Emptiness is judged by the text itself: "" is drawn as a faint zero, while a
 * typed "0" is drawn strong.
 */
import type { AssetFormatter } from '@frontend/formatting-core';
import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';
import { HeroAmount, type HeroAmountProps } from './HeroAmount';
import { toHeroParts } from './heroParts';

interface TypedFigureProps extends Pick<HeroAmountProps, 'hasCaret' | 'testID'> {
  text: string;
  format: AssetFormatter;
  /** Of `useShake`. */
  style?: ComponentProps<typeof Animated.View>['style'];
}

/** The large figure of an amount being typed, which can shake. */
export const TypedFigure = ({ text, format, style, hasCaret = true, testID }: TypedFigureProps) => (
  <Animated.View style={style}>
    <HeroAmount
      hasCaret={hasCaret}
      isEmpty={text === ''}
      parts={toHeroParts(text, format)}
      testID={testID}
    />
  </Animated.View>
);
