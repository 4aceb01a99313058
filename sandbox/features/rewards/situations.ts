/*
 * Names the reward states a customer can be put in and exports `isIn`, by which the reward code
 * asks for one using the same keys.
 */
import { defineSituations } from '../../core/situations';

export const { situations, isIn } = defineSituations({
  gracePeriod: 'Withdrew too much of a matched deposit, and has days left to put it back.',
  matchedDeposit: 'Was paid for a deposit that has to stay for some weeks, all but 500 dollars.',
  lossProtection: 'Is offered loss protection on the next buy, as a new customer is.',
  rewardsSuspended: 'Gets no reward, for trading with themselves.',
  spinJackpot: 'Wins the jackpot with every spin.',
  spinWithoutLuck: 'Wins nothing with any spin.',
  clawedBack: 'Has lost a deposit match by withdrawing too much.',
});
