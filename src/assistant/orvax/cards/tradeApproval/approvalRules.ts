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

export const deriveMultiTradePrimaryAmount = ({
  total,
  totalSpend,
  legs,
}: Pick<MultiTradeApprovalItem, 'total' | 'totalSpend' | 'legs'>): ApprovalMoneyValue | undefined =>
  total ?? totalSpend ?? addUp(legs.map(({ quote }) => quote.spend));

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
