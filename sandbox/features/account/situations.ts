import { defineSituations } from '../../core/situations';

export const { situations, isIn } = defineSituations({
  unverified: 'Has not finished the verification of their identity.',
  tradingCoolOff: 'Waits out the cooling-off period of the UK’s rules, and may not trade yet.',
});
