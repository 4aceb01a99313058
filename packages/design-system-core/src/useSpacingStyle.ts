import { useMemo } from 'react';
import { followLayoutDirection } from './followLayoutDirection';
import { Foundation, type SpacingStep } from './foundation';
import type { Side, SpacingMode, SpacingStyle } from './spacingStyle';

export type SpacingValue = SpacingStep | 'bleed';

export interface SpacingProps {
  spacing?: SpacingValue;
  spacingHorizontal?: SpacingValue;
  spacingVertical?: SpacingValue;
  spacingTop?: SpacingValue;
  spacingBottom?: SpacingValue;
  spacingStart?: SpacingValue;
  spacingEnd?: SpacingValue;
}

export type Bleed = number | { horizontal?: number; vertical?: number };

function toPoints(value: SpacingValue | undefined, bleed: number): number | undefined {
  if (value === 'bleed') return -bleed;
  return typeof value === 'number' ? Foundation.spacing[value] : undefined;
}

export function spacingToStyle(
  props: SpacingProps,
  bleed: Bleed = 0,
  mode: SpacingMode = 'margin',
): SpacingStyle {
  const { horizontal = 0, vertical = 0 } =
    typeof bleed === 'number' ? { horizontal: bleed, vertical: bleed } : bleed;
  const { spacing, spacingHorizontal, spacingVertical } = props;
  const sides: [Side, number | undefined][] = [
    // A step of 0 falls through to the wider property, so these are not `??`.
    ['Top', toPoints(props.spacingTop || spacingVertical || spacing, vertical)],
    ['Bottom', toPoints(props.spacingBottom || spacingVertical || spacing, vertical)],
    ['Left', toPoints(props.spacingStart || spacingHorizontal || spacing, horizontal)],
    ['Right', toPoints(props.spacingEnd || spacingHorizontal || spacing, horizontal)],
  ];
  const style: SpacingStyle = {};
  for (const [side, points] of sides) if (points) style[`${mode}${side}`] = points;
  return style;
}

/** Takes the spacing properties out of a component's properties and turns them into a style. */
export function useSpacingStyle<Props extends SpacingProps>(
  props: Props,
  bleed?: Bleed,
  mode?: SpacingMode,
): { spacingStyle: SpacingStyle; restProps: Omit<Props, keyof SpacingProps> } {
  const {
    spacing,
    spacingHorizontal,
    spacingVertical,
    spacingTop,
    spacingBottom,
    spacingStart,
    spacingEnd,
    ...restProps
  } = props;
  const spacingStyle = useMemo(
    () =>
      followLayoutDirection(
        spacingToStyle(
          {
            spacing,
            spacingHorizontal,
            spacingVertical,
            spacingTop,
            spacingBottom,
            spacingStart,
            spacingEnd,
          },
          bleed,
          mode,
        ),
      ),
    [
      spacing,
      spacingHorizontal,
      spacingVertical,
      spacingTop,
      spacingBottom,
      spacingStart,
      spacingEnd,
      bleed,
      mode,
    ],
  );
  return { spacingStyle, restProps };
}
