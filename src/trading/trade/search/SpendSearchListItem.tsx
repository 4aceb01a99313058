/*
 * Renders one holding as a row with its worth in the display currency and, below it, the amount in
 * its own units. A tap returns the whole asset entry to the caller.
 */
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset } from '@frontend/formatting-core';
import type { AssetEntry } from '@frontend/trade-foundation';
import { AssetRow, useAssetName, useDisplayCurrency } from '../../../markets/markets';
import { useTranslation } from './texts';

interface SpendSearchListItemProps {
  item: AssetEntry;
  /**
   * Undefined when no balance is found for the asset; the row is still rendered, without the
   * second label.
   */
  balance: { amount_in_display: string; amount?: string } | undefined;
  onPress: (item: AssetEntry) => void;
}

export function SpendSearchListItem({ item, balance, onPress }: SpendSearchListItemProps) {
  const { t } = useTranslation();
  const name = useAssetName(item);
  const value = useFormattedAsset(balance?.amount_in_display, useDisplayCurrency(), {
    decimals: 'display',
    smallNumber: 'lt',
    isOwn: true,
  });
  // Formatted for bundles too, because a hook can't be called conditionally; the markup decides
  // whether it is shown.
  const amount = useFormattedAsset(balance?.amount, item, { isOwn: true });
  return (
    <AssetRow
      accessibilityHint={t('ACCESSIBILITY.TRADE.ROW_BUY_HINT', { assetName: name ?? item.asset })}
      asset={item}
      name={name}
      onPress={() => onPress(item)}
      right={
        <ListItem.Right>
          <ListItem.RightPrimaryLabel>{value}</ListItem.RightPrimaryLabel>
          {/* A bundle has no units. */}
          {balance?.amount && item.kind !== 'bundle' && (
            <ListItem.SecondaryLabel>{amount}</ListItem.SecondaryLabel>
          )}
        </ListItem.Right>
      }
    />
  );
}
