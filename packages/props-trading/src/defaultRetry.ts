import { makeRetry } from '@frontend/cts-core';

/** A client error would only come again; anything else is tried twice more. */
export const defaultRetry = makeRetry(1);
