/*
 * Names the situation that opens the event's plan in plans.ts.
 */
import { defineSituations } from '../../core/situations';

export const { situations, isIn } = defineSituations({
  referralSpecialEvent: 'Has a second plan to invite friends under, for two weeks.',
});
