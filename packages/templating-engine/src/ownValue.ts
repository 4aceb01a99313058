/**
 * Content may name any member of what it is shown with, "constructor" and "__proto__" included.
 * Only what the record itself holds is ever read.
 */
export const ownValue = (holder: unknown, name: string): unknown =>
  typeof holder === 'object' && holder !== null && Object.hasOwn(holder, name)
    ? (holder as Record<string, unknown>)[name]
    : undefined;
