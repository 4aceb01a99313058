import { Decimal } from 'decimal.js';

/** In dollars. */
export const PREORDER_MIN = 10;

/** What is wrong with a typed amount; nothing while there is none. */
export function checkIpoAmount(amount: string, held: string | undefined) {
  if (!amount) return undefined;
  if (held !== undefined && new Decimal(amount).gt(held)) {
    return { kind: 'ABOVE_BALANCE', amount: held } as const;
  }
  return new Decimal(amount).lt(PREORDER_MIN)
    ? ({ kind: 'BELOW_MINIMUM', amount: String(PREORDER_MIN) } as const)
    : undefined;
}
