import { isRightToLeft } from '@frontend/design-system-core';
import { AnimatedFormattedNumberVDS, Text } from '@frontend/design-system-ui-kit-mobile';
import type { useAssetFormatter } from '@frontend/formatting-core';

/** With more, as in pesos, a large line would be wider than a small phone. */
const MAX_LARGE_LENGTH = 15;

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
      type={format(price).length > MAX_LARGE_LENGTH ? 'editorial3' : 'editorial2'}
      value={price}
    />
  );
}
