import { useLatestCallback } from '@frontend/hooks';
import { useRef, useState } from 'react';
import { useOrvaxChatUi } from '../../projection/chatUi';
import { type ApprovalItem, isCompletionBlocked, shouldSetConfirming } from './approvalRules';

type ApprovalSwipe = Pick<
  ApprovalItem,
  | 'decision'
  | 'status'
  | 'isPendingResolution'
  | 'swipeUsesLoading'
  | 'swipeVariant'
  | 'swipeOutcome'
> & { itemId: string; mapKey: string };

/** Hands the customer's approval in, once. Only what wasn't taken can be handed in again. */
export function useApprovalSwipe({
  itemId,
  mapKey,
  swipeOutcome = 'approved',
  ...item
}: ApprovalSwipe) {
  const { submitToolResult } = useOrvaxChatUi();
  const [isConfirming, setIsConfirming] = useState(false);
  // State alone would let a second swipe through before the next render.
  const isHandedIn = useRef(false);

  const handleComplete = useLatestCallback(async () => {
    if (isHandedIn.current || isCompletionBlocked({ ...item, isConfirming })) return;
    isHandedIn.current = true;
    if (shouldSetConfirming(item)) setIsConfirming(true);
    const isTaken = await submitToolResult(mapKey, itemId, { outcome: swipeOutcome }).catch(
      () => false,
    );
    if (isTaken) return;
    isHandedIn.current = false;
    setIsConfirming(false);
  });

  return { isConfirming, handleComplete };
}
