/*
 * Shows the medal picture for a leading rank in a square of fixed size.
 */
import { Foundation } from '@frontend/design-system-core';
import { Image, type ImageSourcePropType, View } from 'react-native';
import { useTranslation } from '../texts';

/**
 * Typed by number, so a lookup can miss at run time although the type doesn't say so.
 */
const MEDALS: Readonly<Record<number, ImageSourcePropType>> = {
  1: require('./medals/Rank_1_600x600_light_dark.webp'),
  2: require('./medals/Rank_2_600x600_light_dark.webp'),
  3: require('./medals/Rank_3_600x600_light_dark.webp'),
};

const LENGTH = Foundation.spacing[7];
const square = { width: LENGTH, height: LENGTH };

/** There are three; any other rank leaves the place empty. */
export function LeaderboardRankMedal({ rank }: { rank: number }) {
  const { t } = useTranslation();
  const source = MEDALS[rank];
  // The empty square keeps the column's width and height, so rows stay aligned.
  if (!source) return <View style={square} />;
  return (
    <Image
      accessibilityLabel={t('loyalty.leaderboard.medal.accessibilityLabel', { rank })}
      source={source}
      style={square}
    />
  );
}
