/*
 * Draws small asset cards with an icon, a name and the day's change, in a narrow and a wide
 * layout. SquareAssetCard chooses between the two; both are put together from the same pressable,
 * surface, icon and details. The loading flag runs through all of these parts, so a card can stand
 * as a placeholder before its asset is known.
 */
import {
  Foundation,
  readColor,
  type SpacingStep,
  type TextType,
  useAppDimensions,
  useTheme,
} from '@frontend/design-system-core';
import { Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { getCommonAssetName } from '@frontend/formatting-core';
import { type AssetLike, underlyingAsset } from '@frontend/trade-foundation';
import type { AssetReference } from '@frontend/trading-utils';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  AssetRowPrice,
  RowChange,
  TradeFoundationAssetIcon,
  UnifiedEquitiesHoldexVisibility,
  useAssetName,
  useUnifiedEquitiesHoldexVisibility,
} from '../../../markets/markets';

const ICON_SIZE = 28;
const MIN_SQUARE = 80;

/**
 * A sixth of the screen, but at least 80: a width of 390 gives 65 and so 80, while 600 gives 100.
 * The minimum gives way above a width of about 480.
 */
export const useSquareSize = (): number =>
  Math.max(MIN_SQUARE, Math.floor(useAppDimensions().width / 6));

/**
 * The handlers receive the asset, so one function can serve a whole list of cards.
 */
interface PressableProps<Asset> {
  asset: Asset;
  onPress?: (asset: Asset) => void;
  onLongPress?: (asset: Asset) => void;
  isLoading?: boolean;
  spacingEnd?: SpacingStep;
}

/**
 * While loading, the card is disabled and has no handlers, so a placeholder asset never reaches
 * the caller's onPress or onLongPress.
 */
export const SquareAssetCardPressable = <Asset extends AssetReference>({
  asset,
  isLoading = false,
  onPress,
  onLongPress,
  spacingEnd,
  children,
}: PressableProps<Asset> & { children: ReactNode }) => (
  <Touchable
    activeScale={0.95}
    disabled={isLoading}
    onLongPress={isLoading ? undefined : () => onLongPress?.(asset)}
    onPress={isLoading ? undefined : () => onPress?.(asset)}
    spacingEnd={spacingEnd}
  >
    {children}
  </Touchable>
);

/**
 * A missing title shows as a skeleton even when isLoading is not set, while the price line follows
 * isLoading alone.
 */
interface DetailsProps {
  asset: AssetLike;
  title: string | undefined;
  titleType?: TextType;
  numberOfLines?: number;
  titleSpacing?: SpacingStep;
  isLoading?: boolean;
}

/** The name, and what the day has made of the price. */
export const SquareAssetCardDetails = ({
  asset,
  title,
  titleType = 'label3',
  numberOfLines = 1,
  titleSpacing,
  isLoading,
}: DetailsProps) => (
  <View>
    <Text
      numberOfLines={numberOfLines}
      skeleton={isLoading || !title}
      skeletonWidth={40}
      spacingTop={titleSpacing}
      type={titleType}
    >
      {title}
    </Text>
    {isLoading ? (
      <RowChange change={undefined} skeleton />
    ) : (
      <AssetRowPrice asset={asset} Figures={RowChange} />
    )}
  </View>
);

/**
 * Reads its colors from the current theme at render, so they can't be part of the static styles.
 * Width and height come from the caller because the two layouts differ in both.
 */
function Surface({
  width,
  height,
  children,
}: {
  width: number;
  height: number;
  children: ReactNode;
}) {
  const theme = useTheme();
  const backgroundColor = readColor('BG', theme, 'card-bg');
  const borderColor = readColor('container', theme, 'border');
  return (
    <View style={[styles.card, { width, height, backgroundColor, borderColor }]}>{children}</View>
  );
}

const CardIcon = ({ asset, isLoading }: { asset: AssetLike; isLoading?: boolean }) => (
  <TradeFoundationAssetIcon
    asset={asset.asset}
    assetClass={asset.asset_class}
    size={ICON_SIZE}
    skeleton={isLoading}
  />
);

/** For the stocks among the coins, whose names say more than their codes. */
export function NewSquareAssetCard<Asset extends AssetReference>(props: PressableProps<Asset>) {
  const { asset, isLoading } = props;
  // useAssetName is a hook and has to run on each render, loading or not. It gets undefined during
  // loading so that no placeholder is looked up. The fixed size leaves room for a name of two
  // lines.
  return (
    <SquareAssetCardPressable {...props}>
      <Surface height={NEW_CARD.height} width={NEW_CARD.width}>
        <CardIcon asset={asset} isLoading={isLoading} />
        <SquareAssetCardDetails
          asset={asset}
          isLoading={isLoading}
          numberOfLines={2}
          title={useAssetName(isLoading ? undefined : asset)}
          titleSpacing={2}
        />
      </Surface>
    </SquareAssetCardPressable>
  );
}

/**
 * Only the width follows the screen; the height is fixed, so a squareSize of 80 gives a card of 80
 * by 100. The name is worked out from the underlying asset without a hook.
 */
export const OldSquareAssetCard = <Asset extends AssetReference>({
  squareSize,
  ...props
}: PressableProps<Asset> & { squareSize: number }) => (
  <SquareAssetCardPressable {...props}>
    <Surface height={OLD_CARD_HEIGHT} width={squareSize}>
      <CardIcon asset={props.asset} isLoading={props.isLoading} />
      <SquareAssetCardDetails
        asset={props.asset}
        isLoading={props.isLoading}
        title={getCommonAssetName(underlyingAsset(props.asset))}
      />
    </Surface>
  </SquareAssetCardPressable>
);

/**
 * squareSize is always required, though the wide layout ignores it, because the caller can't tell
 * which layout will be chosen.
 */
export interface SquareAssetCardProps<Asset> extends PressableProps<Asset> {
  squareSize: number;
  /** "grid" keeps the cards of a grid small. */
  variant?: 'grid';
}

export function SquareAssetCard<Asset extends AssetReference>({
  squareSize,
  variant,
  ...props
}: SquareAssetCardProps<Asset>) {
  const { Both } = UnifiedEquitiesHoldexVisibility;
  // The hook stands first in the condition on purpose: after `&&` it would be skipped for grids,
  // and the order of hooks would change with the variant.
  const hasNames = useUnifiedEquitiesHoldexVisibility() === Both && variant !== 'grid';
  return hasNames ? (
    <NewSquareAssetCard {...props} />
  ) : (
    <OldSquareAssetCard {...props} squareSize={squareSize} />
  );
}

/**
 * These sizes stand below the components, which read them only when rendering.
 */
const OLD_CARD_HEIGHT = 100;
const NEW_CARD = { width: 110, height: 116 };

/**
 * The space between pushes the icon to the top and the details to the bottom, whatever the height
 * of the card.
 */
const styles = StyleSheet.create({
  card: {
    justifyContent: 'space-between',
    alignItems: 'flex-start',
    padding: Foundation.spacing[4],
    borderRadius: Foundation.borderRadius[5],
    borderCurve: 'continuous',
    borderWidth: 1,
  },
});
