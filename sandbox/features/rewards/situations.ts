import { defineSituations } from '../../core/situations';

export const { situations, isIn } = defineSituations({
  gracePeriod: 'Withdrew too much of a matched deposit, and has days left to put it back.',
  clawedBack: 'Has lost a deposit match by withdrawing too much.',
});
