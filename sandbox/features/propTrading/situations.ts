/*
 * Defines one named situation and exports the helpers made for it.
 */
import { defineSituations } from '../../core/situations';

export const { situations, isIn, isAnybodyIn } = defineSituations({
  thinPropsBook: 'Little is on offer in the order books of the prop challenge, for everybody.',
});
