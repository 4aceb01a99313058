import type { QueryKey } from '@tanstack/react-query';

/**
 * What all cached calls of an operation, or of one resource of it, have in common: the key
 * without its query and payload, in whichever build it was made.
 */
export const operationKeyPrefix = (key: QueryKey): QueryKey =>
  key.filter((element) => element && typeof element !== 'object');
