/*
 * Renders one coin of a selection list as a checkbox, with its name, price and change. The row
 * keeps no state: the parent says whether it is selected or locked, and a press only reports the
 * coin's code. Price and change are left out until there is price information, and the change also
 * when that information has none.
 */
import { Foundation, useCoreColors, useIsDarkTheme } from '@frontend/design-system-core';
import { Check } from '@frontend/design-system-icons';
import { IconSlot, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import type { AssetEntry } from '@frontend/trade-foundation';
import { StyleSheet, View } from 'react-native';
import { TradeAssetIcon, useAssetName, useAssetPriceInfo } from '../../../markets/markets';

/**
 * The formatter leaves the sign out, so it is put in front here: a negative change formatted as
 * "2%" reads "-2%".
 */
const SIGNS = { positive: '+', negative: '-', neutral: '' };
/**
 * Half of it is the radius, which makes the mark a circle.
 */
const MARK_SIZE = 24;

interface AssetSelectionRowProps {
  item: { asset: AssetEntry };
  isSelected: boolean;
  /** Stays chosen. */
  isLocked: boolean;
  /**
   * Gets the code of the coin, not the whole entry.
   */
  onToggle: (asset: string) => void;
  priceFormatter: (price: number) => string;
  /** Without a sign. */
  percentFormatter: (change: number) => string;
}

export function AssetSelectionRow(props: AssetSelectionRowProps) {
  const { item, isSelected, isLocked, onToggle, priceFormatter, percentFormatter } = props;
  // Two levels: the item holds the entry, and the entry's own field holds the code.
  const { asset } = item.asset;
  // The code stands in for a missing name, so the row is never without a label.
  const name = useAssetName(item.asset) ?? asset;
  const info = useAssetPriceInfo(asset);
  const { grey, white } = useCoreColors();
  // The palette is the same in both themes, and the text on it is not.
  const backgroundColor = useIsDarkTheme() ? grey[900] : grey[100];
  // A locked row shows its mark even if isSelected is false, and screen readers hear it as checked
  // and disabled.
  const isMarked = isSelected || isLocked;
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isMarked, disabled: isLocked }}
      activeOpacity={0.7}
      disabled={isLocked}
      onPress={isLocked ? undefined : () => onToggle(asset)}
      style={[styles.row, { backgroundColor }, isLocked && styles.locked]}
    >
      <TradeAssetIcon asset={asset} assetClass="currency" size="sm" />
      <Text flex={1} numberOfLines={1} type="label3">
        {name}
        {info && (
          <>
            {` · ${priceFormatter(info.price)} `}
            {info.change !== undefined && (
              <Text tone={info.percentChangeStyle}>
                {SIGNS[info.percentChangeStyle] + percentFormatter(info.change)}
              </Text>
            )}
          </>
        )}
      </Text>
      {isMarked && (
        <View style={[styles.mark, { backgroundColor: grey[1200] }]}>
          <IconSlot color={white.pure} icon={Check} size={14} />
        </View>
      )}
    </Touchable>
  );
}

const { spacing, borderRadius } = Foundation;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[4],
    minHeight: 52,
    marginBottom: spacing[3],
    paddingHorizontal: spacing[4],
    borderRadius: borderRadius[4],
  },
  locked: { opacity: 0.6 },
  mark: {
    width: MARK_SIZE,
    height: MARK_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: MARK_SIZE / 2,
  },
});
