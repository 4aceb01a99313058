/*
 * Turns a tone into a trend arrow: the tone picks the icon and its colour, and `useTrendName`
 * supplies the props of the wrapper. `disabled` dims the colour but keeps the direction.
 */
import type { SpacingProps, Tone } from '@frontend/design-system-core';
import { ArrowDownRight, ArrowTopRight } from '@frontend/design-system-icons';
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import type { ComponentProps } from 'react';
import { useTrendName } from './useTrendName';

interface PriceTrendArrowProps extends Pick<SpacingProps, 'spacingTop'> {
  tone: Tone;
  size?: ComponentProps<typeof ArrowTopRight>['size'];
  disabled?: boolean;
}

/** Points up for a gain and down for a loss; any other tone has no arrow. */
export function PriceTrendArrow({
  tone,
  size = 'xxs',
  disabled,
  spacingTop,
}: PriceTrendArrowProps) {
  // Called before the early return, as React needs the same hooks on every render, even when the
  // tone changes.
  const name = useTrendName(tone);
  if (tone !== 'positive' && tone !== 'negative') return null;
  const Arrow = tone === 'positive' ? ArrowTopRight : ArrowDownRight;
  return (
    <Layout {...name} spacingTop={spacingTop}>
      <Arrow size={size} tone={disabled ? 'dimmed' : tone} />
    </Layout>
  );
}
