/*
 * Renders the hook in deposit mode over mocked operations and checks that the entries come back
 * sorted by time, each with its method name.
 */
import { renderHook } from '@testing-library/react';
import { FundingMode } from '../../../core/constants';
import { useFundingStatuses } from './useFundingStatuses';

// The backend promises no order.
jest.mock('../../../operations', () => {
  // Wire has no time at all, so it counts as 0 and lands last; Cash has only a request time, 1,
  // and comes just before it.
  const answer = {
    data: [
      { method: 'Card', created_time: 2 },
      { method: 'Wire' },
      { method: 'SEPA', created_time: 3 },
      { method: 'Cash', request_time: 1 },
    ],
  };
  return { useListDepositStatus: () => answer, useGetWithdrawalStatus: () => answer };
});

test('the newest movement comes first', () => {
  const { result } = renderHook(() => useFundingStatuses(FundingMode.Deposit, { asset: 'USD' }));
  const methods = result.current.data?.map(({ methodName }) => methodName);
  expect(methods).toEqual(['SEPA', 'Card', 'Cash', 'Wire']);
});
