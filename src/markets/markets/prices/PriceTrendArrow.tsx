import type { SpacingProps, Tone } from '@frontend/design-system-core';
import { ArrowDownRight, ArrowTopRight } from '@frontend/design-system-icons';
import type { ComponentProps } from 'react';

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
  if (tone !== 'positive' && tone !== 'negative') return null;
  const Arrow = tone === 'positive' ? ArrowTopRight : ArrowDownRight;
  return <Arrow size={size} spacingTop={spacingTop} tone={disabled ? 'dimmed' : tone} />;
}
