/*
 * Sets up the amount screen for a buy. The route's params give the asset and the schedule, the
 * schedule narrows the ways to pay, and the payment gives the asset that is spent. From these
 * comes the trade, which the limits and the form are built on, so the hooks depend on this order.
 */
import type { ReactNode } from 'react';
import { useAssetName } from '../../../markets/markets';
import { useSupportedScheduledOrdersPaymentMethods } from '../payment/useSupportedScheduledOrdersPaymentMethods';
import type { DefineRouteParams } from '../router/params';
import { namedAsset } from './chooseDefineView';
import { DefineLayout } from './DefineLayout';
import type { Trade } from './form/trade';
import { useDefineForm } from './form/useDefineForm';
import { useTradeLimits } from './form/useTradeLimits';
import { PaymentMethodButton } from './PaymentMethodButton';
import { useSchedule } from './schedule/useSchedule';
import { useTranslation } from './texts';
import { usePayment } from './usePayment';

export interface DefineViewProps {
  params: DefineRouteParams;
  /** For an asset whose market keeps hours. */
  market?: { isQueued: boolean; isRestricted: boolean; notice: ReactNode; note: ReactNode };
}

export function BuyDefineView({ params, market }: DefineViewProps) {
  const { t } = useTranslation();
  const receiveAsset = namedAsset(params, 'receive');
  const schedule = useSchedule(params, { isQueued: market?.isQueued });
  const { scheduledOrderType } = schedule;
  const scheduledMethods = useSupportedScheduledOrdersPaymentMethods();
  const edited = params.editingScheduledOrderSession?.action;
  // An order without a schedule puts no limit on the methods. An edited one may be paid only in
  // the asset it already spends. The same object goes to `usePayment` and to the button, so both
  // work under the same limits.
  const choice = {
    buying: receiveAsset?.asset,
    allowedMethods: scheduledOrderType && scheduledMethods,
    allowedAssets: edited && [edited.spendAsset],
  };
  const { typed, query, paymentMethod, spendAsset } = usePayment(params, choice);
  const trade: Trade = {
    tradeType: 'buy',
    spendAsset,
    receiveAsset,
    paymentMethod,
    scheduledOrderType,
  };
  const form = useDefineForm({
    params,
    trade,
    schedule,
    typed,
    limits: useTradeLimits(trade),
    usualSide: 'spend',
    isRestricted: market?.isRestricted,
  });
  // Falls back to the asset's code, and to an empty text when the params name no asset.
  const name = useAssetName(receiveAsset) ?? receiveAsset?.asset ?? '';

  return (
    <DefineLayout
      form={form}
      note={market?.note}
      notice={market?.notice}
      query={query}
      title={t('PTL.INPUT.TITLE.BUY', { name })}
    >
      <PaymentMethodButton {...choice} />
    </DefineLayout>
  );
}
