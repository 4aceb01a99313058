/*
 * Shows a share sheet with one card for a futures position. The sheet takes the position from the
 * route and passes it on as the subject, and the card works out the return, the leverage and the
 * direction from it.
 */
import { useFormattedNumber, usePercentFormatter } from '@frontend/formatting-core';
import { useRouteParams } from '../../base/navigation';
import {
  type FuturesPosition,
  getBaseAssetNameFromContract,
  getReturnOnMargin,
} from '../../markets/futures';
import { TradeAssetIcon, useAssetName } from '../../markets/markets';
import { positionDetailTexts } from '../../trading/futures';

import { ShareCard, type ShareCardProps } from './cards/ShareCard';
import { useAssetShareMessage } from './links/useShareMessages';
import { ShareSheet } from './ShareSheet';

/**
 * Borrowed from the position's detail page, so that both use the same words.
 */
const { useTranslation } = positionDetailTexts;

/** Tells the result in per cent only: not how much money stands behind it. */
function PnlCard({ position, ...card }: ShareCardProps & { position: FuturesPosition }) {
  const { t } = useTranslation();
  const asset = {
    asset: getBaseAssetNameFromContract(position.instrument),
    asset_class: 'currency',
  };
  // Falls back to the asset's code while there is no name for it.
  const name = useAssetName(asset) ?? asset.asset;
  const formatPercent = usePercentFormatter({ decimals: 'long', sign: 'exceptZero' });
  const share = getReturnOnMargin(position);
  // A position without a fixed leverage is shown as 1×.
  const leverage = useFormattedNumber(position.maxFixedLeverage ?? 1);
  const isLong = position.type === 'buy';
  // The card's own props are spread first, so the message and the values set here win. A return
  // above zero gets the positive tone; zero, a loss or a missing return gets the primary one.
  return (
    <ShareCard
      {...card}
      {...useAssetShareMessage({ asset, shareType: 'asset-chart' })}
      caption={`${t(isLong ? 'FUTURES.OPEN_POSITION.LONG' : 'FUTURES.OPEN_POSITION.SHORT')} ${leverage}×`}
      icon={<TradeAssetIcon asset={asset.asset} assetClass="currency" size="md" />}
      shareType="futures-pnl"
      title={t('FUTURES.DETAIL.TITLE', { asset: name })}
      tone={(share ?? 0) > 0 ? 'positive' : 'primary'}
      value={formatPercent(share)}
    />
  );
}

/**
 * Kept outside the component, so the list is the same object on each render.
 */
const CARDS = [{ id: 'futures-pnl', component: PnlCard }];

export function FuturesSharePNLSheet() {
  const { position, displayedIn } = useRouteParams<'FuturesSharePNLSheet'>();
  return (
    <ShareSheet
      cards={CARDS}
      shareContent={position.instrument}
      shareSource={displayedIn}
      shareType="futures-pnl"
      subject={{ position }}
    />
  );
}
