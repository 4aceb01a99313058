/*
 * Builds the content of the sheets that put one offer in front of the user after a trade. The
 * invite sheets share useInviteContent, which writes its own title, while the spin and auto-earn
 * sheets share useOfferContent, which keeps the usual trade heading and lists the offer ahead of
 * the details link. The hooks here don't consult the eligibility checks in experiments.ts, so they
 * count on the router having picked the right sheet.
 */
import { useAssetFormatter } from '@frontend/formatting-core';
import { useSpinJackpotText } from '@frontend/rewards-core';
import type { AssetAmount } from '@frontend/trading-utils';
import { useAssetName } from '../../../../markets/markets';

import { useNavigateToSpinGame } from '../../success/successOffers/spinToWin';
import { useAutoEarnText } from '../../success/successOffers/useAutoEarnText';
import { useTurnOnAutoEarn } from '../../success/successOffers/useTurnOnAutoEarn';
import type { TradeSuccessParams } from '../../success/TradeSuccessParams';
import type { SuccessSheetProps } from '../pieces';
import {
  listActions,
  type MaybeAction,
  useInviteFriendsAction,
  useLeavingAction,
  useViewTransactionDetailsAction,
} from '../successSheetActions';
import { useTranslation } from '../texts';
import { useTradeHeading } from './standardContent';
import { useAppRatingOnDismiss } from './useAppRatingOnDismiss';

/**
 * The money side supplies the amount in the title and the traded side the name. A buy of BTC for
 * 50 USD passes the 50 USD as money and BTC as traded; a sell passes them the other way round.
 */
function useInviteContent(
  side: 'BUY' | 'SELL',
  { refId, reward }: TradeSuccessParams,
  money: AssetAmount,
  traded: Omit<AssetAmount, 'amount'>,
): SuccessSheetProps {
  const { t } = useTranslation();
  const amount = useAssetFormatter(money.asset)(money.amount);
  // The asset's code stands in when no name is found.
  const asset = useAssetName(traded) ?? traded.asset;
  return {
    title: t(`SUCCESS.SHEET.${side}.INVITE.FRIENDS.TITLE`, { amount, asset }),
    actions: listActions(
      useInviteFriendsAction(reward),
      useViewTransactionDetailsAction({ refId, assetClass: traded.asset_class }),
    ),
    onDismiss: useAppRatingOnDismiss(),
  };
}

export const useBuySuccessSheetExperimentParams = (trade: TradeSuccessParams) =>
  useInviteContent('BUY', trade, trade.amounts.spend, trade.amounts.receive);

export function useSellSuccessSheetExperimentParams(trade: TradeSuccessParams) {
  // Leaves out the amount sold, since the title quotes the money received instead.
  const { asset, asset_class } = trade.amounts.spend;
  return useInviteContent('SELL', trade, trade.amounts.receive, { asset, asset_class });
}

function useOfferContent(trade: TradeSuccessParams, offer: MaybeAction): SuccessSheetProps {
  const viewDetails = useViewTransactionDetailsAction({
    refId: trade.refId,
    assetClass: trade.amounts.receive.asset_class,
  });
  return { ...useTradeHeading(trade), actions: listActions(offer, viewDetails) };
}

export function useStwSuccessSheetExperimentParams(trade: TradeSuccessParams) {
  const { t } = useTranslation();
  const row = {
    iconKey: 'Gift',
    title: t('PTL.SUCCESS.SPIN_TO_WIN.TITLE'),
    description: t('PTL.SUCCESS.SPIN_TO_WIN.DESCRIPTION', { amount: useSpinJackpotText() }),
  };
  // The hook returns a builder, hence the two calls in a row.
  return useOfferContent(trade, useLeavingAction()(row, useNavigateToSpinGame()));
}

export function useAutoEarnSuccessSheetExperimentParams(trade: TradeSuccessParams) {
  const { t } = useTranslation();
  const { asset } = trade.amounts.receive;
  // Once isOn is true the row changes to a check mark and loses its onPress, so turnOn can't be
  // called from it again.
  const { isOn, turnOn } = useTurnOnAutoEarn(asset);
  return useOfferContent(trade, {
    iconKey: isOn ? 'Check' : 'Earn',
    title: t(isOn ? 'PTL.SUCCESS.AUTO_EARN.IS_ON' : 'PTL.SUCCESS.AUTO_EARN.TURN_ON'),
    description: useAutoEarnText(asset),
    onPress: isOn ? undefined : turnOn,
  });
}
