import { droplet$ } from '@frontend/app-core';

/**
 * When the prices of all markets were last read at once; 0 until they have come. Lists that are sorted
 * by a price or its change follow this, and not the prices: a tick would move the row under a finger.
 */
export const allPricesReadAt$ = droplet$(0);
