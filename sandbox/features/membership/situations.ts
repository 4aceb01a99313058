import { defineSituations } from '../../core/situations';

export const { situations, isIn } = defineSituations({
  member: 'Joined the paid membership ten days ago.',
});
