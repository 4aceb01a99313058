import { defineSituations } from '../../core/situations';

export const { situations, isIn } = defineSituations({
  unbundlingPaused: 'May not take a bundle apart for now.',
});
