import { useEquityMarketStatus } from '@frontend/cts-core';
import { combineQueries } from '@frontend/design-system-ui-kit-mobile';
import { isEquityHalted } from '@frontend/equities-core';
import { useRootNavigation } from '../../../../base/navigation';
import { EQUITY_QUOTE_ASSET, useIsEquitiesEnabled } from '../../../../markets/markets';

import { InfoNote } from '../../panels/InfoNote';
import type { DefineRouteParams } from '../../router/params';
import { namedAsset, tradeTypeOf } from '../chooseDefineView';
import { DefineLayout } from '../DefineLayout';
import { HoldingRow } from '../form/HoldingRow';
import { asCurrency, type Trade } from '../form/trade';
import { useDefineForm } from '../form/useDefineForm';
import { PaymentMethodButton } from '../PaymentMethodButton';
import { useSchedule } from '../schedule/useSchedule';
import { useTranslation } from '../texts';
import { usePayment } from '../usePayment';
import { getTruncatedEquityName } from './getTruncatedEquityName';
import { TraditionalStocksInfoTrigger } from './infoTriggers';
import { MarketNotice } from './MarketNotice';
import { getMarketCondition } from './marketCondition';
import { useEquitiesPDTRestriction } from './useEquitiesPDTRestriction';
import { useEquityLimits } from './useEquityLimits';
import { useStockDetails } from './useStockDetails';

const DOLLAR = asCurrency(EQUITY_QUOTE_ASSET);
const PAYMENT = { isEquity: true, allowedAssets: [DOLLAR] };

function WholeSharesNote() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <InfoNote onPress={() => navigation.navigate('FractionalShareDisclaimerPanel')} tone="neutral">
      {t('PTL.INPUT.INFO.WHOLE_SHARES')}
    </InfoNote>
  );
}

export function EquitiesDefineView({ params }: { params: DefineRouteParams }) {
  const { t } = useTranslation();
  const isBuy = tradeTypeOf(params) === 'buy';
  const stock = namedAsset(params, isBuy ? 'receive' : 'spend');
  const detailsQuery = useStockDetails(stock?.asset);
  const details = detailsQuery.data;
  const config = useIsEquitiesEnabled();
  const { data: market } = useEquityMarketStatus();
  const { data: dayTrading } = useEquitiesPDTRestriction();
  const payment = usePayment(params, PAYMENT, { enabled: isBuy });
  const schedule = useSchedule(params, { allowsTarget: false });

  const condition = getMarketCondition({
    isBuy,
    canTrade: details !== null && (config.canTrade || config.isLoading),
    isSellOnly: details?.instrument_status === 'sell_only',
    isHalted: Boolean(details && isEquityHalted(details)),
    isMarketOpen: market?.isMarketOpen ?? true,
    isMarketHoliday: market?.isMarketHoliday ?? false,
    queuesWhenHalted: config.isQueueingWhenMarketIsHaltedEnabled,
  });
  const trade: Trade = isBuy
    ? {
        tradeType: 'buy',
        spendAsset: DOLLAR,
        receiveAsset: stock,
        paymentMethod: payment.paymentMethod,
        scheduledOrderType: schedule.type,
      }
    : { tradeType: 'sell', spendAsset: stock, receiveAsset: DOLLAR };
  const inWholeShares = details?.fractionable === false;
  const form = useDefineForm({
    params,
    trade,
    schedule,
    typed: payment.typed,
    limits: useEquityLimits(trade, details),
    usualSide: isBuy === inWholeShares ? 'receive' : 'spend',
    isRestricted: condition?.isQueued === false,
    warnsOfDayTrading:
      !schedule.type && (dayTrading?.isPDTRestricted || (!isBuy && dayTrading?.tradesLeft === 1)),
  });
  const name = details
    ? getTruncatedEquityName({
        shortName: details.short_name,
        fullName: details.name ?? details.symbol,
      })
    : (stock?.asset ?? '');

  return (
    <DefineLayout
      form={form}
      note={inWholeShares ? <WholeSharesNote /> : <TraditionalStocksInfoTrigger />}
      notice={
        condition && <MarketNotice condition={condition} opensAt={market?.nextOpenWindow?.from} />
      }
      query={combineQueries({ details: detailsQuery, payment: payment.query })}
      title={t(isBuy ? 'PTL.INPUT.TITLE.BUY' : 'PTL.INPUT.TITLE.SELL', { name })}
    >
      {isBuy ? <PaymentMethodButton {...PAYMENT} /> : stock && <HoldingRow asset={stock} />}
    </DefineLayout>
  );
}
