/*
 * Offers to repeat recent trades or resume a draft from within the action panel. The wrapper
 * gathers the trades and drops those that no longer make sense, the list renders them, and a press
 * passes through the entry checks before the trade screen replaces the sheet. Drafts and recent
 * trades share one row and one way to open, and differ in where the amount and the route params
 * come from.
 */
import { BOTTOM_SHEET_SPACING, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { parseDecimal, usePtlAssetFormatter } from '@frontend/formatting-core';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useDispatch } from 'react-redux';
import { useRootNavigation } from '../../base/navigation';
import { TradeAssetIcon } from '../../markets/markets';
import {
  getRecentTradeKey,
  type QuickTradeDraft,
  type RecentInstantTrade,
  setPtlPaymentMethod,
  type TradeRouteParams,
  useQuickTrades,
  useTradeEntryChecks,
} from '../../trading/trade';

import { ActionRow } from './ActionRow';
import { getDraftParams, getRecentTradeParams } from './quickTradeParams';
import { useTranslation } from './texts';

type QuickTrade = QuickTradeDraft | RecentInstantTrade;

/**
 * The asset the trade is about: selling BTC for USD gives BTC, the spent side, and buying BTC with
 * USD also gives BTC, now the received side.
 */
const tradedAssetOf = (trade: QuickTrade) =>
  trade.tradeType === 'sell' ? trade.spend : trade.receive;

interface QuickTradeRowProps {
  trade: QuickTrade;
  amount: string | undefined;
  subtitle: string;
  onPress: () => void;
}

/**
 * The amount joins the subtitle only when it parses to more than zero, so a draft with no amount,
 * or with "0", shows the subtitle alone.
 */
function QuickTradeRow({ trade, amount, subtitle, onPress }: QuickTradeRowProps) {
  const { t } = useTranslation();
  // `amountAsset` names the side the amount is counted in, so the formatter must be given the
  // asset of that same side.
  const format = usePtlAssetFormatter(trade[trade.amountAsset], { isOwn: true });
  const { asset, asset_class } = tradedAssetOf(trade);
  return (
    <ActionRow
      icon={<TradeAssetIcon asset={asset} assetClass={asset_class} size="xl" />}
      onPress={onPress}
      subtitle={
        amount && parseDecimal(amount)?.gt(0) ? `${subtitle} · ${format(amount)}` : subtitle
      }
      title={t(`ACTION_PANEL.QUICK_TRADES.${trade.tradeType}`, {
        spend: trade.spend.asset,
        receive: trade.receive.asset,
      })}
      wrapsTitle
    />
  );
}

interface QuickTradeListProps {
  quickTrades: readonly RecentInstantTrade[];
  draft: QuickTradeDraft | undefined;
}

/** A press only fills in the define view: no money moves before the review is confirmed. */
export function QuickTradeList({ quickTrades, draft }: QuickTradeListProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useRootNavigation();
  const { runTradeEntryChecks } = useTradeEntryChecks();

  // Does nothing without params, or once the sheet has lost focus, as on a second press after the
  // first has already navigated.
  function open(trade: QuickTrade, params: TradeRouteParams | undefined) {
    if (!params || !navigation.isFocused()) return;
    // The asset may have been delisted, or sold, since the record was made.
    const pressAgain = () => open(trade, params);
    // A falsy result ends the press here. The checks receive `pressAgain`, which goes through this
    // whole function again, focus and checks included.
    if (!runTradeEntryChecks(trade.tradeType, tradedAssetOf(trade), undefined, pressAgain)) return;
    // Stored before navigating, so the trade screen finds the payment method in place when it
    // mounts. Its currency is overwritten with the asset the trade spends.
    if (trade.tradeType === 'buy' && trade.paymentMethod)
      dispatch(setPtlPaymentMethod({ ...trade.paymentMethod, currency: trade.spend.asset }));
    // Replaces the sheet, so going back from the trade doesn't return to it.
    navigation.replace('Trade', params);
  }

  return (
    <Layout spacingTop={5}>
      <Text
        accessibilityRole="header"
        spacingBottom={2}
        spacingHorizontal={BOTTOM_SHEET_SPACING}
        tone="neutral"
        type="label2"
      >
        {t('ACTION_PANEL.QUICK_TRADES.TITLE')}
      </Text>
      {draft && (
        <QuickTradeRow
          amount={draft.amount}
          onPress={() => {
            // Tracked before the checks, so a press they stop still counts.
            trackingPlan.quickTradesDraftTradePressed();
            open(draft, getDraftParams(draft));
          }}
          subtitle={t('ACTION_PANEL.QUICK_TRADES.DRAFT', { context: draft.orderType })}
          trade={draft}
        />
      )}
      {quickTrades.map((trade, index) => (
        <QuickTradeRow
          key={getRecentTradeKey(trade)}
          amount={trade[trade.amountAsset].amount}
          onPress={() => {
            // The index is the position after filtering, starting at 0.
            trackingPlan.quickTradesRecentTradePressed({ index });
            open(trade, getRecentTradeParams(trade));
          }}
          subtitle={t('ACTION_PANEL.QUICK_TRADES.REPEAT')}
          trade={trade}
        />
      ))}
    </Layout>
  );
}

/**
 * Renders nothing while loading, and nothing when neither a draft nor a recent trade is left, so
 * the heading never stands over an empty list.
 */
export function QuickTradeWrapper() {
  const { getDraft, getQuickTrades, isLoading } = useQuickTrades();
  const { isHeld } = useTradeEntryChecks();
  if (isLoading) return null;
  /** Nobody sells all of an asset twice. */
  const isLeft = ({ tradeType, spend }: QuickTrade) => tradeType === 'buy' || isHeld(spend);
  // A buy always passes; any other trade needs its spent asset to be held still.
  const quickTrades = getQuickTrades().filter(isLeft);
  // The one-element array puts the draft through the same test as the trades, and gives undefined
  // when it is missing or fails.
  const draft = [getDraft()].find((one) => one && isLeft(one));
  return draft || quickTrades.length > 0 ? (
    <QuickTradeList draft={draft} quickTrades={quickTrades} />
  ) : null;
}
