/*
 * Draws one row of the payment method list, in one of two forms. A wallet shows its mark and name
 * without a balance, while an asset shows its icon, its name and what is available. Taps hand the
 * whole method back to the parent, which also decides whether the row is disabled or selected.
 */
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { TradeListAssetIcon, useAssetName } from '../../../../markets/markets';
import { ApplePayMark, GooglePayMark } from '../../../trade';

import { shouldShowInDefaultCurrency } from '../payment/paymentMethods';
import { useTranslation } from '../texts';
import type { FuturesPaymentMethod } from '../types';

/**
 * Keyed by the method's `type`. A type without an entry gives undefined, and the row is then drawn
 * without a mark.
 */
export const INSTANT_PAY_ICONS: Readonly<Record<string, ComponentType | undefined>> = {
  apple: ApplePayMark,
  google: GooglePayMark,
};

interface ItemProps {
  method: FuturesPaymentMethod;
  onPress: (method: FuturesPaymentMethod) => void;
  disabled?: boolean;
  selected?: boolean;
}

export function FuturesPaymentMethodItem({ method, onPress, ...item }: ItemProps) {
  const { t } = useTranslation();
  // Missing balances are formatted as 0, and a missing type becomes an empty key that finds no
  // mark.
  const { asset, inputAsset, available = 0, assetBalance = 0, data, type = '' } = method;
  const isInstant = 'instant' in method;
  const Mark = INSTANT_PAY_ICONS[type];
  // The hook has to run for wallets too, so it gets null and the name comes from `data` instead.
  const assetName = useAssetName(isInstant ? null : asset);
  const name = isInstant ? data?.name : assetName;
  // What can be spent, in units of `inputAsset`. `held` is the balance in the asset's own units,
  // and appears as a second line only where `shouldShowInDefaultCurrency` holds.
  const left = useAssetFormatter(inputAsset, { isOwn: true })(available);
  const held = useAssetFormatter(asset.asset, { isOwn: true })(assetBalance);
  return (
    <ListItem
      {...item}
      accessible
      icon={
        isInstant ? (
          Mark && (
            <View style={styles.mark}>
              <Mark />
            </View>
          )
        ) : (
          <TradeListAssetIcon asset={asset.asset} assetClass={asset.asset_class} />
        )
      }
      onPress={() => onPress(method)}
      testID={`FuturesPaymentMethod-${isInstant ? type : asset.asset}`}
      verticalPaddingSize="md"
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel skeleton={!isInstant && name === undefined}>
          {name}
        </ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel>
          {isInstant ? t('FUTURES.INSTANT_PAYMENT_METHOD') : asset.asset}
        </ListItem.SecondaryLabel>
      </ListItem.Left>
      {!isInstant && (
        <ListItem.Right>
          <ListItem.RightPrimaryLabel>{left}</ListItem.RightPrimaryLabel>
          {shouldShowInDefaultCurrency(method) && (
            <ListItem.SecondaryLabel tone="neutral">{held}</ListItem.SecondaryLabel>
          )}
        </ListItem.Right>
      )}
    </ListItem>
  );
}

const styles = StyleSheet.create({
  // As wide as an asset's icon, so that the names of a list stay in line.
  mark: { width: 32, alignItems: 'center' },
});
