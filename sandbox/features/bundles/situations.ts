/*
 * Declares two situations that concern bundles, with the check for them.
 */
import { defineSituations } from '../../core/situations';

export const { situations, isIn } = defineSituations({
  bundlesUpgrading: 'Finds every bundle being changed to a new version, and can’t trade it.',
  unbundlingPaused: 'May not take a bundle apart for now.',
});
