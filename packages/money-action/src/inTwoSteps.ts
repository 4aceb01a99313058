import { whileMoneyMoves } from './moneyInMotion';
import type { MoneyAction } from './types';

type Step<Input, Result> = Pick<MoneyAction<Input, Result>, 'getState' | 'submit'>;

/**
 * The submit of two actions of which the second needs the first, such as buying and allocating.
 * Called again, it repeats only the one that failed. Their states tell where the money is.
 */
export const inTwoSteps =
  <Input, Between, SecondInput, Result>(
    first: Step<Input, Between>,
    second: Step<SecondInput, Result>,
    toSecondInput: (result: Between, input: Input) => SecondInput,
  ) =>
  (input: Input) =>
    whileMoneyMoves(async () => {
      const before = first.getState();
      const outcome = before.status === 'succeeded' ? before : await first.submit(input);
      if (outcome?.status !== 'succeeded') return outcome;
      return second.submit(toSecondInput(outcome.result, input));
    });
