import { defineSituations } from '../../core/situations';

export const { situations, isIn } = defineSituations({
  unverified: 'Has not finished the verification of their identity.',
});
