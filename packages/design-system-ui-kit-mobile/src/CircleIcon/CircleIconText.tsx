/*
 * Puts a short text in a `Circle`, taking the colour from it but choosing the font by size here.
 * Text may grow to 1.25 times at most.
 */
import { getFoundationalComponent, type TextType } from '@frontend/design-system-core';
import { Text } from '../Text';
import { Circle, type CircleProps } from './Circle';
import type { CircleIconSize } from './useCircleIconStyles';

export interface CircleIconTextProps extends Omit<CircleProps, 'variant'> {
  text: string;
}

/**
 * A missing size is looked up as `md`, which is also the default in `Circle`; the two have to
 * change together.
 */
const TEXT_TYPES: Record<CircleIconSize, TextType> = {
  xxs: 'label3',
  xs: 'label3',
  sm: 'label3',
  md: 'label2',
  lg: 'heading5',
  xl: 'heading3',
  xxl: 'heading3',
};

/** The circle does not grow with the phone's text size setting. */
const MAX_GROWTH = 1.25;

const FoundationText = getFoundationalComponent(Text);

/** A step's number in a circle. */
export const CircleIconText = ({ text, ...props }: CircleIconTextProps) => (
  <Circle
    {...props}
    renderContent={({ color }) => (
      <FoundationText
        color={color}
        maxFontSizeMultiplier={MAX_GROWTH}
        type={TEXT_TYPES[props.size ?? 'md']}
      >
        {text}
      </FoundationText>
    )}
  />
);
