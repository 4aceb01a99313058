import { isRightToLeft } from '@frontend/design-system-core';
import { AnimatedFormattedNumberVDS, Text } from '@frontend/design-system-ui-kit-mobile';
import type { useAssetFormatter } from '@frontend/formatting-core';

interface HeroPriceProps {
  price: number | undefined;
  format: ReturnType<typeof useAssetFormatter>;
  isLoading: boolean;
  isScrubbing: boolean;
}

/** The page's large price. It rolls to each new one, but jumps while a finger chooses the moment. */
export function HeroPrice({ price, format, isLoading, isScrubbing }: HeroPriceProps) {
  if (price === undefined) {
    return (
      <Text skeleton={isLoading} skeletonWidth={200} testID="AssetPrice" type="editorial2">
        {format(price)}
      </Text>
    );
  }
  return (
    <AnimatedFormattedNumberVDS
      align={isRightToLeft() ? 'right' : 'left'}
      animated={!isScrubbing}
      formatter={format}
      noFadeColor
      testID="AssetPrice"
      type="editorial2"
      value={price}
    />
  );
}
