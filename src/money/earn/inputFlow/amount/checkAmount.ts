import { EarnMode } from '@frontend/earn-sdk';
import { Decimal } from 'decimal.js';

interface Limits {
  mode: EarnMode;
  available: number;
  /** The least that a strategy takes in at once, and that may stay in it. */
  minimum: string | undefined;
}

export type AmountCheck = 'empty' | 'fine' | 'tooMuch' | 'tooLittle' | 'leavesTooLittle';

/** What stands in the way of an amount, before the backend is asked. */
export function checkAmount(
  amount: string,
  { mode, available, minimum = '0' }: Limits,
): AmountCheck {
  const wanted = new Decimal(amount || 0);
  if (wanted.isZero()) return 'empty';
  if (wanted.gt(available)) return 'tooMuch';
  if (mode === EarnMode.allocate) return wanted.lt(minimum) ? 'tooLittle' : 'fine';
  const rest = Decimal.sub(available, wanted);
  return rest.gt(0) && rest.lt(minimum) ? 'leavesTooLittle' : 'fine';
}
