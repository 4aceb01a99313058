/*
 * Decides whether a typed amount can be borrowed, and which message explains it if not. The hook
 * debounces the text and passes on whether it has settled; checkBorrowAmount then returns the
 * first problem it meets, so the order of its checks is the order of importance.
 */
import { parseOptionalNumber } from '@frontend/consumer-loans';
import { useDebouncedValue } from '@frontend/hooks';

const SETTLES_AFTER_MS = 800;

export type BorrowValidationErrorState =
  'repay_required' | 'no_collateral' | 'none' | 'below_min' | 'above_max' | 'insufficient_margin';

interface BorrowRequest {
  /** As it is typed. */
  amount: string;
  maxBorrow: number;
  minBorrow: number;
  hasActiveLoans: boolean;
  availableMargin?: number;
  requiredMargin?: number;
}

const isNothing = (amount: string) => amount === '' || amount === '0';

function checkBorrowAmount(
  { amount, maxBorrow, minBorrow, hasActiveLoans, ...margins }: BorrowRequest,
  isSettled: boolean,
): BorrowValidationErrorState | undefined {
  const { availableMargin, requiredMargin } = margins;
  const typed = parseOptionalNumber(amount) ?? 0;
  // Comes before the look at the amount, so the reason shows even in an empty field.
  if (maxBorrow <= 0) return hasActiveLoans ? 'repay_required' : 'no_collateral';
  if (typed === 0) return 'none';
  if (typed < minBorrow) return isSettled ? 'below_min' : 'none';
  if (typed > maxBorrow) return 'above_max';
  // A margin that isn't known refuses nothing.
  const isSecured =
    availableMargin === undefined ||
    requiredMargin === undefined ||
    requiredMargin <= availableMargin;
  return isSecured ? undefined : 'insufficient_margin';
}

/** That an amount is too small is said only once the customer has stopped typing. */
export function useBorrowValidation(request: BorrowRequest) {
  const { amount } = request;
  const lastSettled = useDebouncedValue(amount, SETTLES_AFTER_MS);
  const isSettled = isNothing(amount) || amount === lastSettled;
  const problem = checkBorrowAmount(request, isSettled);
  // An empty field gives isValid false along with 'none': the button should stay off, but nothing
  // is wrong yet.
  return { isValid: problem === undefined, errorState: problem ?? 'none' };
}
