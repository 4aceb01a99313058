/*
 * Swipes twice at once, four times over, against a fake submitToolResult that the chat context
 * supplies. The answers are, in turn, not taken, lost with an error, and taken, which shows when
 * the guard in useApprovalSwipe opens again.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { type OrvaxChatUi, OrvaxChatUiProvider } from '../../projection/chatUi';
import { useApprovalSwipe } from './useApprovalSwipe';

test('an approval is handed in once, and again only if it was not taken', async () => {
  const submitToolResult = jest.fn<Promise<boolean>, unknown[]>();
  const ui = { submitToolResult } as unknown as OrvaxChatUi;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <OrvaxChatUiProvider value={ui}>{children}</OrvaxChatUiProvider>
  );
  const review = {
    itemId: 'request_trade_review:1',
    mapKey: 'trade_approval',
    decision: undefined,
    status: 'running',
    isPendingResolution: true,
    swipeOutcome: 'confirm',
  } as const;
  const { result } = renderHook(() => useApprovalSwipe(review), { wrapper });
  const swipeTwice = () =>
    act(async () => {
      // Both calls start before React can render again, so the isConfirming state can't stop the
      // second one; the ref has to.
      await Promise.all([result.current.handleComplete(), result.current.handleComplete()]);
    });

  submitToolResult.mockResolvedValueOnce(false);
  await swipeTwice();
  submitToolResult.mockRejectedValueOnce(new Error('lost'));
  await swipeTwice();
  expect(result.current.isConfirming).toBe(false);
  submitToolResult.mockResolvedValue(true);
  await swipeTwice();
  await swipeTwice();
  expect(result.current.isConfirming).toBe(true);
  // Eight calls make three submissions: one refused, one rejected, one taken. The last pair adds
  // none.
  expect(submitToolResult).toHaveBeenCalledTimes(3);
  expect(submitToolResult).toHaveBeenLastCalledWith('trade_approval', review.itemId, {
    outcome: 'confirm',
  });
});
