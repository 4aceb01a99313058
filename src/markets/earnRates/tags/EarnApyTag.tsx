/*
 * Puts two gates before the badge: the outer component waits for the incremental render, and the
 * inner one then asks whether auto-earn is available. As the inner one is a component of its own,
 * its subscription starts only once the first gate is open.
 */
import { useTap } from '@frontend/app-core';
import { useIsIncrementalRenderLoading } from '@frontend/hooks';
import { memo } from 'react';
import { isAutoEarnAvailable$ } from '../earnObservables';
import { AssetRewardsAPRBadge, type RenderBadgeWrapper } from './AssetRewardsAPRBadge';

interface EarnApyTagProps {
  assetName: string;
  showCheckIcon?: boolean;
  renderWrapper?: RenderBadgeWrapper;
}

const AvailableTag = memo(function AvailableTag({
  assetName,
  showCheckIcon,
  renderWrapper,
}: EarnApyTagProps) {
  // The wrapper is called even without a badge, so that what it draws itself can still appear.
  if (!useTap(isAutoEarnAvailable$)) return renderWrapper?.(null, false) ?? null;
  return <AssetRewardsAPRBadge {...{ showCheckIcon, renderWrapper }} assetTicker={assetName} />;
});

/** The tag in a long list, only for customers to whom auto-earn is open. */
export const EarnApyTag = memo(function EarnApyTag({
  showCheckIcon = true,
  ...props
}: EarnApyTagProps) {
  if (useIsIncrementalRenderLoading()) return props.renderWrapper?.(null, false) ?? null;
  return <AvailableTag {...props} showCheckIcon={showCheckIcon} />;
});
