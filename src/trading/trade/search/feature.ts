/*
 * Registers the trade search route with its parameters and imports its screens on demand.
 */
import { defineFeature, screen } from '../../../base/registry';
import type { TradeSearchParams } from './params';

export const routes = { Trade: { Search: screen<TradeSearchParams>() } };

export const feature = defineFeature({ routes, screens: () => import('./screens') });
