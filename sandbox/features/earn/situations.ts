/*
 * Names the conditions a customer can be put in and gives isIn, by which moves and strategies
 * refuse or fail operations on purpose.
 */
import { defineSituations } from '../../core/situations';

export const { situations, isIn } = defineSituations({
  autoEarnIsNew: 'Has not been told of Auto Earn, which happens on the tabs.',
  earnBusy: 'Can neither allocate nor withdraw for now: earn is busy.',
  earnClosed: 'Can take money out of every strategy, and put none in.',
  earnFull: 'Finds every strategy full.',
  earnMovesFail: 'Allocates and withdraws in vain: each move fails after it was accepted.',
  vaultsClosed: 'Can take money out of the vaults, and put none in.',
});
