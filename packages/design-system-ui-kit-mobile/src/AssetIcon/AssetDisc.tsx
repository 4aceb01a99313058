/*
 * Draws the disc that single and paired asset icons build on. The asset's class decides whether a
 * picture or a known colour may be looked up, the ground colour follows, and the mark's colour is
 * then picked to show on that ground. A circle gets its ground from the view's own background, a
 * hexagon from an SVG path laid behind the mark.
 */
import { foundationTypeStyle } from '@frontend/design-system-core';
import { hasPicture, Icon } from '@frontend/design-system-icons';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { getAssetColor, getAssetImageColor } from './assetColors';

export type AssetClass =
  'currency' | 'spot' | 'network' | 'equity' | 'tokenized_asset' | 'fcm' | 'bundle' | 'protocol';

/** The shape behind an asset's mark. */
export type AssetIconVariant = 'circle' | 'hexagon';

export interface AssetDiscProps {
  asset: string;
  assetClass?: AssetClass;
  variant?: AssetIconVariant;
  /** In layout points. */
  size: number;
  /** The asset's own colours unless given. */
  color?: string;
  backgroundColor?: string;
  /**
   * Applied after the disc's own styles, so a width, radius or background given here wins.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * Classes outside this list get a letter even when a picture exists for the same ticker.
 */
const COIN_CLASSES: readonly AssetClass[] = ['currency', 'spot', 'network'];
/**
 * Font size as a share of the diameter: a disc of 50 points has a letter of 23.
 */
const LETTER_SHARE = 0.46;
const letterFont = foundationTypeStyle('vorlan/16/semibold').fontFamily;

const HEXAGON =
  'M10.4 1.4l-7.3 4.3a3.2 3.2 0 0 0-1.6 2.8v7a3.2 3.2 0 0 0 1.6 2.8l7.3 4.3a3.2 3.2 0 0 0 3.2 0l7.3-4.3a3.2 3.2 0 0 0 1.6-2.8v-7a3.2 3.2 0 0 0-1.6-2.8l-7.3-4.3a3.2 3.2 0 0 0-3.2 0z';

/** An asset's mark, or its first letter, on its colour. */
export function AssetDisc({
  asset,
  assetClass = 'currency',
  variant = assetClass === 'bundle' ? 'hexagon' : 'circle',
  size,
  backgroundColor,
  color,
  style,
}: AssetDiscProps) {
  // Known colours are keyed in capitals and picture names end in small letters, so "btc" and "BTC"
  // give the same disc.
  const code = asset.toUpperCase();
  const isCoin = COIN_CLASSES.includes(assetClass);
  const ground = backgroundColor ?? getAssetColor(code, isCoin);
  // Judged against the final ground, so a `backgroundColor` from the caller also changes the mark.
  const markColor = color ?? getAssetImageColor(ground);
  const picture = `vds_asset_${code.toLowerCase()}`;
  const isHexagon = variant === 'hexagon';
  return (
    <View
      // The name of the asset always stands beside its icon.
      aria-hidden
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
      style={[
        styles.disc,
        { width: size, height: size },
        !isHexagon && { borderRadius: size / 2, backgroundColor: ground },
        style,
      ]}
    >
      {isHexagon && (
        <Svg width={size} height={size} viewBox="0 0 24 24" style={StyleSheet.absoluteFill}>
          <Path d={HEXAGON} fill={ground} />
        </Svg>
      )}
      {isCoin && hasPicture(picture) ? (
        <Icon name={picture} color={markColor} size={size} />
      ) : (
        <Text
          allowFontScaling={false}
          style={{
            color: markColor,
            fontFamily: letterFont,
            fontSize: size * LETTER_SHARE,
            lineHeight: size,
          }}
        >
          {[...code][0]}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center' },
});
