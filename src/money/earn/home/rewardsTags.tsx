/*
 * Draws an asset's reward badge from data that was worked out beforehand, with a golden border
 * laid over it when the data asks for one. Nothing is fetched here, which keeps a row of a long
 * list cheap to draw.
 */
import { type Emphasis, readPoints } from '@frontend/design-system-core';
import { Badge, type BadgeProps } from '@frontend/design-system-ui-kit-mobile';
import { memo, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { GoldenBorder } from '../../../customer/membershipStatus';
import type { AssetRewardsBadgeData } from './useAllAssetRewardsBadges';

type TagSize = NonNullable<BadgeProps['size']>;

interface EarnApyTagWithGoldenBorderProps {
  children: ReactNode;
  size?: TagSize;
  style?: StyleProp<ViewStyle>;
}

export const EarnApyTagWithGoldenBorder = ({
  children,
  size = 'sm',
  style,
}: EarnApyTagWithGoldenBorderProps) => (
  <View style={style}>
    {children}
    <GoldenBorder borderRadius={readPoints('badge', 'shape', size)} size={size} />
  </View>
);

interface AssetRewardsAPRBadgeOptimizedProps {
  /**
   * The memo compares props by identity, so the same object has to be passed again for a row to
   * skip its render.
   */
  badgeData: AssetRewardsBadgeData | undefined;
  emphasis?: Emphasis;
  size?: TagSize;
}

/** For long lists, whose badges are made in one pass. */
export const AssetRewardsAPRBadgeOptimized = memo(function AssetRewardsAPRBadgeOptimized({
  badgeData,
  emphasis = 'low',
  size = 'sm',
}: AssetRewardsAPRBadgeOptimizedProps) {
  // Missing data and an empty text are treated alike: the row gets no badge.
  if (!badgeData?.badgeText) return null;
  const { badgeText, badgeTone = 'neutral', hasGoldenBorder } = badgeData;
  const badge = <Badge emphasis={emphasis} size={size} text={badgeText} tone={badgeTone} />;
  return hasGoldenBorder ? <EarnApyTagWithGoldenBorder>{badge}</EarnApyTagWithGoldenBorder> : badge;
});
