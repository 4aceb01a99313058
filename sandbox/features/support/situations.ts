/*
 * Declares the support situations and exports isIn to ask about them.
 */
import { defineSituations } from '../../core/situations';

export const { situations, isIn } = defineSituations({
  prioritySupport: 'Has priority at the support desk.',
  supportByEmailOnly: 'Can write to support, but neither chat nor call.',
});
