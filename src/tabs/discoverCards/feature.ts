/*
 * Bundles the flags of the discover cards into one feature definition.
 */
import { defineFeature } from '../../base/registry';
import { flags } from './flags';

export const feature = defineFeature({ flags });
