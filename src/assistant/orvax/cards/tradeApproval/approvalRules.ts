import type { SwipeToConfirmV2Props } from '@frontend/design-system-ui-kit-mobile';
import { type AssetFormatterOptions, parseDecimal } from '@frontend/formatting-core';
import { deriveTradeApprovalDisplaySide } from '../../projection/tradeDisplay';
import type {
  DisplaySide,
  MultiTradeApprovalItem,
  TradeApprovalItem,
} from '../../projection/types';
import { addUp } from '../../projection/v2Quote';
import type { ApprovalMoneyValue, TradeSide } from '../../runtime/types';

export type ApprovalItem = TradeApprovalItem | MultiTradeApprovalItem;
type SwipeVariant = SwipeToConfirmV2Props['variant'];

export type Answerability = Pick<ApprovalItem, 'decision' | 'status' | 'isPendingResolution'> & {
  isConfirming: boolean;
};

/** Only what still waits for the customer, and is not being answered, takes an answer. */
export const isCompletionBlocked = ({
  decision,
  status,
  isPendingResolution,
  isConfirming,
}: Answerability): boolean =>
  !isPendingResolution || decision !== undefined || status !== 'running' || isConfirming;

export const shouldDisableSwipe = isCompletionBlocked;

/** An item that brings its own outcome shows that at once, and no wait. */
export const shouldSetConfirming = ({
  swipeUsesLoading,
  swipeVariant,
}: Pick<ApprovalItem, 'swipeUsesLoading' | 'swipeVariant'>): boolean =>
  swipeUsesLoading ?? swipeVariant === undefined;

interface SwipeTexts {
  successLabel: string;
  failureLabel: string;
}

/** How the control tells the decision. Nothing before there is one. */
export function deriveSwipeState({
  swipeVariant,
  decision,
  swipeCompleteText,
  successLabel,
  failureLabel,
}: Pick<ApprovalItem, 'swipeVariant' | 'decision' | 'swipeCompleteText'> & SwipeTexts): {
  completeText?: string;
  variant?: SwipeVariant;
} {
  switch (decision) {
    case 'approved':
      return {
        completeText: swipeCompleteText ?? successLabel,
        variant: swipeVariant ?? 'success',
      };
    case 'rejected':
      return { completeText: failureLabel, variant: 'neutral' };
    case undefined:
      return {};
  }
}

const isMore = (one: ApprovalMoneyValue, other: ApprovalMoneyValue | undefined) =>
  one.asset === other?.asset &&
  parseDecimal(one.amount)?.gt(parseDecimal(other.amount) ?? Number.NaN) === true;

/** What a basket costs or brings in all. Nothing where that is no one sum. */
export function deriveMultiTradePrimaryAmount({
  quoteType,
  total,
  totalSpend,
  legs,
}: Pick<MultiTradeApprovalItem, 'quoteType' | 'total' | 'totalSpend' | 'legs'>):
  | ApprovalMoneyValue
  | undefined {
  const quotes = legs.map(({ quote }) => quote);
  if (quoteType === 'sell') {
    const isSold = quotes.some(({ spend }) => spend.asset === total?.asset);
    return total && !isSold ? total : addUp(quotes.map(({ receive }) => receive));
  }
  const spent = addUp(quotes.map(({ spend }) => spend));
  if (total || !spent) return total;
  // Agents also name the first trade's part as the whole.
  return isMore(spent, totalSpend) ? spent : (totalSpend ?? spent);
}

/** What a purchase costs in all, where that isn't the amount that its card shows large. */
export function deriveSeparateTotal({
  quote: { spend },
  details,
}: Pick<TradeApprovalItem, 'quote' | 'details'>): ApprovalMoneyValue | undefined {
  const total = details?.find(({ label }) => label === 'TOTAL')?.value;
  const isSpend =
    total?.asset === spend.asset &&
    parseDecimal(total.amount)?.equals(parseDecimal(spend.amount) ?? Number.NaN);
  return isSpend ? undefined : total;
}

type Decimals = AssetFormatterOptions['decimals'];

/** The asset that is traded is shown to the last digit. */
export const deriveMultiTradeLegAmountDecimals = (
  quoteType: TradeSide = 'buy',
): { spend: Decimals; receive: Decimals } =>
  quoteType === 'buy'
    ? { spend: 'display', receive: 'asset' }
    : { spend: 'asset', receive: 'display' };

const MOST_NAMED = 4;

export function deriveMultiTradeAssetSummary(legs: readonly { asset: string }[]) {
  const names = [...new Set(legs.map(({ asset }) => asset))];
  const visibleAssetNames = names.slice(0, MOST_NAMED);
  const overflow = names.length - visibleAssetNames.length;
  const shown = overflow > 0 ? [...visibleAssetNames, `+${overflow}`] : visibleAssetNames;
  return { visibleAssetNames, label: shown.join(', ') };
}

export const getSingleTradeDisplaySide = ({
  displaySide,
  side,
}: Pick<TradeApprovalItem, 'displaySide' | 'side'>): DisplaySide =>
  displaySide ?? deriveTradeApprovalDisplaySide(side);

export const getApprovalSide = (item: ApprovalItem): DisplaySide =>
  item.kind === 'multi_trade_approval' ? item.quoteType : getSingleTradeDisplaySide(item);
