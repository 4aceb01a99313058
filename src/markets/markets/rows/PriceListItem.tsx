/*
 * Builds the rows of a market list on top of `AssetRow`, filling its subtitle with a second line:
 * a label, then one detail, or the yield tag where there is no detail. The row picks out the props
 * it handles itself and passes the rest on to that line as one object, so a field added to the
 * line's props reaches it without a change to the row. Skeletons that take the same padding props
 * stand in for a single row or for a whole list.
 */
import { type Tone, useAppDimensions } from '@frontend/design-system-core';
import {
  Divider,
  Layout,
  ListItem,
  type ListItemProps,
} from '@frontend/design-system-ui-kit-mobile';
import { getCommonAssetName, useFormattedAsset } from '@frontend/formatting-core';
import type { AssetLike } from '@frontend/trade-foundation';
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DelayRenderUntilFocused } from '../../../components/DelayRenderUntilFocused';
import { EarnApyTag } from '../../earnRates';
import { AssetRow, type AssetRowProps } from './AssetRow';

/** Of what can follow the label, only the first that is given shows. */
interface SecondaryLineProps {
  asset: AssetLike;
  /**
   * Replaces the common name of the asset. An empty string counts as given and leaves the label
   * blank.
   */
  leftSecondaryLabelText?: string;
  leftSecondaryLabelTone?: Tone;
  amount?: string;
  volumeText?: string;
  volumeChangeBadge?: ReactNode;
  extra?: ReactNode;
  /**
   * Asks for the yield tag, which gives way to an amount, a volume, a badge or an extra.
   */
  aprBadge?: boolean;
  /** Puts the yield tag below the label. */
  stacksAprBadge?: boolean;
}

/**
 * A component of its own, since it calls a hook and the second line renders it only when there is
 * an amount.
 */
function Amount({ amount, asset }: { amount: string; asset: string }) {
  const text = `• ${useFormattedAsset(amount, asset)}`;
  return <ListItem.SecondaryLabel type="body3">{text}</ListItem.SecondaryLabel>;
}

/** In points, for text of the usual size. */
const LINE_HEIGHT = 20;

function SecondaryLine({ asset: { asset }, amount, volumeText, ...props }: SecondaryLineProps) {
  // The order sets the precedence: with both an amount and a volume, the amount shows. An empty
  // string falls through to the next candidate, while an element counts as given even if it
  // renders nothing. An empty result becomes null further down, because React Native raises an
  // error for bare text outside a text component.
  const detail =
    (amount && <Amount amount={amount} asset={asset} />) ||
    (volumeText && <ListItem.SecondaryLabel type="body3">{volumeText}</ListItem.SecondaryLabel>) ||
    props.volumeChangeBadge ||
    props.extra;
  const hasYieldTag = !detail && props.aprBadge;
  // Without a tag to place, the stacking flag changes nothing and the line stays horizontal.
  const isStacked = hasYieldTag && props.stacksAprBadge;
  // Follows the text size of the user: at a font scale of 1.5 the line may be 30 points high. A
  // tag that wraps lands below that limit and is clipped, while the label stays in view.
  const maxHeight = LINE_HEIGHT * useAppDimensions().fontScale;
  return (
    <Layout
      align={isStacked ? 'start' : 'center'}
      alignSelf="stretch"
      gap={2}
      horizontal={!isStacked}
      // Beside a long price, the tag would be cut to "1.…": it drops out of sight as a whole.
      style={hasYieldTag && !isStacked && { maxHeight, overflow: 'hidden' }}
      wrap={hasYieldTag && !isStacked}
    >
      <ListItem.SecondaryLabel
        flexShrink={hasYieldTag ? 0 : undefined}
        type="body3"
        tone={props.leftSecondaryLabelTone}
      >
        {props.leftSecondaryLabelText ?? getCommonAssetName(asset)}
      </ListItem.SecondaryLabel>
      {detail || null}
      {/* It comes late, and a line of its own would move the rows below. */}
      {hasYieldTag && (
        <View style={styles.tag}>
          <DelayRenderUntilFocused>
            <EarnApyTag assetName={asset} />
          </DelayRenderUntilFocused>
        </View>
      )}
    </Layout>
  );
}

export interface PriceListItemProps
  extends SecondaryLineProps,
    Pick<
      AssetRowProps,
      | 'accessibilityHint'
      | 'disabled'
      | 'onLongPress'
      | 'right'
      | 'spacingHorizontal'
      | 'verticalPaddingSize'
    > {
  skeleton?: boolean;
  /**
   * Receives the asset, so that one handler can serve a whole list. Without it, `AssetRow` gets no
   * press handler at all.
   */
  onPress?: (asset: AssetLike) => void;
}

export const PriceListItemSkeleton = (
  props: Pick<ListItemProps, 'spacingHorizontal' | 'verticalPaddingSize'>,
) => (
  <ListItem {...props} icon={<ListItem.AssetIcon asset="" skeleton />}>
    <ListItem.Left>
      <ListItem.LeftPrimaryLabel skeleton />
      <ListItem.SecondaryLabel skeleton skeletonWidth={50} type="body3" />
    </ListItem.Left>
    <ListItem.Right>
      <ListItem.RightPrimaryLabel skeleton />
      <ListItem.SecondaryLabel skeleton skeletonWidth={50} />
    </ListItem.Right>
  </ListItem>
);

/** An `AssetRow` of a market list, whose second line can say more than the ticker. */
export function PriceListItem({
  accessibilityHint,
  disabled,
  onLongPress,
  onPress,
  right,
  skeleton,
  spacingHorizontal,
  verticalPaddingSize = 'lg',
  ...line
}: PriceListItemProps) {
  const padding = { spacingHorizontal, verticalPaddingSize };
  // Of the props, a skeleton uses only the padding, which keeps its spacing equal to that of the
  // row that replaces it.
  if (skeleton) return <PriceListItemSkeleton {...padding} />;
  return (
    <AssetRow
      {...{ accessibilityHint, disabled, onLongPress, right, ...padding }}
      asset={line.asset}
      onPress={onPress && (() => onPress(line.asset))}
      subtitle={<SecondaryLine {...line} />}
    />
  );
}

interface SkeletonListProps extends Pick<ListItemProps, 'spacingHorizontal'> {
  numToDisplay?: number;
  withDivider?: boolean;
}

/**
 * Dividers stand between rows only: three rows have two of them, and a single row has none.
 */
export const PriceListItemSkeletonList = ({
  numToDisplay = 6,
  withDivider = false,
  spacingHorizontal = 5,
}: SkeletonListProps) => (
  <Layout spacingHorizontal={spacingHorizontal}>
    {Array.from({ length: numToDisplay }, (_, place) => `skeleton-${place}`).map((key, place) => (
      <Fragment key={key}>
        {withDivider && place > 0 && <Divider />}
        <PriceListItemSkeleton verticalPaddingSize="lg" />
      </Fragment>
    ))}
  </Layout>
);

/**
 * Lets the tag give up width in a stacked line, while the label beside or above it is set not to
 * shrink.
 */
const styles = StyleSheet.create({ tag: { flexShrink: 1 } });
