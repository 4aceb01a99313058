import type { AssetReference } from '@frontend/trading-utils';
import Animated, { FadeIn } from 'react-native-reanimated';
import { SquareAssetCard, type SquareAssetCardProps, useSquareSize } from './SquareAssetCard';

/** One of a grid of assets. */
export const AssetCard = <Asset extends AssetReference>(
  props: Pick<SquareAssetCardProps<Asset>, 'asset' | 'onPress' | 'onLongPress' | 'isLoading'>,
) => (
  <Animated.View entering={FadeIn.duration(250)}>
    <SquareAssetCard {...props} squareSize={useSquareSize()} variant="grid" />
  </Animated.View>
);
