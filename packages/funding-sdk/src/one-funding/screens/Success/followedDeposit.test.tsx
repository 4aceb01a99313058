/*
 * Runs the hook that follows a deposit and the hook behind the trade offer side by side on one
 * query client, with a faked backend and fake timers, to show that an answer fetched for one also
 * reaches the other.
 */
import { setZwebRequestConfig } from '@frontend/zweb-request';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import { useFollowedDeposit } from '../deposits/useFollowedDeposit';
import { useDepositCreditForTradeCta } from './useDepositCreditForTradeCta';

test('the trade offer waits for the same answers as the screen that follows the deposit', async () => {
  jest.useFakeTimers();
  setZwebRequestConfig({ domain: 'http://backend.test' });
  // The fetch mock reads this variable at each call, so a later change shows in the next answer.
  let status = 'Pending';
  const fetch = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json({ result: [{ id: 'a1', status, amount: '5' }] }));
  const client = new QueryClient();
  const { result } = renderHook(
    () => ({
      followed: useFollowedDeposit('a1', 5000).deposit?.status,
      ...useDepositCreditForTradeCta({ transactionId: 'a1', shouldPoll: true }),
    }),
    {
      wrapper: ({ children }) => (
        <QueryClientProvider client={client}>{children}</QueryClientProvider>
      ),
    },
  );
  await act(() => jest.advanceTimersByTimeAsync(10_500));
  expect(result.current).toMatchObject({ followed: 'Pending', isDepositCredited: false });
  // Fetched at 0, 5 and 10 seconds. Three calls for both hooks together mean that they share one
  // query.
  expect(fetch).toHaveBeenCalledTimes(3);

  // The offer has stopped asking by then.
  status = 'Success';
  // The fetch at 15 seconds is made for useFollowedDeposit, yet its answer changes both results.
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(result.current).toMatchObject({ followed: 'Success', isDepositCredited: true });
});
