import { defineSituations } from '../../core/situations';

export const { situations, isIn } = defineSituations({
  marginCall: 'Has a loan whose collateral has fallen too far.',
});
