/*
 * Draws the card of a picked item, either alone or beside a forward button. The paired form sets
 * `isPairedWithCTA`, on which the card drops its own padding, fills the height of the row and cuts
 * its texts to one line, so that the button keeps its room. Both components ask `useIsNarrow`
 * themselves, so the spacing inside the card and the gap to the button shrink together.
 */
import { useIsNarrow } from '@frontend/design-system-core';
import { ArrowForward, ChevronDownSmall, ChevronForwardSmall } from '@frontend/design-system-icons';
import { Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type {
  SelectedItemCardProps,
  SelectedItemCardWithForwardCTAProps,
} from '@frontend/funding-sdk';
import { SDKIcon } from '../icons/SDKIcon';
import { IconButton } from '../inputs/controls';

export function SelectedItemCard({
  itemTitle,
  itemDescription,
  itemIcon,
  onPress,
  leadsOn,
  isPairedWithCTA = false,
}: SelectedItemCardProps & { isPairedWithCTA?: boolean }) {
  // A title alone gets the larger padding, two texts the smaller one. Neither counts in a pair,
  // where the inner layout does the spacing.
  const paddingSize = itemTitle && itemDescription ? 'sm' : 'md';
  const Chevron = leadsOn ? ChevronForwardSmall : ChevronDownSmall;
  // Beside the button, a narrow screen has room for the words only.
  const isTight = useIsNarrow() && isPairedWithCTA;
  const pairedSpacing = isTight ? 4 : 5;
  // `undefined` sets no limit. A title without a description may wrap even in a pair, as it has
  // the second line to itself.
  const oneLine = isPairedWithCTA ? 1 : undefined;
  return (
    <Card
      accessibilityLabel={[itemTitle, itemDescription].filter(Boolean).join(', ')}
      fullHeight={isPairedWithCTA}
      onPress={onPress}
      paddingSize={isPairedWithCTA ? 'none' : paddingSize}
    >
      <Layout
        align="center"
        gap={isTight ? 1 : 4}
        grow={isPairedWithCTA}
        horizontal
        spacingHorizontal={isPairedWithCTA ? pairedSpacing : 0}
      >
        {itemIcon && !isTight && <SDKIcon icon={itemIcon} size="lg" />}
        <Layout flex>
          <Text numberOfLines={itemDescription ? oneLine : undefined} type="label1">
            {itemTitle}
          </Text>
          {itemDescription ? (
            <Text numberOfLines={oneLine} tone="neutral" type="body2">
              {itemDescription}
            </Text>
          ) : null}
        </Layout>
        {onPress && <Chevron size="sm" tone="neutral" />}
      </Layout>
    </Card>
  );
}

/**
 * `isPairedWithCTA` comes after the card's props, so they can't switch it off, while `buttonProps`
 * come last and may replace the look given here.
 */
export const SelectedItemCardWithForwardCTA = ({
  cardProps,
  buttonProps,
}: SelectedItemCardWithForwardCTAProps) => (
  <Layout gap={useIsNarrow() ? 4 : 5} horizontal>
    <Layout flex>
      <SelectedItemCard {...cardProps} isPairedWithCTA />
    </Layout>
    {/* A larger one would leave no room for the name beside it. */}
    <IconButton emphasis="high" icon={ArrowForward} size="xl" tone="primary" {...buttonProps} />
  </Layout>
);
