/*
 * Reads the customer's balances and linked bank account, and matches the agent's payment label to
 * a balance so that the approval card can show its icon. It also finds the name that belongs to an
 * asset's ticker. While the data is loading, or when nothing matches, the result is the fallback
 * icon or the bare ticker.
 */
import { usePaymentMethods as useTradePaymentMethods } from '@frontend/cts-core';
import {
  assetNameForAsset,
  useDisplayCurrency,
  useGetAssetInfoMap,
} from '../../../../markets/markets';
import { canonicalBuyReceiveAssetCode } from './buyFunding';

export interface BalanceEntry {
  code: string;
  name?: string;
  assetClass?: string;
}

export type PaymentMethodIcon =
  { type: 'asset'; code: string; assetClass: string } | { type: 'fallback' };

type GetLabel = (balance: BalanceEntry) => string;

export const getPaymentMethodLabel: GetLabel = ({ code }) => `${code} Balance`;

/**
 * An empty name counts as none, so the code stands in for it.
 */
export const getTradePaymentMethodLabel: GetLabel = ({ code, name }) => `${name || code} Balance`;

/** The agent only tells in words what pays: by the asset's name, or by its code. */
export function resolveApprovalPaymentMethodBalance(
  label: string,
  balances: readonly BalanceEntry[] | undefined,
  getLabel: GetLabel,
): BalanceEntry | undefined {
  // With the code "BTC" and the name "Bitcoin", both "bitcoin balance" and " BTC Balance" match
  // under the trade label, but "BTC" alone does not. The first match in the order of the balances
  // wins.
  const written = label.trim().toLowerCase();
  return balances?.find((balance) =>
    [getLabel, getPaymentMethodLabel].some((get) => get(balance).toLowerCase() === written),
  );
}

/** The customer's balances and bank account, which the trade's own screens ask for as well. */
export function usePaymentMethods() {
  const { data, ...query } = useTradePaymentMethods({ displayAsset: useDisplayCurrency() });
  // Stays undefined until there is data, so that callers can tell "not loaded" from an empty list.
  const balance = data && [...data.balance.values()];
  return {
    ...query,
    data: balance && {
      balance: balance.map(
        ({ code, name, assetClass }): BalanceEntry => ({
          code,
          name: assetNameForAsset({ asset: code, name }),
          assetClass,
        }),
      ),
    },
    linkedAchAccount: data?.achPlaid.values().next().value,
  };
}

export function useApprovalPaymentMethodIcon(paymentMethodLabel: string): PaymentMethodIcon {
  const { data } = usePaymentMethods();
  const { code, assetClass } =
    resolveApprovalPaymentMethodBalance(
      paymentMethodLabel,
      data?.balance,
      getTradePaymentMethodLabel,
    ) ?? {};
  // A balance without an asset class also gets the fallback, because the asset icon needs both
  // values.
  return code && assetClass ? { type: 'asset', code, assetClass } : { type: 'fallback' };
}

export function useApprovalAssetInfo(assetTicker: string) {
  const { data: infos } = useGetAssetInfoMap();
  // Looked up by the canonical code, so the agent's spelling of the ticker does not matter here.
  // The ticker itself is returned as given.
  const name = infos?.[canonicalBuyReceiveAssetCode(assetTicker)]?.name;
  return { assetName: name || assetTicker, assetTicker };
}
