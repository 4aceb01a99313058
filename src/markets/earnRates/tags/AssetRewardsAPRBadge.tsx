import { useTap } from '@frontend/app-core';
import { CheckSmall } from '@frontend/design-system-icons';
import { Badge, type BadgeProps } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { assetRate$, isEarning$ } from '../earnObservables';
import { useFormatRate } from '../rates/useFormatRate';

/** Draws what surrounds the badge; without a badge the content is `null`. */
export type RenderBadgeWrapper = (badge: ReactNode, isShown: boolean) => ReactNode;

interface AssetRewardsAPRBadgeProps {
  assetTicker: string;
  size?: BadgeProps['size'];
  /** Marks an asset that earns already. */
  showCheckIcon?: boolean;
  renderWrapper?: RenderBadgeWrapper;
}

/** What an asset earns, or could; nothing where it can't. */
export function AssetRewardsAPRBadge({
  assetTicker,
  size = 'sm',
  showCheckIcon = false,
  renderWrapper,
}: AssetRewardsAPRBadgeProps) {
  const formatRate = useFormatRate();
  const range = useTap(assetRate$(assetTicker));
  const isEarning = useTap(isEarning$(assetTicker));
  const badge = range ? (
    <Badge
      emphasis="low"
      iconLeft={showCheckIcon && isEarning ? CheckSmall : undefined}
      size={size}
      text={formatRate(range)}
      tone="positive"
    />
  ) : null;
  return renderWrapper ? renderWrapper(badge, badge !== null) : badge;
}
