/*
 * Builds the content of the standard, shares and bundle sheets, and the heading that some offer
 * sheets reuse. useTradeSuccessSheetParams joins that heading with the next steps and the dismiss
 * handler, and the shares hook swaps only the description of its result. Bundles take a separate
 * path, straight from the two amounts. A scheduled order is worded by its timing and is offered
 * just the action to view it.
 */
import { useAssetFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import { useRootNavigation } from '../../../../base/navigation';
import { useAssetName } from '../../../../markets/markets';

import { getTitleTextKey, isScheduled, tradedSideOf } from '../../success/describeTrade';
import { toRecurringOrderInput } from '../../success/ProductsUpSell/useMakeRecurringOrder';
import type { TradeSuccessParams } from '../../success/TradeSuccessParams';
import { useTargetPriceText, useTradeWords } from '../../success/useTradeWords';
import type { SuccessSheetProps } from '../pieces';
import {
  getRecurringIntervalLabel,
  listActions,
  useLeavingAction,
  useSetUpRecurringBuyAction,
  useTradeAssistantAction,
  useViewOrderAction,
  useViewPortfolioAction,
  useViewTransactionDetailsAction,
} from '../successSheetActions';
import { useTranslation } from '../texts';
import { useAppRatingOnDismiss } from './useAppRatingOnDismiss';

/**
 * The part of the text key for each trade type: 'sell' leads to SUCCESS.SHEET.SELL.TITLE.
 */
const TYPES = { buy: 'BUY', sell: 'SELL', convert: 'CONVERT' } as const;

/** Only an order that has run is told as done. */
export function useTradeHeading(trade: TradeSuccessParams) {
  const { t } = useTranslation();
  const words = useTradeWords(trade);
  const price = useTargetPriceText(trade);
  const { type, orderType, wasEdited } = trade;
  if (!isScheduled(trade))
    return {
      title: t(`SUCCESS.SHEET.${TYPES[type]}.TITLE`, words),
      description: t(`SUCCESS.SHEET.${TYPES[type]}.DESCRIPTION`, words),
    };
  // An instant order can still be scheduled, and is then told as queued. It takes the 'queued'
  // title and the WHEN.OPEN text; a 'custom' order takes WHEN.PRICE with its target price, and a
  // recurring one its interval.
  const kind = orderType.type === 'instant' ? 'queued' : orderType.type;
  const when =
    orderType.type === 'recurring'
      ? getRecurringIntervalLabel(orderType.interval, t)
      : t(kind === 'custom' ? 'SUCCESS.SHEET.WHEN.PRICE' : 'SUCCESS.SHEET.WHEN.OPEN', { price });
  // An edited order gets the 'edited' title whatever its kind, while the description still tells
  // when it runs.
  return {
    title: t(`SUCCESS.SHEET.SCHEDULED.TITLE.${wasEdited ? 'edited' : kind}`),
    description: `${t(getTitleTextKey(trade), words)}\n${when}`,
  };
}

function usePriceAlertAction({ type, amounts: { receive } }: TradeSuccessParams) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // Converting into a coin doesn't count, so only a buy gets the handler that opens the alert
  // screen.
  const isCoinBought = type === 'buy' && receive.subclass === 'crypto';
  return useLeavingAction()(
    {
      iconKey: 'Bell',
      title: t('SUCCESS.SHEET.BUY.ACTION.PRICE_ALERT.TITLE'),
      description: t('SUCCESS.SHEET.BUY.ACTION.PRICE_ALERT.DESCRIPTION'),
    },
    isCoinBought
      ? () => navigation.navigate('PriceAlertCreation', { asset: receive.asset })
      : undefined,
  );
}

/** Nothing for a record that doesn't say what was traded. */
export function useTradeSuccessSheetParams(
  trade: TradeSuccessParams,
): SuccessSheetProps | undefined {
  const traded = trade.amounts[tradedSideOf(trade)];
  const heading = useTradeHeading(trade);
  const onDismiss = useAppRatingOnDismiss();
  const makeRecurring = useSetUpRecurringBuyAction(toRecurringOrderInput(trade, useNow()));
  const sellAtTarget = useTradeAssistantAction(trade);
  const viewOrder = useViewOrderAction(trade);
  const setPriceAlert = usePriceAlertAction(trade);
  const viewPortfolio = useViewPortfolioAction();
  const viewDetails = useViewTransactionDetailsAction({
    refId: trade.refId,
    assetClass: traded.asset_class,
  });
  // Stands below the hooks because returning before them would change their order between renders.
  if (!traded.asset) return undefined;
  // The portfolio link fills in only when there is no price alert action, so the two never appear
  // together.
  const nextSteps = isScheduled(trade)
    ? [viewOrder]
    : [makeRecurring, sellAtTarget, setPriceAlert ?? viewPortfolio, viewDetails];
  return { ...heading, actions: listActions(...nextSteps), onDismiss };
}

export function useRevampedSharesSuccessSheetParams(
  trade: TradeSuccessParams,
): SuccessSheetProps | undefined {
  const { t } = useTranslation();
  const standard = useTradeSuccessSheetParams(trade);
  const words = useTradeWords(trade);
  // A scheduled order keeps the standard description, since replacing it would lose the line on
  // when it runs.
  if (!standard || isScheduled(trade)) return standard;
  const side = trade.type === 'buy' ? 'BUY' : 'SELL';
  return { ...standard, description: t(`SUCCESS.SHEET.SHARES.${side}.DESCRIPTION`, words) };
}

/**
 * Has no wording for scheduled orders: chooseTradeSheet answers 'standard' for those before it
 * looks at the asset class.
 */
export function useRevampedBundleSuccessSheetParams({
  type,
  amounts: { spend, receive },
  refId,
}: TradeSuccessParams): SuccessSheetProps {
  const { t } = useTranslation();
  // Puts the money first whichever way the trade went. Buying a bundle for 100 USD takes the 100
  // USD from spend and the bundle from receive; a sell swaps them.
  const [money, bundle] = type === 'buy' ? [spend, receive] : [receive, spend];
  const amount = useAssetFormatter(money.asset)(money.amount);
  const bundleName = useAssetName(bundle) ?? bundle.asset;
  return {
    title: t(`BUNDLES.SUCCESS_SHEET.REVAMP.TITLE.${type === 'buy' ? 'BUY' : 'SELL'}`, {
      amount,
      bundleName,
    }),
    actions: listActions(useViewTransactionDetailsAction({ refId })),
    onDismiss: useAppRatingOnDismiss(),
  };
}
