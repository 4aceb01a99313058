import { usePaymentMethods } from '@frontend/cts-core';
import { isEqualAsset } from '@frontend/trade-foundation';
import type { AssetReference } from '@frontend/trading-utils';
import { useEffect, useEffectEvent, useState } from 'react';
import { toCallbackParam, useStackNavigation } from '../../../../base/navigation';
import {
  findDelisting,
  getAssetUses,
  useAssetDelistings,
  useDisplayCurrency,
  useTokenizedAssetsConfig,
} from '../../../../markets/markets';

import type { DefineRouteParams, TradeSide } from '../../router/params';
import { namedAsset } from '../chooseDefineView';
import { DefineLayout } from '../DefineLayout';
import { useTokenizedMarket } from '../equities/useTokenizedMarket';
import { useOrderAmount } from '../form/orderAmount';
import { otherSide, type Trade } from '../form/trade';
import { useDefineForm } from '../form/useDefineForm';
import { useTradeLimits } from '../form/useTradeLimits';
import { useSchedule } from '../schedule/useSchedule';
import { useTranslation } from '../texts';
import { ConvertInputs } from './ConvertInputs';
import { chooseSpendAsset } from './chooseSpendAsset';
import { useConvertAssetsPersistence } from './useConvertAssetsPersistence';

type Sides = Record<TradeSide, AssetReference | undefined>;

export function ConvertDefineView({ params }: { params: DefineRouteParams }) {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'Trade'>();
  const displayAsset = useDisplayCurrency();
  const methods = usePaymentMethods({ displayAsset });
  const { canConvert } = useTokenizedAssetsConfig();
  const delistings = useAssetDelistings();
  const { loaded, persistedAssets, persistAssets } = useConvertAssetsPersistence();
  const edited = params.editingScheduledOrderSession?.action;
  const [sides, setSides] = useState<Sides>({
    spend: edited?.spendAsset,
    receive: edited?.receiveAsset ?? namedAsset(params, 'receive'),
  });
  const [isStandIn, setIsStandIn] = useState(false);

  if (!sides.spend && methods.data) {
    const held = [...methods.data.balance].filter(
      ([asset, { balance }]) => asset === params.spendAsset || Number(balance) > 0,
    );
    const balances = methods.balances.data && new Map(held);
    balances?.delete(sides.receive?.asset ?? '');
    const spend = chooseSpendAsset({
      named: namedAsset(params, 'spend'),
      persisted: { loaded, asset: persistedAssets?.spendAsset },
      balances,
      canConvert,
      fallbackCurrency: displayAsset,
    });
    if (spend && params.spendAsset && spend.asset !== params.spendAsset) setIsStandIn(true);
    const last = persistedAssets?.receiveAsset;
    const isStillOffered =
      last &&
      last.asset !== spend?.asset &&
      (canConvert || last.asset_class !== 'tokenized_asset') &&
      getAssetUses(findDelisting(delistings, last)).canBuy;
    if (spend) setSides({ spend, receive: sides.receive ?? (isStillOffered ? last : undefined) });
  }

  const market = useTokenizedMarket(sides);
  const schedule = useSchedule(params, { isQueued: market?.isQueued });
  const trade: Trade = {
    tradeType: 'convert',
    spendAsset: sides.spend,
    receiveAsset: sides.receive,
    scheduledOrderType: schedule.scheduledOrderType,
  };
  const form = useDefineForm({
    params,
    trade,
    schedule,
    typed: useOrderAmount(params),
    limits: useTradeLimits(trade),
    usualSide: 'spend',
    isRestricted: market?.isRestricted,
    onReview: persistAssets,
  });

  const { side, setSide } = form.amount;

  // A quick trade may name an asset that is no longer held, and its price is not the stand-in's.
  const dropPrice = useEffectEvent(() => {
    if (schedule.type === 'custom') schedule.waitForPrice();
  });
  useEffect(() => {
    if (isStandIn) dropPrice();
  }, [isStandIn]);

  /** A price of one asset means nothing for another. */
  function changeSides(next: Sides) {
    setSide(side);
    if (schedule.type === 'custom') schedule.waitForPrice();
    setSides(next);
  }

  const reverse = () => changeSides({ spend: sides.receive, receive: sides.spend });

  function selectAsset(side: TradeSide) {
    const other = sides[otherSide(side)];
    navigation.navigate('Search', {
      variant: side === 'spend' ? 'convertFromExtended' : 'convertToExtended',
      conversionOtherAsset: other,
      onSelect: toCallbackParam(({ asset, asset_class }) =>
        other && isEqualAsset(other, { asset, asset_class })
          ? reverse()
          : changeSides({ ...sides, [side]: { asset, asset_class } }),
      ),
    });
  }

  return (
    <DefineLayout
      form={form}
      note={market?.note}
      notice={market?.notice}
      query={methods}
      title={t('PTL.INPUT.TITLE.CONVERT')}
    >
      <ConvertInputs
        disabled={edited !== undefined}
        fromAsset={sides.spend}
        onAssetSelect={selectAsset}
        onReverseAssets={reverse}
        toAsset={sides.receive}
      />
    </DefineLayout>
  );
}
