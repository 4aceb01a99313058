/*
 * Holds the kinds of featured card other than film, all built from the same frame, words and row
 * of actions. They differ in what is pressed: basic, airdrop and asset cards respond as a whole,
 * while single and double cards leave presses to their buttons. Links written by editors go
 * through `useItemCta`, which ties each press to its section, card and side.
 */
import { Foundation } from '@frontend/design-system-core';
import { ArrowTopRight } from '@frontend/design-system-icons';
import { Button, Text } from '@frontend/design-system-ui-kit-mobile';
import type { AssetTab } from '@frontend/explore-content';
import { useHasPassed } from '@frontend/hooks';
import { useOptionalRoute } from '../../../base/navigation';
import { AssetRow, useUnifiedAssetDetailsNavigation } from '../../../markets/markets';
import { type FeaturedSize, readAssets } from '../../content';

import { trackExploreAssetClick } from '../data/tracking';
import { useAirdropDates, useTradeStatusString } from './airdropDates';
import { CardActions, CardText } from './CardText';
import { FeaturedCard } from './FeaturedCard';
import { type FeaturedCmsItem, type FeaturedCta, getCardId } from './model';
import { useSizeConfig } from './sizeConfig';
import { useFeaturedCta } from './useFeaturedCta';

export interface FeaturedItemProps {
  item: FeaturedCmsItem;
  /** Of the section. */
  title: string;
  exploreTab: AssetTab;
  size?: FeaturedSize;
}

/**
 * One shared object, so that a card without a link passes the same reference on every render.
 */
const NO_CTA: FeaturedCta = {};

/**
 * The side picks both the field and the reported position: "left" reads `left_cta` and is reported
 * as "left". `displayedIn` is the section's title, `title` the card's.
 */
function useItemCta({ item, title, exploreTab }: FeaturedItemProps, side: 'left' | 'right') {
  return useFeaturedCta({
    displayedIn: title,
    title: item.title ?? '',
    cta: item[`${side}_cta`] ?? NO_CTA,
    exploreTab,
    cardId: getCardId(item),
    ctaPosition: side,
  });
}

/** The whole card is pressed, so it only looks like a button. */
export const CardButtonFace = ({ text, size }: { text: string; size?: FeaturedSize }) => (
  <Button.Face
    iconEnd={ArrowTopRight}
    renderBackground={({ borderRadius }) => (
      <Button.Background
        backgroundColor={Foundation.color.white['opacity-24']}
        borderRadius={borderRadius}
      />
    )}
    size={useSizeConfig(size).button.size}
    text={text}
    tone="neutral"
  />
);

/**
 * Uses the left link only; a right one in the content is ignored.
 */
export function BasicItem(props: FeaturedItemProps) {
  const { item, size } = props;
  const [onPress, text] = useItemCta(props, 'left');
  return (
    <FeaturedCard item={item} onPress={onPress} size={size}>
      <CardText item={item} size={size} />
      <CardActions size={size}>
        <CardButtonFace size={size} text={text} />
      </CardActions>
    </FeaturedCard>
  );
}

/**
 * Draws nothing when the link gives no press handler, so a double card with one usable link shows
 * one button.
 */
function CtaButton({ side, ...props }: FeaturedItemProps & { side: 'left' | 'right' }) {
  const [onPress, text] = useItemCta(props, side);
  const { size, secondary } = useSizeConfig(props.size).button;
  // The left button looks the same at both sizes. The right one is quieter: low emphasis in the
  // primary tone on a default card, in the neutral tone on a compact one.
  const look = side === 'left' ? { tone: 'primary' as const } : secondary;
  return onPress ? <Button {...look} onPress={onPress} size={size} text={text} /> : null;
}

/** One button that is pressed by itself. */
export const SingleItem = (props: FeaturedItemProps) => (
  <FeaturedCard item={props.item} size={props.size}>
    <CardText item={props.item} size={props.size} />
    <CardActions size={props.size}>
      <CtaButton {...props} side="left" />
    </CardActions>
  </FeaturedCard>
);

/**
 * The card itself gets no `onPress`, so the two buttons do not compete with a press on the whole.
 */
export const DoubleItem = (props: FeaturedItemProps) => (
  <FeaturedCard item={props.item} size={props.size}>
    <CardText item={props.item} size={props.size} />
    <CardActions size={props.size}>
      <CtaButton {...props} side="left" />
      <CtaButton {...props} side="right" />
    </CardActions>
  </FeaturedCard>
);

/** Leads where the editors say, else to the campaign's details. */
export function AirdropItem(props: FeaturedItemProps) {
  const { item, size } = props;
  const [followCta, text] = useItemCta(props, 'left');
  // May be undefined, in which case only the editors' link can make this card respond.
  const openDetails = useOptionalRoute('AirdropDetails');
  const { tradeStart, deadline } = useAirdropDates(item);
  // Worked out on every render because it is a hook, though it is shown only while there is a
  // deadline that has not passed.
  const status = useTradeStatusString(tradeStart, deadline);
  const isOver = useHasPassed(deadline?.getTime());
  const asset = item.airdrop?.airdrop_asset;
  // The editors' link wins. Otherwise both the details route and the campaign's asset are needed;
  // if either is missing, the card can't be pressed and shows no button.
  const onPress = followCta ?? (openDetails && asset ? () => openDetails({ asset }) : undefined);
  return (
    <FeaturedCard item={item} onPress={onPress} size={size}>
      <CardText item={item} size={size} />
      {deadline && !isOver && (
        <Text tone="primary" type="label3">
          {status}
        </Text>
      )}
      {onPress && (
        <CardActions size={size}>
          <CardButtonFace size={size} text={text} />
        </CardActions>
      )}
    </FeaturedCard>
  );
}

/**
 * Ignores the editors' links and leads to the asset's details, with its price row below the words.
 */
export function AssetItem({ item, title, exploreTab, size }: FeaturedItemProps) {
  const { navigateToAsset } = useUnifiedAssetDetailsNavigation();
  // `readAssets` takes a list, so the single untyped value is wrapped, and the first result is the
  // asset if there is one.
  const [asset] = readAssets([item.asset]);
  if (!asset) return null;
  function open() {
    // Repeats the check above because TypeScript does not carry the narrowing into a function
    // declaration.
    if (!asset) return;
    // Not awaited, so the navigation does not wait for tracking.
    trackExploreAssetClick(title, undefined, asset, 'FeaturedAsset', exploreTab);
    navigateToAsset(asset);
  }
  return (
    <FeaturedCard item={item} onPress={open} size={size}>
      <CardText item={item} size={size} />
      <AssetPriceListItem asset={asset} />
    </FeaturedCard>
  );
}

/** The live price on a card of the asset. */
export const AssetPriceListItem = AssetRow;
