/**
 * Offers the two modes as constants and, under the same name, as a type.
 */
export const EarnMode = { allocate: 'allocate', deallocate: 'deallocate' } as const;
export type EarnMode = (typeof EarnMode)[keyof typeof EarnMode];
