/*
 * Builds the press handlers with which a trade screen opens its info panels, the support form and
 * the bank link. Which balance is explained follows from the kind of trade and the assets chosen
 * so far.
 */
import { openSupportService } from '@frontend/linking';
import type { AssetReference } from '@frontend/trading-utils';
import { useStackNavigation } from '../../../base/navigation';
import { usePlaidLinkToPay } from '../payment/usePlaidLink';
import type { TradeType } from '../router/params';

interface Trade {
  tradeType: TradeType;
  asset?: AssetReference;
  quote?: AssetReference;
}

/** The panels that the screens of the trade stack share. */
export function useInfoPanels({ tradeType, asset, quote }: Trade) {
  const navigation = useStackNavigation<'Trade'>();
  const { openPlaidLink } = usePlaidLinkToPay();
  // Selling BTC for EUR spends BTC, and buying it spends EUR. A sale without an asset falls back
  // to the quote; with neither, `openAvailableInfoPanel` is undefined.
  const spent = (tradeType === 'sell' && asset) || quote;
  return {
    openAvailableInfoPanel:
      spent &&
      (() =>
        navigation.navigate('AvailableBalance', {
          assetName: spent.asset,
          assetClass: spent.asset_class,
        })),
    openGenericPtlErrorPanel: () => navigation.navigate('GenericPtlErrorPanel'),
    openAvailableToTradePanel: (variant?: 'loan') =>
      navigation.navigate('AvailableToTradePanel', variant && { variant }),
    openSupportForm: () => void openSupportService.openAllForms(),
    openAddBankAccount: () => quote && openPlaidLink(),
  };
}
