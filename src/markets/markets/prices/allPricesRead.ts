import { droplet$ } from '@frontend/app-core';
import { Subject } from 'rxjs';

/**
 * When the prices of all markets were last read at once; 0 until they have come. Lists that are sorted
 * by a price or its change follow this, and not the prices: a tick would move the row under a finger.
 */
export const allPricesReadAt$ = droplet$(0);

/** They are still asked for after a few failures, and at once for whoever wants to try again. */
export const areAllPricesFailing$ = droplet$(false);
export const retryAllPrices$ = new Subject<void>();
