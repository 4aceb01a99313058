/*
 * Small pieces for the list of markets: a loading row, a star button and a section title. The
 * button reads and changes the stored favourites itself, so a row has to hand it nothing but its
 * market.
 */
import { Star, StarFilled } from '@frontend/design-system-icons';
import { IconButton, ListItem, Text } from '@frontend/design-system-ui-kit-mobile';
import type { ExternalMarket } from '@frontend/zweb-internal-handlers';
import { memo } from 'react';
import { ListAssetIcon } from '../../../markets/markets';
import { useTranslation } from './texts';
import { usePropsFavorites } from './usePropsFavorites';

/**
 * Needs no props, as the labels are given widths instead of texts, so it can be drawn before any
 * market is loaded.
 */
export const PropSkeletonMarketListItem = () => (
  <ListItem
    icon={<ListAssetIcon asset={{ asset: 'BTC', asset_class: 'currency' }} skeleton />}
    verticalPaddingSize="lg"
  >
    <ListItem.Left>
      <ListItem.LeftPrimaryLabel skeleton skeletonWidth={120} />
      <ListItem.SecondaryLabel skeleton skeletonWidth={50} />
    </ListItem.Left>
    <ListItem.Right>
      <ListItem.RightPrimaryLabel skeleton skeletonWidth={50} />
      <ListItem.SecondaryLabel skeleton skeletonWidth={40} />
    </ListItem.Right>
  </ListItem>
);

export const PropFavoriteButton = memo(function PropFavoriteButton({
  market,
}: {
  market: ExternalMarket;
}) {
  const { t } = useTranslation();
  const { isFavorite, toggleFavorite } = usePropsFavorites();
  // Read through the hook, so the star changes although `memo` sees the same market.
  const isMarked = isFavorite(market);
  // The label names what a press will do, the icon what is the case now: a marked market has the
  // filled star and the UNMARK text.
  return (
    <IconButton
      accessibilityLabel={t(`PROPS.MARKETS.${isMarked ? 'UNMARK' : 'MARK'}`, {
        asset: market.base_name ?? market.symbol,
      })}
      emphasis="low"
      icon={isMarked ? StarFilled : Star}
      onPress={() => toggleFavorite(market)}
      size="xs"
      tone="neutral"
    />
  );
});

export const PropSectionHeader = memo(function PropSectionHeader({ title }: { title: string }) {
  return (
    <Text accessibilityRole="header" type="heading5">
      {title}
    </Text>
  );
});
