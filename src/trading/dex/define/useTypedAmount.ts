import { type AmountInput, sanitizeAmount, useAmount } from '@frontend/amount-input';
import { useDebouncedValue } from '@frontend/hooks';

const REST_MS = 300;

/** The typed amount, and the same once the typing rests. */
export function useTypedAmount(input: AmountInput) {
  const typed = sanitizeAmount(useAmount(input));
  return { typed, rested: useDebouncedValue(typed, REST_MS) };
}
