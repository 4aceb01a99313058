/*
 * Builds the sell form for the asset named in the route params. The steps depend on each other:
 * the typed order gives the money to be paid out, that completes the trade, and the trade gives
 * the limits. Together they make the form that DefineLayout draws, with the holding of the sold
 * asset below it.
 */
import { data } from '@frontend/cts-core';
import {
  USDG,
  useAssetName,
  useDisplayCurrency,
  useUSDGAutoConvert,
} from '../../../markets/markets';
import { useCashCurrency } from '../payment/useCashCurrency';
import { PaidOutNote } from './amountFeedback/PaidOutNote';
import type { DefineViewProps } from './BuyDefineView';
import { namedAsset } from './chooseDefineView';
import { DefineLayout } from './DefineLayout';
import { HoldingRow } from './form/HoldingRow';
import { useMoneyOfOrder, useOrderAmount } from './form/orderAmount';
import { asCurrency, type Trade } from './form/trade';
import { useDefineForm } from './form/useDefineForm';
import { useTradeLimits } from './form/useTradeLimits';
import { useSchedule } from './schedule/useSchedule';
import { useTranslation } from './texts';

export function SellDefineView({ params, market }: DefineViewProps) {
  const { t } = useTranslation();
  const spendAsset = namedAsset(params, 'spend');
  const displayAsset = useDisplayCurrency();
  const { isAutoConvertInTradeEnabled } = useUSDGAutoConvert();
  // Selling USDG itself is excluded, as it would otherwise be paid out in the asset being sold.
  // With auto convert on and USD displayed, another asset asks for USDG, while USDG asks for the
  // cash currency.
  const paysOutUSDG =
    isAutoConvertInTradeEnabled && displayAsset === 'USD' && spendAsset?.asset !== USDG;
  const cash = useCashCurrency(spendAsset);
  const typed = useOrderAmount(params);
  const paidOut = useMoneyOfOrder(typed, spendAsset, paysOutUSDG ? USDG : cash);
  const schedule = useSchedule(params, { isQueued: market?.isQueued });
  // A receive asset named in the params wins over the derived payout currency.
  const trade: Trade = {
    tradeType: 'sell',
    spendAsset,
    receiveAsset: namedAsset(params, 'receive') ?? asCurrency(paidOut),
    scheduledOrderType: schedule.scheduledOrderType,
  };
  // The same typed order that determined the payout goes into the form, so both work from one
  // amount.
  const form = useDefineForm({
    params,
    trade,
    schedule,
    typed,
    limits: useTradeLimits(trade),
    usualSide: 'receive',
    isRestricted: market?.isRestricted,
  });
  // Falls back from the display name to the asset's code, then to an empty string when no asset is
  // named.
  const name = useAssetName(spendAsset) ?? spendAsset?.asset ?? '';

  // A note from the market takes the place of the one about the payout currency.
  return (
    <DefineLayout
      form={form}
      note={market?.note ?? <PaidOutNote currency={trade.receiveAsset?.asset} />}
      notice={market?.notice}
      query={data.getPtlAssets.useGetPtlAssets()}
      title={t('PTL.INPUT.TITLE.SELL', { name })}
    >
      {spendAsset && <HoldingRow asset={spendAsset} />}
    </DefineLayout>
  );
}
