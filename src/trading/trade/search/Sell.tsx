/*
 * Offers the holdings that can be sold and takes the chosen one through the sell checks to the
 * define view. HoldingsPicker does the listing and searching, while this component supplies the
 * rule for what is listed, the texts and the pick handler.
 */
import { Notification } from '@frontend/design-system-ui-kit-mobile';
import type { AssetEntry } from '@frontend/trade-foundation';
import { useDisplayCurrency, useIsForexEnabled } from '../../../markets/markets';

import { useEquitiesPDTRestriction } from '../define/equities/useEquitiesPDTRestriction';
import { useTradeEntryChecks } from '../router';
import { HoldingsPicker } from './HoldingsPicker';
import { waitsForPrice } from './params';
import { useTranslation } from './texts';
import { useContinueWith, type VariantProps } from './usePick';

export function Sell({ params }: VariantProps) {
  const { t } = useTranslation();
  // Fiat is listed only with forex on and never in this currency: for a customer with EUR, a USD
  // balance can appear but the EUR balance can't.
  const ownCurrency = useDisplayCurrency();
  const hasForex = useIsForexEnabled().enabled;
  // Undefined until the restriction has loaded, and no notice is shown until then.
  const isOutOfDayTrades = useEquitiesPDTRestriction().data?.isPDTRestricted;
  const { runTradeEntryChecks } = useTradeEntryChecks();
  const continueWith = useContinueWith(params);
  const pick = (asset: AssetEntry) => {
    if (runTradeEntryChecks('sell', asset, undefined, () => pick(asset))) continueWith(asset);
  };
  // Set when an order at a chosen price is being prepared, here or in the define parameters; it
  // drops bundles and changes the title of the empty list.
  const isForLater = waitsForPrice(params);
  return (
    <HoldingsPicker
      emptyTitle={t(isForLater ? 'SEARCH.SELL.EMPTY_AT_PRICE' : 'SEARCH.SELL.EMPTY')}
      isListed={({ asset, asset_class, subclass }) =>
        !(isForLater && asset_class === 'bundle') &&
        // A sale pays out in the customer's own currency.
        (subclass !== 'fiat' || (hasForex && asset !== ownCurrency))
      }
      notice={
        isOutOfDayTrades ? (
          <Notification size="sm" spacingVertical={3} text={t('SEARCH.SELL.DAY_TRADES')} />
        ) : undefined
      }
      onPick={pick}
      params={params}
      title={t('SEARCH.SELL.TITLE')}
    />
  );
}
