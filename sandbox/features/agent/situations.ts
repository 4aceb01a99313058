import { defineSituations } from '../../core/situations';

export const { situations, isIn } = defineSituations({
  agentHesitates: 'Gets half of each answer from the assistant, and the rest once this ends.',
  agentFails: 'Asks an assistant that gives up on every answer.',
});
