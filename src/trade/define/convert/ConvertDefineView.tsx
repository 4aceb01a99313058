/*
 * Lets the customer define a conversion from one asset into another. The two sides live in local
 * state: they start from an edited order or the route, and an empty spend side is filled once the
 * balances are known. Each render builds a trade from them, which feeds the limits and the form,
 * and the layout draws the result. Every later change of asset goes through `changeSides`, so that
 * the typed amount and a custom price are dealt with before the new pair is set. The chosen pair
 * is persisted through the form's `onReview`.
 */
import { usePaymentMethods } from '@frontend/cts-core';
import { isEqualAsset } from '@frontend/trade-foundation';
import type { AssetReference } from '@frontend/trading-utils';
import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { useDisplayCurrency, useTokenizedAssetsConfig } from '../../../markets';
import { useStackNavigation } from '../../../navigation';
import type { DefineRouteParams, TradeSide } from '../../router/params';
import { namedAsset } from '../chooseDefineView';
import { DefineLayout } from '../DefineLayout';
import { useTokenizedMarket } from '../equities/useTokenizedMarket';
import { otherSide, type Trade } from '../form/trade';
import { useDefineForm } from '../form/useDefineForm';
import { type TradeLimits, useTradeLimits } from '../form/useTradeLimits';
import { useSchedule } from '../schedule/useSchedule';
import { useTranslation } from '../texts';
import { ConvertInputs } from './ConvertInputs';
import { chooseSpendAsset } from './chooseSpendAsset';
import { useConvertAssetsPersistence } from './useConvertAssetsPersistence';
import { useGetAutoConvertAllowance } from './useGetAutoConvertAllowance';

type Sides = Record<TradeSide, AssetReference | undefined>;

/** Above the allowance the backend tells no limits at all; dollars and USDG change one for one. */
function withAllowance(limits: TradeLimits, allowance: number | undefined): TradeLimits {
  // Bounds that did arrive win; the allowance only fills in where there are none.
  if (allowance === undefined || limits.bounds) return limits;
  // `toFixed()` without digits writes plain notation: 1e21 becomes "1000000000000000000000", not
  // an exponent.
  const max = new Decimal(allowance).toFixed();
  // An allowance of 2500 gives "0" to "2500" on both sides, because the rate is 1.
  const bounds = { min: '0', max, min_in_receive: '0', max_in_receive: max };
  // The error goes too, since the limits are now known from the allowance.
  return { ...limits, bounds, maxAmount: max, rate: new Decimal(1), error: null };
}

export function ConvertDefineView({ params }: { params: DefineRouteParams }) {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'Trade'>();
  const displayAsset = useDisplayCurrency();
  const methods = usePaymentMethods({ displayAsset });
  const { canConvert } = useTokenizedAssetsConfig();
  const { loaded, persistedAssets, persistAssets } = useConvertAssetsPersistence();
  // Set only while a scheduled order is edited. Its assets then fill both sides, and the inputs
  // are disabled below.
  const edited = params.editingScheduledOrderSession?.action;
  // A spend asset named by the route is left out here, because it has to pass through
  // `chooseSpendAsset` together with the balances.
  const [sides, setSides] = useState<Sides>({
    spend: edited?.spendAsset,
    receive: edited?.receiveAsset ?? namedAsset(params, 'receive'),
  });

  // This sets state during render, which React allows for a component's own state: it renders
  // again at once. The guard on `sides.spend` ends the loop. While no asset can be chosen nothing
  // is set, and the next render tries again, for example when the persisted assets have loaded.
  if (!sides.spend && methods.data) {
    // A copy, because the delete below would otherwise change the map held in the query's data.
    const balances = new Map(methods.data.balance);
    // The asset to be received must not be offered as the one to spend.
    balances.delete(sides.receive?.asset ?? '');
    const spend = chooseSpendAsset({
      named: namedAsset(params, 'spend'),
      persisted: { loaded, asset: persistedAssets?.spendAsset },
      balances,
      canConvert,
      fallbackCurrency: displayAsset,
    });
    const last = persistedAssets?.receiveAsset;
    // The last received asset is reused only if it differs from the chosen spend asset. With BTC
    // remembered and BTC chosen to spend, the receive side stays empty for the customer to pick.
    const receive = sides.receive ?? (last?.asset === spend?.asset ? undefined : last);
    if (spend) setSides({ spend, receive });
  }

  const market = useTokenizedMarket(sides);
  const schedule = useSchedule(params);
  // A queued market overrides whatever schedule the customer has chosen.
  const trade: Trade = {
    tradeType: 'convert',
    spendAsset: sides.spend,
    receiveAsset: sides.receive,
    scheduledOrderType: market?.isQueued ? 'queued' : schedule.type,
  };
  const { allowance } = useGetAutoConvertAllowance(sides.spend?.asset, sides.receive?.asset);
  const form = useDefineForm({
    params,
    trade,
    schedule,
    limits: withAllowance(useTradeLimits(trade), allowance),
    usualSide: 'spend',
    isRestricted: market?.isRestricted,
    onReview: persistAssets,
  });

  /** An amount or a price of one asset means nothing for another. */
  function changeSides(next: Sides) {
    const { input, side, setSide } = form.amount;
    // The amount survives when only the other side changes. With an amount typed in BTC, going
    // from BTC to ETH to BTC to SOL keeps it, while replacing BTC empties it.
    if (next[side]?.asset !== sides[side]?.asset) input.set('');
    setSide(side);
    if (schedule.type === 'custom') schedule.waitForPrice();
    setSides(next);
  }

  // The typed side now holds the other asset, so a reversal also empties the amount.
  const reverse = () => changeSides({ spend: sides.receive, receive: sides.spend });

  function selectAsset(side: TradeSide) {
    const other = sides[otherSide(side)];
    navigation.navigate('Search', {
      variant: side === 'spend' ? 'convertFromExtended' : 'convertToExtended',
      conversionOtherAsset: other,
      // Picking the asset that already stands on the other side swaps the two, so the pair doesn't
      // end up with the same asset twice. In BTC to ETH, choosing ETH to spend gives ETH to BTC.
      onSelect: ({ asset, asset_class }) =>
        other && isEqualAsset(other, { asset, asset_class })
          ? reverse()
          : changeSides({ ...sides, [side]: { asset, asset_class } }),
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
