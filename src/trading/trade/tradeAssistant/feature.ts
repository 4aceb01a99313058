/*
 * Registers the `TradeAssistant` screen in the `Trade` group and loads its code on demand.
 */
import { defineFeature, screen } from '../../../base/registry';
import type { TradeAssistantParams } from './options';

export const routes = { Trade: { TradeAssistant: screen<TradeAssistantParams>() } };

export const feature = defineFeature({ routes, screens: () => import('./screens') });
