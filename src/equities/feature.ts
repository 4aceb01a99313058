/*
 * Registers equities with its flags alone: no routes, screens or links.
 */
import { defineFeature } from '../registry';
import { flags } from './flags';

export const feature = defineFeature({ flags });
