/*
 * Draws one row of the funding list, with a section header above it and the control for more
 * currencies below it where they apply. Fiat goes through AssetNameListItem, which works out the
 * balance here, while other assets use the shared BalanceListItem. A press reports the code and
 * class from the item itself.
 */
import { ChevronDownSmall } from '@frontend/design-system-icons';
import { Button, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset } from '@frontend/formatting-core';
import { normalizeAssetInfoData } from '@frontend/trade-foundation';
import { memo, type ReactNode } from 'react';
import {
  AssetRow,
  type AssetRowProps,
  BalanceListItem,
  enhanceAssetForDisplay,
  useHeldAsset,
} from '../../markets';

import { type FundingListItem, infoOf } from './listItems';
import { useTranslation } from './texts';

/** A currency with its balance; for a withdrawal, with the part of it that is free. */
function AssetNameListItem({
  showBalance,
  isDeposit,
  ...props
}: AssetRowProps & { showBalance: boolean; isDeposit: boolean }) {
  const { t } = useTranslation();
  const { held, isKnown } = useHeldAsset(props.asset);
  // With 100 in cash and 80 free, a deposit shows 100 and a withdrawal 80. A free amount of 0 is
  // kept, because only a missing value falls back to the cash balance, and then to 0.
  const balance = (isDeposit ? undefined : held?.avail_trade) ?? held?.cash_balance ?? 0;
  const amount = useFormattedAsset(balance, props.asset, { isOwn: true });
  // Until the holdings are known the right side stays empty, so the fallback of 0 isn't shown as a
  // balance.
  const right = showBalance && isKnown && (
    <ListItem.Right>
      <ListItem.RightPrimaryLabel>{amount}</ListItem.RightPrimaryLabel>
      <ListItem.SecondaryLabel>
        {t(isDeposit ? 'ASSET_LIST.BALANCE' : 'ASSET_LIST.AVAILABLE')}
      </ListItem.SecondaryLabel>
    </ListItem.Right>
  );
  return <AssetRow {...props} right={right} />;
}

export interface AssetListItemProps {
  item: FundingListItem;
  index: number;
  onAssetSelect: (asset: string, assetClass: string) => void;
  renderHeader: (index: number) => ReactNode;
  isLastVisibleFiat: boolean;
  /**
   * The button appears by isLastVisibleFiat alone, so the caller must set that flag only when this
   * function is given.
   */
  onShowAllFiatAssets: (() => void) | undefined;
  isDeposit: boolean;
}

export const AssetListItem = memo(function AssetListItem({
  item,
  index,
  onAssetSelect,
  renderHeader,
  isLastVisibleFiat,
  onShowAllFiatAssets,
  isDeposit,
}: AssetListItemProps) {
  const { t } = useTranslation();
  const { asset: code, assetClass, isFiat } = item.sdkAsset;
  // The enhanced asset is for display; onPress passes on the code and class read above.
  const asset = enhanceAssetForDisplay(normalizeAssetInfoData(infoOf(item)));
  const row = {
    asset,
    name: asset.name,
    onPress: () => onAssetSelect(code, assetClass),
  };
  return (
    <>
      {renderHeader(index)}
      {isFiat ? (
        <AssetNameListItem {...row} isDeposit={isDeposit} showBalance />
      ) : (
        <BalanceListItem {...row} showTotalFirst showZeroBalance />
      )}
      {isLastVisibleFiat && (
        <Button
          emphasis="none"
          iconEnd={ChevronDownSmall}
          onPress={onShowAllFiatAssets}
          size="md"
          text={t('SEARCH.MORE_CURRENCIES')}
          tone="brand"
        />
      )}
    </>
  );
});
