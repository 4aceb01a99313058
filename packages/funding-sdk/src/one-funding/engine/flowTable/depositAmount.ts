import type { ScreenRow } from './types';

/** The row of the amount screen, in a deposit's road that goes on to a confirmation. */
export const depositAmount = (road: string): ScreenRow => ({
  state: `${road}.amountInput`,
  hook: async () => (await import('../../screens/AmountInput')).useAmountInputScreen,
  isAutoProceeding: true,
  on: { NEXT: 'confirmation' },
});
