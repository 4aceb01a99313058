/*
 * Draws one transaction as a pressable row: token icon, title and time on the left, the two
 * amounts on the right. The texts come ready formatted in the row object; just the amounts still
 * pass through `useOwnText`.
 */
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useOwnText } from '@frontend/formatting-core';
import { memo } from 'react';
import { DexTokenIcon } from '../DexTokenIcon';
import type { DexTransactionRow } from './useDexAssetTransactionsData';

interface Props {
  tokenId: string;
  transaction: DexTransactionRow;
  onPress: () => void;
}

/**
 * `memo` compares props by reference, so a render is skipped when `transaction` and `onPress` are
 * the very same object and function as before.
 */
export const DexTransactionListItem = memo(function DexTransactionListItem({
  tokenId,
  transaction: { title, timestamp, quoteAmount, baseAmount, baseAmountTone },
  onPress,
}: Props) {
  const showOwn = useOwnText();
  return (
    <ListItem
      icon={<DexTokenIcon size={28} tokenId={tokenId} />}
      onPress={onPress}
      testID="DexTransaction"
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel>{title}</ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel>{timestamp}</ListItem.SecondaryLabel>
      </ListItem.Left>
      <ListItem.Right>
        <ListItem.RightPrimaryLabel>{showOwn(quoteAmount)}</ListItem.RightPrimaryLabel>
        <ListItem.SecondaryLabel tone={baseAmountTone}>
          {showOwn(baseAmount)}
        </ListItem.SecondaryLabel>
      </ListItem.Right>
    </ListItem>
  );
});
