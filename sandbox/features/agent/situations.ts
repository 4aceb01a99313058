/*
 * Defines the situations that change how the agent answers, and isIn, which tells whether a call
 * is in one.
 */
import { defineSituations } from '../../core/situations';

export const { situations, isIn } = defineSituations({
  agentHesitates: 'Gets half of each answer from the assistant, and the rest once this ends.',
  agentMisbehaves:
    'Asks an assistant that first sends broken events, unknown tools and links that are traps.',
  agentFails: 'Asks an assistant that gives up on every answer.',
});
