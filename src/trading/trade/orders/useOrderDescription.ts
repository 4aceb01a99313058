/*
 * Puts an order into words. Hooks first gather the asset's name and the formatters, then the
 * trigger is turned into the text for when it runs.
 */
import type { SanitizedScheduledAction } from '@frontend/cts-core';
import { usePtlAssetFormatter } from '@frontend/formatting-core';
import { useAssetName } from '../../../markets/markets';
import { hasText, useTranslation } from './texts';
import { useFormattedScheduledPrice } from './useFormattedScheduledPrice';

/** The words by which an order is known, in a list and at the head of its details. */
export function useOrderDescription(action: SanitizedScheduledAction) {
  const { t } = useTranslation();
  const { type, trigger, spendAsset, receiveAsset, parent } = action;
  const asset = type === 'sell' ? spendAsset : receiveAsset;
  const assetName = useAssetName(asset) ?? asset.asset;
  const target = trigger.type === 'price' ? trigger : undefined;
  // Called for orders without a target price too, since hooks can't be skipped; the result is then
  // unused.
  const price = useFormattedScheduledPrice(target?.target_price, target?.quote_asset ?? '');
  const formatAmount = usePtlAssetFormatter(
    action.amountAsset === 'spend' ? spendAsset : receiveAsset,
    { isOwn: true },
  );

  function describeTrigger() {
    if (trigger.type === 'time') {
      const interval = `ORDERS.INTERVAL.${trigger.interval}` as const;
      // An interval without a text of its own reads as 'other' instead of showing a raw key.
      return t(hasText(interval) ? interval : 'ORDERS.INTERVAL.other');
    }
    if (trigger.type !== 'price') return t('ORDERS.MARKET_OPEN');
    // Only an order with a `parent` asks for the 'protecting' wording.
    return t(`ORDERS.TARGET.${trigger.condition}`, { price, context: parent && 'protecting' });
  }

  const pair = { spend: spendAsset.asset, receive: receiveAsset.asset };
  return {
    asset,
    assetName,
    name: type === 'convert' ? t('ORDERS.PAIR', pair) : assetName,
    amount: formatAmount(action.amount),
    when: describeTrigger(),
  };
}
