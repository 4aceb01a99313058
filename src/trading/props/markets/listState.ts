import { droplet$ } from '@frontend/app-core';
import type { MarketFilter } from './filterMarkets';

const UNTIL_LEFT = { resetOnNoObservers: true };

/** The symbol of the market whose row shows more. */
export const expandedAsset$ = droplet$<string | null>(null, UNTIL_LEFT);
export const marketFilter$ = droplet$<MarketFilter>('trending', UNTIL_LEFT);
export const searchTerm$ = droplet$('', UNTIL_LEFT);
export const searchEnabled$ = droplet$(false, UNTIL_LEFT);
