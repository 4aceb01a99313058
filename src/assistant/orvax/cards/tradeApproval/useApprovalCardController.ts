/*
 * Turns one approval item into the props of the swipe card, except for its question and children.
 * The item goes to useApprovalSwipe, whose isConfirming feeds the disabled and loading props, and
 * to deriveSwipeState, which gives the text and variant for the end of the swipe. Two cases
 * override that end: an item closed without a known decision, and a decision on its way that the
 * chat reports as unsent.
 */
import { useOrvaxChatUi } from '../../projection/chatUi';
import { MULTI_TRADE_APPROVAL_MAP_KEY, TRADE_APPROVAL_MAP_KEY } from '../../tools/mapKeys';
import type { ApprovalCardShellProps } from './ApprovalCardShell';
import {
  type ApprovalItem,
  deriveSwipeState,
  getApprovalSide,
  shouldDisableSwipe,
} from './approvalRules';
import { type Translate, useTranslation } from './texts';
import { useApprovalSwipe } from './useApprovalSwipe';

const SIDE_LABELS = {
  buy: 'ORVAX_CHAT.TRADE_APPROVAL.BUY',
  sell: 'ORVAX_CHAT.TRADE_APPROVAL.SELL',
  convert: 'ORVAX_CHAT.TRADE_APPROVAL.CONVERT',
} as const;

export const getSideLabel = (item: ApprovalItem, t: Translate): string =>
  t(SIDE_LABELS[getApprovalSide(item)]);

type CardController = Omit<ApprovalCardShellProps, 'question' | 'children'>;

export function useApprovalCardController(item: ApprovalItem): CardController {
  const { t } = useTranslation();
  const { id, kind, decision, isPendingResolution, isDecisionOnItsWay = false } = item;
  const { isConfirming, handleComplete } = useApprovalSwipe({
    ...item,
    itemId: id,
    mapKey: kind === 'multi_trade_approval' ? MULTI_TRADE_APPROVAL_MAP_KEY : TRADE_APPROVAL_MAP_KEY,
  });
  const { completeText, variant } = deriveSwipeState({
    ...item,
    successLabel: t('ORVAX_CHAT.TRADE_APPROVAL.TRANSACTION_SUCCESS'),
    failureLabel: t('ORVAX_CHAT.TRADE_APPROVAL.TRANSACTION_FAILURE'),
  });
  // Nothing is awaited any more, yet no decision is known: status 'done' then reads ANSWERED, any
  // other status CLOSED.
  const isClosed = !isPendingResolution && decision === undefined;
  // The flag belongs to the whole chat, so it counts only for an item whose own decision is on its
  // way.
  const isUnsent = useOrvaxChatUi().isAnswerUnsent === true && isDecisionOnItsWay;
  // Whoever has approved it elsewhere must not take it for one that ran out, and buy again.
  const closing = item.status === 'done' ? 'ANSWERED' : 'CLOSED';
  // This is only the second choice for swipeCompleteText: UNCONFIRMED goes before it when the
  // answer is unsent.
  const endText = isClosed ? t(`ORVAX_CHAT.TRADE_APPROVAL.${closing}`) : completeText;

  return {
    swipeText: t('ORVAX_CHAT.TRADE_APPROVAL.SWIPE_TO', { side: getSideLabel(item, t) }),
    swipeProcessingText: t('ORVAX_CHAT.TRADE_APPROVAL.PROCESSING'),
    swipeCompleteText: isUnsent ? t('ORVAX_CHAT.TRADE_APPROVAL.UNCONFIRMED') : endText,
    swipeVariant: isClosed || isUnsent ? 'neutral' : variant,
    swipeDisabled: shouldDisableSwipe({ ...item, isConfirming }),
    // Until the backend has the decision, it may still get lost.
    isLoading: (isConfirming && isPendingResolution) || (isDecisionOnItsWay && !isUnsent),
    onSwipeComplete: handleComplete,
  };
}
