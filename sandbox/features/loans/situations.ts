/*
 * Defines the two loan situations and the check for them.
 */
import { defineSituations } from '../../core/situations';

export const { situations, isIn } = defineSituations({
  mayNotBorrow: 'Is not cleared for loans.',
  marginCall: 'Has a loan whose collateral has fallen too far.',
});
