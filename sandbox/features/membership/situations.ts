/*
 * Names the seeded membership histories that a customer can have; memberships.ts turns them into
 * dates.
 */
import { defineSituations } from '../../core/situations';

export const { situations, isIn } = defineSituations({
  member: 'Joined the paid membership ten days ago.',
  memberElsewhere: 'As a member: another platform’s store bills the membership.',
  formerMember: 'Held the paid membership until two months ago.',
});
