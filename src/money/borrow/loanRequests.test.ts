/** @jest-environment node */
import { getBorvikV1Loans } from '@frontend/zweb-internal-handlers';
import { QueryClient } from '@tanstack/react-query';
import { isLoanOpen } from './repay/useCloseLoan';
import { waitForLoanMutationConsistency } from './waitForLoanMutationConsistency';

// Replaces the reading of loans alone. The other handlers stay real, so the code under test still
// unpacks the answers itself.
jest.mock('@frontend/zweb-internal-handlers', () => ({
  ...jest.requireActual('@frontend/zweb-internal-handlers'),
  getBorvikV1Loans: jest.fn(),
}));

const readLoans = jest.mocked(getBorvikV1Loans);
const readSummary = jest.fn();
const answer = (result: object) => ({ data: { result } }) as never;

/**
 * The cached summary has a balance of -500 and the fetched one -1500, which the check receives as
 * 500 borrowed before and 1500 now. Without a quoteAsset the summary isn't fetched.
 */
function wait(hasReachedConsistentState: () => boolean, quoteAsset?: string) {
  const queryClient = new QueryClient();
  jest.spyOn(queryClient, 'fetchQuery').mockImplementation(readSummary);
  jest.spyOn(queryClient, 'getQueryData').mockReturnValue(answer({ borvik_loan_balance: '-500' }));
  return waitForLoanMutationConsistency({
    queryClient,
    loanId: 'L1',
    quoteAsset,
    hasReachedConsistentState,
  });
}

// Clearing the mocks drops their calls but not what they return, so the usual answers are set
// again here, in place of those that an earlier test gave.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  readLoans.mockResolvedValue(answer({ loans: [{ loan_id: 'L1' }] }));
  readSummary.mockResolvedValue(answer({ borvik_loan_balance: '-1500' }));
});
afterEach(() => jest.useRealTimers());

test('one reading is enough when it shows the change', async () => {
  const isConsistent = jest.fn(() => true);
  await wait(isConsistent, 'USDG');
  expect(isConsistent.mock.calls).toEqual([
    [{ hasMatchingLoan: true, borrowedAmount: 1500, previousBorrowedAmount: 500 }],
  ]);
  expect(jest.getTimerCount()).toBe(0);
});

test('a change that never shows is read for six times, and then left', async () => {
  const isConsistent = jest.fn(() => false);
  // Not awaited yet: the wait depends on fake timers, and would never end unless the test moved
  // the time on first.
  const waiting = wait(isConsistent);
  await jest.advanceTimersByTimeAsync(2500);
  await waiting;
  expect(readLoans).toHaveBeenCalledTimes(6);
  expect(readSummary).not.toHaveBeenCalled();
  expect(isConsistent).toHaveBeenLastCalledWith({ hasMatchingLoan: true });
});

// An error isn't taken for a change that doesn't show yet: there is one reading and no second try.
test('a failed reading ends the wait with its error', async () => {
  readLoans.mockRejectedValue(new Error('Offline'));
  await expect(wait(() => false)).rejects.toThrow('Offline');
  expect(readLoans).toHaveBeenCalledTimes(1);
});

test('a loan counts as repaid only where every open one could be read', async () => {
  expect(await isLoanOpen('L1')).toBe(true);
  expect(await isLoanOpen('L2')).toBe(false);
  // L2 isn't in this list either, but the list says that it is incomplete. Its absence then proves
  // nothing, so the answer is an error and not false.
  readLoans.mockResolvedValue(answer({ loans: [{ loan_id: 'L1' }], isIncomplete: true }));
  await expect(isLoanOpen('L2')).rejects.toThrow('cannot be read');
});
